/** @jest-environment node */
import { Clock } from './clock'
import { createWorld } from './createWorld'
import { distance, metersPerMile, turnBetween } from './sphere'
import { type CaseName, caseNames, type Flight, type Ms, type World } from './types'

const minute = 60_000
/**
 * Months count from 0 here: 6 January 2025, 12:00 UTC.
 */
const noon = Date.UTC(2025, 0, 6, 12)
const clock = () => new Clock({ now: noon, rate: 0 })
/**
 * Shared by the tests below, so a test that patches it has to reset it before it ends.
 */
const world = createWorld({ clock: clock() })

/** Moments spread over a day, none of them on a full minute. */
const moments = Array.from({ length: 48 }, (_, index) => noon + index * 30 * minute + index * 7_300)

test('the same seed gives the same world, another one another', () => {
  // `live` and `position` are taken off the world and called bare, so they have to work without
  // `this`.
  const seen = ({ live, position }: World) =>
    live(noon)
      .filter((_, index) => index % 10 === 0)
      .map(flight => [flight.fid, position(flight, noon)])
  const make = (seed: number) => {
    const other = createWorld({ seed, clock: clock() })
    other.live(noon + 5 * minute) // what was asked before must not matter
    return other
  }
  // The shared world was made without a seed, so this also pins the default: it has to equal seed
  // 1.
  expect(seen(make(1))).toEqual(seen(world))
  expect(seen(make(2))).not.toEqual(seen(world))
})

test('thousands of aircraft are in the air, and few enough in the first view to glide', () => {
  // Every eighth of the 48 moments leaves six, about four hours apart.
  for (const at of moments.filter((_, index) => index % 8 === 0)) {
    // A live flight has left its gate, and from then on it has a position; hence the `!`.
    const positions = world.live(at).map(flight => world.position(flight, at)!)
    const airborne = positions.filter(({ onGround }) => !onGround)
    expect(airborne.length).toBeGreaterThan(2300)
    // Counts aircraft on the ground too, as they need markers as well.
    const firstView = positions.filter(({ lat, lon }) => lat > 37.5 && lat < 60.1 && lon > -13.4 && lon < 3.7)
    expect(firstView.length).toBeGreaterThan(100)
    // From 200 markers on the app lets them jump.
    expect(firstView.length).toBeLessThan(200)
  }
})

/**
 * Cases whose first flight is expected on the ground; for the others it must be airborne.
 */
const onGround: CaseName[] = ['vehicle']
test.each(caseNames)('a flight of the case "%s" is there at every moment', name => {
  for (const at of moments) {
    // Airborne flights come first, so a first one on the ground means that none of the case is in
    // the air.
    const [first] = world.flightsOfCase(name, at)
    // Without a flight this is undefined, which is neither true nor false, so an empty case fails
    // as well.
    expect(first && world.position(first, at)?.onGround).toBe(onGround.includes(name))
  }
})

test('emergencies are rare', () => {
  // Takes in the emergency codes 7500, 7600 and 7700; squawks are stored as plain decimal numbers.
  const emergencies = world.live(noon).filter(flight => world.position(flight, noon)!.squawk >= 7500)
  expect(emergencies.length).toBeLessThan(3)
})

test('every aircraft moves along its heading at its speed', () => {
  const step = 10_000
  for (const flight of world.live(noon).filter((_, index) => index % 25 === 0))
    for (let at = flight.real.takeOff + minute; at < flight.real.landing - minute; at += 20 * minute) {
      const before = world.position(flight, at)!
      const after = world.position(flight, at + step)!
      // Only pairs in which both reports come from ADSB are measured.
      if (before.source !== 'ADSB' || after.source !== 'ADSB') continue
      const miles = distance(before, after)
      // Knots times hours gives nautical miles: 450 knots for 10 s are 450 x 10,000 / 3,600,000 =
      // 1.25.
      expect(Math.abs(miles - (before.speed * step) / 3_600_000)).toBeLessThan(0.1)
      // Flat approximation, good enough for 10 s: degrees of longitude shrink with the cosine of
      // the latitude, and atan2(east, north) counts clockwise from north, so due east gives 90.
      const course =
        (Math.atan2(
          (after.lon - before.lon) * Math.cos((before.lat * Math.PI) / 180),
          after.lat - before.lat,
        ) *
          180) /
        Math.PI
      // Across the antimeridian the longitude jumps by nearly 360 degrees and the course would be
      // nonsense, so such pairs are left out.
      if (Math.abs(after.lon - before.lon) < 1)
        expect(Math.abs(turnBetween(before.heading, (course + 360) % 360))).toBeLessThan(40)
    }
})

test('a flight leaves and reaches its airports by their runways', () => {
  const flight = world.flightsOfCase('flight-plan', noon)[0]!
  const runwayUsed = (at: Ms) => world.position(flight, at)!
  // 20 s before take-off and 20 s after landing the aircraft is still rolling, the only time when
  // `runway` is set.
  const start = runwayUsed(flight.real.takeOff - 20_000)
  const end = runwayUsed(flight.real.landing + 20_000)
  // If the position names no runway, nothing is found and reading `heading` throws, which fails
  // the test too.
  const runway = (code: string, name?: string) => world.airport(code)!.runways.find(end => end.name === name)!
  expect(runway('LPPT', start.runway).heading).toBe(start.heading)
  expect(runway('EGLL', end.runway).heading).toBe(end.heading)
  const touchdown = runwayUsed(flight.real.landing)
  // Nautical miles: the touchdown lies within about 550 m of the threshold.
  expect(distance(touchdown, runway('EGLL', end.runway))).toBeLessThan(0.3)
  expect(touchdown.altitude).toBeLessThan(400)
})

