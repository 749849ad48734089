/** Phones have it in the build. */
export function loadIconFont(): void {}
