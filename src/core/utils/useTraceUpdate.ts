import { useEffect, useRef } from 'react';

/** For hunting needless renders: writes to the console which props changed. */
export function useTraceUpdate(props: Record<string, unknown>): void {
  const previous = useRef(props);
  useEffect(() => {
    const changed = Object.entries(props).filter(([name, value]) => previous.current[name] !== value);
    if (changed.length) console.log('Changed props:', Object.fromEntries(changed));
    previous.current = props;
  });
}
