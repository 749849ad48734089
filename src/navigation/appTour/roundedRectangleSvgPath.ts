import type { MaskPath } from '@/components/walkthrough/WalkthroughProvider';

type Shape = { inset: number; radius: number; top: number; side: number; bottom: number };

/**
 * The holes, by the name of the tour's step. `top`, `side` and `bottom` are no distances: added to the
 * control's width or height, each gives the length of that edge of the hole.
 */
const shapes: Record<string, Shape> = {
  searchBox: { inset: 20, radius: 20, top: -40, side: -40, bottom: -40 },
  menuIcon: { inset: 5, radius: 5, top: -19, side: -10, bottom: -30 },
  orderTab: { inset: 5, radius: 5, top: 10, side: 15, bottom: 30 },
  VCTab: { inset: 5, radius: 5, top: 10, side: 15, bottom: 30 },
};

/** The whole screen with a hole around the control that is explained. */
export const roundedRectangleSvgPath: MaskPath = ({ position: { x, y }, size, canvasSize, step }) => {
  const canvas = `M0,0H${canvasSize.x}V${canvasSize.y}H0V0Z`;
  const shape = step && shapes[step.name];
  if (!shape) return `${canvas}M${x},${y}H${x + size.x}V${y + size.y}H${x}V${y}Z`;
  const { inset, radius: r, top, side, bottom } = shape;
  const arc = (dx: number, dy: number) => `a${r},${r} 0 0 1 ${dx},${dy}`;
  return [
    `${canvas}M${x + inset},${y}Z`,
    `h${size.x + top}${arc(r, r)}`,
    `v${size.y + side}${arc(-r, r)}`,
    `h${-(size.x + bottom)}${arc(-r, -r)}`,
    `v${-(size.y + side)}${arc(r, -r)}Z`,
  ].join('');
};
