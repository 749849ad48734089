import { waysToEarnIconMap } from '../earnUtils';

/** Of a partner without a logo. */
export function SourceIcon({ source, size }: { source: string; size: number }) {
  const kind = source.toLowerCase();
  const Icon = Object.hasOwn(waysToEarnIconMap, kind) ? waysToEarnIconMap[kind] : waysToEarnIconMap.default;
  return <Icon width={size} height={size} />;
}
