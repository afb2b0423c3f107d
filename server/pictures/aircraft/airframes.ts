/** Measures of an aeroplane in metres, as far as its picture needs them. */
export interface Airframe {
  /**
   * Also the place of the tail's end in the picture, since the nose lies at 0.
   */
  length: number
  span: number
  /** Height of the hull. */
  hull: number
  /**
   * `high` also tilts the view so that the aircraft is seen from below, and puts the engines of
   * the near wing in front of it.
   */
  wing: 'low' | 'high'
  /**
   * `top` makes the fin shorter, 1.25 instead of 1.4 heights of the hull, except on light aircraft
   * and gliders.
   */
  tail: 'low' | 'top'
  /** `rear`: beside the end of the hull; `nose`: one propeller in front. */
  engines: 'wing' | 'rear' | 'nose' | 'none'
  /**
   * For both sides together. The wing code tests for 4, which gives two engines a side; any other
   * number gives one.
   */
  count: number
  /**
   * Left out for jets. Together with an engine in the nose it also brings fixed wheels.
   */
  propellers?: true
  /**
   * `hump` swaps the nose for one with a raised roof; `double` adds a second row of windows,
   * lowers the cockpit and lifts the name.
   */
  deck?: 'hump' | 'double'
  /** Degrees by which the wings point backwards. */
  sweep: number
}

/**
 * What types of aircraft can share; the three measures come from the table.
 */
type Layout = Omit<Airframe, 'length' | 'span' | 'hull'>

/**
 * `satisfies` checks the entries but keeps their names as literal keys. `Row` needs these: with a
 * plain `Record<string, Layout>`, a misspelt layout in the table would compile.
 */
const layouts = {
  jet: { wing: 'low', tail: 'low', engines: 'wing', count: 2, sweep: 28 },
  four: { wing: 'low', tail: 'low', engines: 'wing', count: 4, sweep: 33 },
  jumbo: { wing: 'low', tail: 'low', engines: 'wing', count: 4, sweep: 36, deck: 'hump' },
  double: { wing: 'low', tail: 'low', engines: 'wing', count: 4, sweep: 33, deck: 'double' },
  rear: { wing: 'low', tail: 'top', engines: 'rear', count: 2, sweep: 26 },
  lifter: { wing: 'high', tail: 'top', engines: 'wing', count: 4, sweep: 25 },
  heavyLifter: { wing: 'high', tail: 'low', engines: 'wing', count: 4, sweep: 28 },
  regional: { wing: 'high', tail: 'top', engines: 'wing', count: 2, sweep: 2, propellers: true },
  transporter: { wing: 'high', tail: 'low', engines: 'wing', count: 4, sweep: 3, propellers: true },
  twin: { wing: 'low', tail: 'top', engines: 'wing', count: 2, sweep: 3, propellers: true },
  single: { wing: 'low', tail: 'low', engines: 'nose', count: 1, sweep: 2, propellers: true },
  shoulder: { wing: 'high', tail: 'low', engines: 'nose', count: 1, sweep: 1, propellers: true },
  glider: { wing: 'low', tail: 'top', engines: 'none', count: 0, sweep: 1 },
} satisfies Record<string, Layout>

/**
 * The three numbers have the same type, so the compiler doesn't notice when two are swapped.
 */
type Row = [layout: keyof typeof layouts, length: number, span: number, hull: number]

const rows: Record<string, Row> = {
  A19N: ['jet', 33.8, 35.8, 4.1],
  A20N: ['jet', 37.6, 35.8, 4.1],
  A21N: ['jet', 44.5, 35.8, 4.1],
  A319: ['jet', 33.8, 34.1, 4.1],
  A320: ['jet', 37.6, 34.1, 4.1],
  A321: ['jet', 44.5, 34.1, 4.1],
  A332: ['jet', 58.8, 60.3, 5.6],
  A333: ['jet', 63.7, 60.3, 5.6],
  A339: ['jet', 63.7, 64, 5.6],
  A343: ['four', 63.6, 60.3, 5.6],
  A359: ['jet', 66.8, 64.8, 6.1],
  A35K: ['jet', 73.8, 64.8, 6.1],
  A388: ['double', 72.7, 79.8, 8.4],
  A124: ['heavyLifter', 69, 73.3, 7.8],
  AN26: ['regional', 23.8, 29.2, 2.9],
  AT45: ['regional', 22.7, 24.6, 2.8],
  AT76: ['regional', 27.2, 27, 2.8],
  B38M: ['jet', 39.5, 35.9, 4],
  B39M: ['jet', 42.2, 35.9, 4],
  B712: ['rear', 37.8, 28.5, 3.5],
  B737: ['jet', 33.6, 35.8, 4],
  B738: ['jet', 39.5, 35.8, 4],
  B739: ['jet', 42.1, 35.8, 4],
  B744: ['jumbo', 70.7, 64.4, 6.6],
  B748: ['jumbo', 76.3, 68.4, 6.6],
  B752: ['jet', 47.3, 38, 4],
  B763: ['jet', 54.9, 47.6, 5.2],
  B772: ['jet', 63.7, 60.9, 6.2],
  B77L: ['jet', 63.7, 64.8, 6.2],
  B77W: ['jet', 73.9, 64.8, 6.2],
  B779: ['jet', 76.7, 71.8, 6.2],
  B788: ['jet', 56.7, 60.1, 5.9],
  B789: ['jet', 62.8, 60.1, 5.9],
  B78X: ['jet', 68.3, 60.1, 5.9],
  BCS3: ['jet', 38.7, 35.1, 3.7],
  CRJ9: ['rear', 36.4, 24.9, 2.7],
  DH8D: ['regional', 32.8, 28.4, 2.7],
  E190: ['jet', 36.2, 28.7, 3.4],
  E195: ['jet', 38.7, 28.7, 3.4],
  E75L: ['jet', 31.7, 28.7, 3.4],
  MD11: ['jet', 61.2, 51.7, 6],
  SU95: ['jet', 29.9, 27.8, 3.6],
  C17: ['lifter', 53, 51.8, 6.9],
  A400: ['transporter', 45.1, 42.4, 5.6],
  C30J: ['transporter', 34.4, 40.4, 4.6],
  C56X: ['rear', 16, 17, 1.9],
  E55P: ['rear', 15.6, 15.9, 1.9],
  GLEX: ['rear', 30.3, 28.7, 2.7],
  GLF6: ['rear', 30.4, 30.4, 2.7],
  PC12: ['single', 14.4, 16.3, 2.5],
  BE20: ['twin', 13.3, 16.6, 1.7],
  C172: ['shoulder', 8.3, 11, 1.5],
  P28A: ['single', 7.3, 9.2, 1.3],
  SR22: ['single', 7.9, 11.7, 1.4],
  LS9: ['glider', 7, 18, 0.9],
}

/** Types that are not in the table look like a middle-sized airliner. */
export function airframeOf(type: string): Airframe {
  // `B738` gives a `jet` of 39.5 by 35.8 metres; an unknown code takes the row of `A320`, 37.6 by
  // 34.1. That row has to stay, as `!` promises it.
  const [layout, length, span, hull] = rows[type] ?? rows.A320!
  // A new object each time, so a caller that changes it leaves the shared layout alone. `B748`
  // becomes the `jumbo` layout with 76.3, 68.4 and 6.6 added.
  return { ...(layouts[layout] as Layout), length, span, hull }
}
