/** The classes of the map filter, in the order in which requests list them. */
export const AIRCRAFT_CLASSES = {
  A: 'Airliner',
  B: 'Business Jet',
  G: 'General Aviation',
  C: 'Cargo',
  M: 'Military',
  H: 'Helicopter',
  '?': 'Unknown',
} as const
export type AircraftClass = keyof typeof AIRCRAFT_CLASSES

/** Aircraft classes of alert rules, with the key of their text. The empty value means any class. */
export const AIRCRAFT_CLASSES_NOTIFICATIONS = {
  '': 'anyClass',
  BUSINESS: 'businessCapitalized',
  MILITARY: 'military',
  CARGO: 'cargo',
  GENERAL_AVIATION: 'generalAviation',
  AIRLINE: 'airline',
  OTHER: 'other',
} as const
