/*
 * Builds the pages behind shared links. Each helper turns a path pattern into a route through
 * `sitePage`; on a request, its callback reads the parameters, looks the object up in `world` and
 * returns a title and a short text. An object that isn't found still gives a page, with a general
 * sentence or the code from the path instead of its name.
 */
import { escapeXml } from '../pictures/svg'
import { arrivalText, departureText } from '../texts/flightStatus'
import type { Flight, Ms, World } from '../world/types'
import { photo } from './articles'
import { sitePage } from './sitePages'

/**
 * Escapes its text, so callers pass plain words and add markup outside of it.
 */
const lead = (text: string) =>
  `<p class="lead">${escapeXml(text)}</p><p><a class="button" href="/">Open the map</a></p>`

function flightText(world: World, flight: Flight | undefined, now: Ms) {
  // A blocked flight gets the same sentence as an unknown one, so the text doesn't tell them
  // apart.
  if (!flight || flight.blocked) return 'Follow this flight on the live map.'
  const { destination, origin } = flight.leg
  // If just one city is known, it stands alone without ` to `. If both are missing, the empty
  // string is dropped by the filter below.
  const way = [origin?.city, destination?.city].filter(Boolean).join(' to ')
  const asked = { world, now, language: 'en' } as const
  return [way, departureText(asked, flight), arrivalText(asked, flight)].filter(Boolean).join('. ')
}

const flightPage = (path: string) =>
  sitePage(path, ({ now, path: { fid, number }, world }) => {
    // With `fid`, that very flight is meant; without it, the one that has this number at `now`.
    const flight = fid ? world.flight(Number(fid)) : world.currentFlight({ number: number! }, now)
    return { title: `Flight ${number}`, body: lead(flightText(world, flight, now)) }
  })

const aircraftPage = (path: string) =>
  sitePage(path, ({ path: { registration }, settings, world }) => {
    const aircraft = world.aircraftOf(registration!)
    // The airline can be missing; the filter then avoids a comma with nothing behind it.
    const text = aircraft
      ? [aircraft.model, aircraft.airline?.name].filter(Boolean).join(', ')
      : 'An aircraft on the live map.'
    return { title: `Aircraft ${registration}`, body: photo(settings, world, registration!) + lead(text) }
  })

const airportPage = (path: string) =>
  sitePage(path, ({ path: { code }, world }) => {
    const airport = world.airport(code!)
    // Stays undefined for an unknown code, which makes `??` below choose the general sentence.
    const place = airport && `${airport.fullName}, ${world.countryName(airport.country)}`
    return { title: airport?.name ?? `Airport ${code}`, body: lead(place ?? 'An airport on the live map.') }
  })

/** Where links lead that users share, when they are opened outside of the app. */
export const linkPages = [
  ...['/flight/:number', '/flight/:number/:fid', '/flights/:number', '/flights/:number/:fid'].map(flightPage),
  flightPage('/data/flights/:number/:fid'),
  ...['/registration/:registration', '/registration/:registration/:fid'].map(aircraftPage),
  aircraftPage('/data/registration/:registration'),
  ...['/airport/:code', '/airports/:code'].map(airportPage),
  sitePage('/airline/:code', ({ path: { code }, world }) => ({
    title: world.airline(code!)?.name ?? `Airline ${code}`,
    body: lead('All flights of this airline on the live map.'),
  })),
  sitePage('/aircraft/:type', ({ path: { type }, world }) => ({
    title: world.aircraftType(type!)?.name ?? `Aircraft type ${type}`,
    body: lead('All aircraft of this type on the live map.'),
  })),
  sitePage('/seats/:type', ({ path: { type }, world }) => ({
    title: `Seats of the ${world.aircraftType(type!)?.name ?? type}`,
    body: lead('Where to sit, class by class.'),
  })),
  sitePage('/stations/:sn', ({ path: { sn }, world }) => ({
    title: `Receiver ${sn}`,
    body: lead(
      world.receiver(sn!) ? `In ${world.receiver(sn!)!.city}.` : 'A receiver of the Tovren network.',
    ),
  })),
  sitePage('/referrer/:name', ({ path: { name } }) => ({
    title: `${name} invites you`,
    body: lead('Look at the same part of the sky in the Tovren app.'),
  })),
]