test('Lisbon to London is flown as planned', () => {
  const flight = world.flightsOfCase('flight-plan', noon)[0]!
  const { takeOff, landing } = flight.real
  expect(Math.round((landing - takeOff) / minute)).toBe(127)
  const late = world.position(flight, takeOff + 81 * minute)!
  // 81 of 127 minutes are 64 percent of the time, but 66 percent of the way.
  expect(late).toMatchObject({ altitude: 35_000, progress: 66 })
  expect(distance(late, { lat: 47.334, lon: -3.793 })).toBeLessThan(20)
})

test('a northbound flight keeps heading 360 for an hour', () => {
  const flight = world.flightsOfCase('northbound', noon)[0]!
  // 13 moments, five minutes apart, from 30 minutes before the middle of the flight to 30 after
  // it.
  const middle = (flight.real.takeOff + flight.real.landing) / 2
  const headings = Array.from({ length: 13 }, (_, index) => middle + (index - 6) * 5 * minute).map(
    at => world.position(flight, at)!.heading,
  )
  // The set folds equal headings into one, so a single deviation fails. North has to be 360, never
  // 0.
  expect(new Set(headings)).toEqual(new Set([360]))
})

test('no aircraft is in two places', () => {
  for (const { registration } of world.aircraft.filter((_, index) => index % 20 === 0)) {
    const flights = world.flights({ registration }, noon - 3 * 1440 * minute, noon + 1440 * minute)
    // `slice(1)` shifts the index by one, so `flights[index]` is the flight before `flight`. Real
    // times are compared, so a delay must not overlap the next departure either.
    for (const [index, flight] of flights.slice(1).entries())
      expect(flight.real.departure).toBeGreaterThanOrEqual(flights[index]!.real.arrival)
  }
})

test('Heathrow always has an aircraft on its runway and one about to land', () => {
  // Yields the runway's name rather than a boolean; `some` takes a name as true and undefined as
  // false.
  const isUsing = (at: Ms) => (flight: Flight) =>
    flight.leg.origin?.icao === 'EGLL' &&
    world.phase(flight, at) === 'taxi-out' &&
    world.position(flight, at)!.runway
  for (const at of moments) {
    const live = world.live(at)
    expect(live.some(isUsing(at))).toBe(true)
    const left = live
      .filter(({ leg }) => leg.destination?.icao === 'EGLL')
      .map(({ real }) => real.landing - at)
    // Landings already made give negative values and do not count.
    expect(left.some(ms => ms > 0 && ms <= 2 * minute)).toBe(true)
  }
})

test.each([
  ['LPPT', 'EGLL'],
  ['EGLL', 'KJFK'],
  ['LEMD', 'LPPT'],
])('%s to %s is flown often enough for a second page', (origin, destination) => {
  const day = Date.UTC(2025, 0, 6)
  // The end is exclusive, so this is exactly one UTC day by ordering time.
  expect(world.flights({ origin, destination }, day, day + 1440 * minute).length).toBeGreaterThanOrEqual(18)
})

test('cities that people look for first have flights each day', () => {
  const day = Date.UTC(2025, 0, 6)
  for (const pair of ['EGLL LFPG', 'EGLL OMDB', 'EDDF EDDM', 'LPPT LPPR']) {
    const [origin, destination] = pair.split(' ')
    const numbers = [
      [origin, destination],
      [destination, origin],
    ].map(([from, to]) => world.flights({ origin: from, destination: to }, day, day + 1440 * minute).length)
    // The weaker direction decides: both ways need two flights a day.
    expect(Math.min(...numbers)).toBeGreaterThanOrEqual(2)
  }
})

test('most flights are heard by a receiver', () => {
  const flights = world.live(noon)
  const heard = flights.filter(flight => world.receiverOf(world.position(flight, noon)!))
  expect(heard.length / flights.length).toBeGreaterThan(0.75)
})

test('a changed flight follows its changes until the reset', () => {
  const { fid } = world.flightsOfCase('tracked', noon)[0]!
  world.patch(fid, { phase: 'taxi-in', squawk: 7600 })
  // Read again after the patch; the flight from before it need not show the change.
  const changed = world.flight(fid)!
  expect(world.phase(changed, noon)).toBe('taxi-in')
  expect(world.position(changed, noon)).toMatchObject({ squawk: 7600, onGround: true })
  // `toContain` compares by identity, so `live` has to return the very object that `flight` gave.
  expect(world.live(noon)).toContain(changed)
  world.patch(fid, { hidden: true })
  expect(world.live(noon).some(flight => flight.fid === fid)).toBe(false)
  world.reset()
  expect(world.phase(world.flight(fid)!, noon)).toBe('airborne')
})

test('the track of a vehicle follows each of its turns', () => {
  const vehicle = world.flightsOfCase('vehicle', noon)[0]!
  const track = world.track(vehicle, noon)
  // Distances between neighbouring points, in metres. A long step would mean that the line cuts a
  // corner.
  const steps = track.slice(1).map((point, index) => distance(track[index]!, point) * metersPerMile)
  expect(Math.max(...steps)).toBeLessThan(100)
})

test('tracks lead from the runway to the last report, with a gap over the ocean', () => {
  const flight = world.flightsOfCase('estimated', noon)[0]!
  // Late enough for the ocean to lie behind the aircraft, so the gap has both its ends in the
  // track.
  const at = flight.real.landing - 10 * minute
  const track = world.track(flight, at)
  expect(track[0]!.at).toBe(flight.real.takeOff)
  expect(track.at(-1)!.at).toBe(world.position(flight, at)!.at)
  const pauses = track.slice(1).map((point, index) => (point.at - track[index]!.at) / minute)
  // Exactly one pause above 16 minutes: a second gap fails just as a missing one does.
  expect(pauses.filter(pause => pause > 16)).toHaveLength(1)
})
