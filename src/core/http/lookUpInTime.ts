import { AxiosError } from 'axios';

const LONGEST_LOOK_UP = 20_000;

/**
 * For asking what became of a change. The shopper has waited for its answer already, and a line that has gone silent may
 * stay so for minutes: after a while it counts as not answered.
 */
export async function lookUpInTime<Found>(lookUp: () => Promise<Found>): Promise<Found> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isLate = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new AxiosError('Not answered in time', AxiosError.ECONNABORTED));
    timer = setTimeout(giveUp, LONGEST_LOOK_UP);
  });
  try {
    return await Promise.race([lookUp(), isLate]);
  } finally {
    clearTimeout(timer);
  }
}
