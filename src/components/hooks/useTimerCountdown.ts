import { useEffect, useState } from 'react';

type Countdown = { days: number; hours: number; minutes: number; seconds: number };

/** One second less. Nothing when the time is up. */
function countDownOnce({ days, hours, minutes, seconds }: Countdown): Countdown | undefined {
  if (seconds > 0) return { days, hours, minutes, seconds: seconds - 1 };
  if (minutes > 0) return { days, hours, minutes: minutes - 1, seconds: 59 };
  if (hours > 0) return { days, hours: hours - 1, minutes: 59, seconds: 59 };
  if (days > 0) return { days: days - 1, hours: 23, minutes: 59, seconds: 59 };
  return undefined;
}

/** Counts down from the values of the first render; for other values mount the countdown afresh. */
export function useTimerCountdown({
  seconds = 0,
  minutes,
  hours,
  days = 0,
}: Pick<Countdown, 'minutes' | 'hours'> & Partial<Countdown>) {
  const [left, setLeft] = useState<Countdown>({ days, hours, minutes, seconds });
  const isOver = !countDownOnce(left);

  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setLeft((current) => countDownOnce(current) ?? current), 1000);
    return () => clearInterval(timer);
    // The interval starts anew with each new minute, hour or day, and when the `seconds` argument changes.
  }, [isOver, left.minutes, left.hours, left.days, seconds]);

  return {
    secondsTimer: left.seconds,
    minutesTimer: left.minutes,
    hoursTimer: left.hours,
    daysTimer: left.days,
  };
}
