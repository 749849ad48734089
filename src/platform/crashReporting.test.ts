import axios, { AxiosError } from 'axios';
import { captureException, captureMessage } from './crashReporting';
import { type PartnerCall, setUpStandIns } from './standIn';

const calls = () => (globalThis as unknown as { partnerCalls: PartnerCall[] }).partnerCalls;

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  setUpStandIns({ isDemo: true, localBackEnd: '' });
});

async function refusedRequest(): Promise<AxiosError> {
  const adapter = async (config: object) => {
    const data = { code: 'card_declined', pan: '4242424242424242' };
    const response = { status: 402, statusText: '', data, headers: { 'set-cookie': 'sess-secret' }, config };
    throw new AxiosError('Request failed', 'ERR', config as never, {}, response as never);
  };
  return axios
    .post(
      'https://pay.example/v1/cards?token=query-secret',
      { pin: 'body-secret' },
      { adapter, headers: { Authorization: 'Bearer head-secret' } },
    )
    .then(
      () => Promise.reject(new Error('was not refused')),
      (error: AxiosError) => error,
    );
}

test('an HTTP error is reported by method, path, status and code only, wherever it sits', async () => {
  const error = await refusedRequest();
  const stripped = { method: 'POST', path: '/v1/cards', status: 402, code: 'card_declined' };

  captureException(error);
  expect(calls().at(-1)?.details).toEqual({ error: stripped });

  captureException(new Error('Paying failed', { cause: error }), { extra: { answers: [error.response] } });
  expect(calls().at(-1)?.details).toMatchObject({
    error: { message: 'Paying failed', cause: stripped },
    extra: { answers: [stripped] },
  });

  const everything = JSON.stringify([calls(), jest.mocked(console.warn).mock.calls]);
  expect(everything).toContain('card_declined');
  expect(everything).not.toMatch(/secret|4242/);
});

test('addresses in messages lose their queries', () => {
  captureMessage('No page at https://shop.example/reset?code=123456#now, sorry');
  expect(calls().at(-1)?.details).toEqual({ text: 'No page at https://shop.example/reset sorry' });
});
