import { useEffect, useRef } from 'react';
import { logCrashLine } from '@/platform/crashReporting';

/** For hunting needless renders: names the props that changed, in the console and the crash log. */
export function useTraceUpdate(props: Record<string, unknown>): void {
  const previous = useRef(props);
  useEffect(() => {
    const changed = Object.keys(props).filter((name) => previous.current[name] !== props[name]);
    if (changed.length) logCrashLine(`Changed props: ${changed.join(', ')}`);
    previous.current = props;
  });
}
