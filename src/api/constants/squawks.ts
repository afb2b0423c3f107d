/** Hijacking, a broken radio, and any other distress. */
export const EMERGENCY_SQUAWKS = [7500, 7600, 7700]
