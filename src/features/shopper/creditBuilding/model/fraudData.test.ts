/*
 * Runs the fraud-data calls against mocked partners and a mocked HTTP client. The tests check that
 * the stored id is the one that was sent, that a rejection by a partner is reported but doesn't
 * reach the caller, and which environment names a build outside production passes on.
 */
import * as crashReporting from '@/platform/crashReporting';
import * as devicePrint from '@/platform/devicePrint';
import { ConfigMap } from '@/core/config/configMap';
import { post } from '@/core/http/client';
import { getAccertifyToken } from '@/core/storage/appStorage';
import * as fraudData from './fraudData';

// Without a factory, Jest replaces the module's functions by mocks that return undefined, so no
// partner's code is called.
jest.mock('@/platform/devicePrint');
jest.mock('@/core/http/client', () => ({ post: jest.fn() }));

test('the device data goes out under the id that is stored for other requests', async () => {
  await fraudData.sendAccertifyData();
  const first = await getAccertifyToken();
  expect(devicePrint.sendAccertifyDeviceData).toHaveBeenLastCalledWith(first);
  await fraudData.sendAccertifyData();
  // A second send has to replace the stored id, not use the first one again.
  expect(await getAccertifyToken()).not.toBe(first);
});

test.each([
  ['the collector', devicePrint.startAccertify, fraudData.initializeAccertify],
  ['the device data', devicePrint.sendAccertifyDeviceData, fraudData.sendAccertifyData],
  ['the risk check', devicePrint.initializeOscilarSdk, fraudData.initializeOscilar],
  [
    'its id',
    devicePrint.generateOscilarTransactionId,
    () => fraudData.getAndPostOscilarTransactionID('login'),
  ],
  ['its post', post, () => fraudData.getAndPostOscilarTransactionID('signup')],
])('a failure of %s is reported and stops nobody', async (_, partner, run) => {
  // Silenced as well as watched, so the expected error isn't really reported.
  const report = jest.spyOn(crashReporting, 'captureException').mockImplementation(() => {});
  const error = new Error('no partner');
  // Rejects one call only; later calls get the plain mock again.
  jest.mocked(partner as jest.Mock).mockRejectedValueOnce(error);
  await expect(run()).resolves.toBeUndefined();
  expect(report).toHaveBeenCalledWith(error);
  report.mockRestore();
});

test('a build that isn’t for shoppers stays out of the partners’ production', async () => {
  // The precondition of this test: on the production stage the names expected below would be the
  // wrong ones.
  expect(ConfigMap.stageFromEnv).not.toBe('PRODUCTION');
  await fraudData.initializeAccertify();
  await fraudData.initializeOscilar();
  expect(devicePrint.startAccertify).toHaveBeenLastCalledWith('other');
  expect(devicePrint.initializeOscilarSdk).toHaveBeenLastCalledWith(expect.any(String), 'sandbox');
});
