/**
 * Tells the two plans apart in join callbacks and waitlist parameters.
 */
export type PlanKey = 'premium' | 'lumivo';
