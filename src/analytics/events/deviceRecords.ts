/*
 * Collects what the phone tells about itself and the installed app into two flat records, by
 * running a table of async readers side by side. The table's keys become the field names.
 */
import * as device from '@/platform/device';

/** Reads every field by itself, so that a value the phone won't tell costs one field only. */
async function read<K extends string>(
  readers: Record<K, () => Promise<unknown>>,
): Promise<Record<K, unknown>> {
  const keys = Object.keys(readers) as K[];
  // The answers come back in the order of keys, whichever reader finishes first, so the index is
  // enough to match them.
  const answers = await Promise.allSettled(keys.map((key) => readers[key]()));
  const record = {} as Record<K, unknown>;
  answers.forEach((answer, i) => {
    record[keys[i]] = answer.status === 'fulfilled' ? answer.value : '';
  });
  return record;
}

export const readDeviceRecord = () =>
  read({
    device_name: device.getDeviceName,
    device_model: device.getModel,
    device_type: device.getDeviceType,
    // The async wrapper turns a plain result into a promise and a throw into a rejection, which
    // allSettled can take in.
    manufacturer: async () => device.getManufacturer(),
    brand: device.getBrand,
    carrier: device.getCarrier,
    font_scale: device.getFontScale,
    free_disk_storage: device.getFreeDiskStorage,
    system_version: device.getSystemVersion,
    unique_id: device.getUniqueId,
  });

export const readPlatformRecord = () =>
  read({
    os_name: device.getSystemName,
    os_version: device.getSystemVersion,
    build_number: device.getBuildNumber,
    version: device.getVersion,
    first_install_time: device.getFirstInstallTime,
    last_time_update: device.getLastUpdateTime,
    readable_version: device.getReadableVersion,
  });
