/*
 * Gathers the device's identifiers that go along with the requests for loan terms and for an
 * order's authorisation.
 */
import { getAccertifyToken } from '@/core/storage/appStorage';
import { captureException } from '@/platform/crashReporting';
import { getBlackBox } from '@/platform/devicePrint';
import type { DeviceData } from '../model/types';

/** Never fails: a checkout goes on without them. */
export async function getDeviceDataForCheckout(): Promise<DeviceData> {
  try {
    const { blackbox = '', iovationRetryTimes } = await getBlackBox();
    const deviceTransactionID = (await getAccertifyToken()) ?? '';
    return {
      blackbox,
      accertifyBlackbox: blackbox,
      scriptRetryTimes: iovationRetryTimes || '0',
      deviceTransactionID,
    };
  } catch (error) {
    // One failure empties all the fields: a black box already read is given up too if reading the
    // token throws.
    captureException(error);
    return { blackbox: '', accertifyBlackbox: '', scriptRetryTimes: '0', deviceTransactionID: '' };
  }
}
