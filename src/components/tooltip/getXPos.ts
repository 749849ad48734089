type Place = { windowWidth: number; tooltipWidth: number; targetWidth: number; x: number };

/** Half the width of the arrow. */
const ARROW_HALF = 8;

/** In line with the target's left edge, or with its right one where the window ends; the arrow points at its centre. */
export function getXPos({ windowWidth, tooltipWidth, targetWidth, x }: Place) {
  const tooltipLeft = x + tooltipWidth <= windowWidth ? x : x - (tooltipWidth - targetWidth);
  return { tooltipLeft, triangleLeft: x + targetWidth / 2 - tooltipLeft - ARROW_HALF };
}
