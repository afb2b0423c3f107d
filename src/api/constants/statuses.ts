/** Status switches of the map filter with the keys of their texts. */
export const LIMITED_FLIGHT_STATUSES = {
  onair: 'onAir',
  ground: 'onGround',
  diverted: 'onlyDiverted',
} as const

export const FLIGHT_STATUSES = {
  ...LIMITED_FLIGHT_STATUSES,
  delayed: 'onlyDelayed',
  blocked: 'onlyBlocked',
} as const
