/*
 * Draws the icon that belongs to a kind of partner.
 */
import { waysToEarnIconMap } from '../earnUtils';

/** Of a partner without a logo. */
export function SourceIcon({ source, size }: { source: string; size: number }) {
  // Own keys only: a source such as "constructor" gets the default icon, not an inherited
  // function.
  const Icon = Object.hasOwn(waysToEarnIconMap, source)
    ? waysToEarnIconMap[source]
    : waysToEarnIconMap.default;
  return <Icon width={size} height={size} />;
}
