/*
 * Holds the texts of the about, team and blog pages as pieces of HTML. Plain texts are constants,
 * while pieces that need a photo or a running flight are functions of the settings and the world.
 * Values go into the markup as they stand, so special characters in a text must already be written
 * as HTML.
 */
import type { ServerSettings } from '../settings'
import type { Ms, World } from '../world/types'

/** The first photo of an aircraft that has one. */
export const photo = ({ content }: ServerSettings, world: World, registration: string) => {
  // An unknown registration and an aircraft without photos both give the empty text, so the page
  // simply has no picture at that place.
  const file = world.aircraftOf(registration)?.photos[0]?.file
  return file ? `<img class="photo" src="${content}/photo/${file}" alt="">` : ''
}

/**
 * The links to other pages start with a slash and stay on the host that served the page. The link
 * to the introduction has a full address and leads away from it.
 */
export const aboutText = `
  <p class="lead">Tovren shows the air traffic of the world as it happens: where an aircraft is, where it comes from and when it will land.</p>
  <p>Thousands of volunteers receive the signals that aircraft send and pass them on to us. We put them together, add schedules and weather, and draw them on one map, a few seconds after they left the antenna.</p>
  <h2>Who we are</h2>
  <p>A small group of engineers, pilots and people who like to look up. <a href="/about/team">Meet the team</a>.</p>
  <h2>How it works</h2>
  <p>Most aircraft tell their position twice a second. Over the oceans satellites listen, and where nobody does, we work out the position from the flight plan. More about the signals is in <a href="https://www.example.org/surveillance">this introduction</a>.</p>
  <h2>Talk to us</h2>
  <p>Found a mistake, or have an idea? <a href="/contact">Write to us</a>, or go back to <a href="/">the map</a>.</p>`

/**
 * Name, work and text stand in the order in which the cards show them. The list must stay above
 * teamText, which reads it as soon as the module loads.
 */
const people: [name: string, work: string, text: string][] = [
  ['Marta Nunes', 'Founder', 'Put the first antenna on her roof in Setubal.'],
  ['Jonas Berg', 'Data', 'Finds the one position in a million that is wrong.'],
  ['Aiko Mori', 'Maps', 'Draws coasts, borders and the night.'],
  ['Sam Whitlock', 'Receivers', 'Answers before you have asked.'],
  ['Leila Haddad', 'Apps', 'Former air traffic controller, now controls pixels.'],
  ['Tomas Novak', 'Weather', 'Knows when it will rain at your gate.'],
]

/**
 * The lead states the number of people in words, so it has to change together with the list.
 * Joining with the empty text matters, as an array put into a template would show commas between
 * the cards.
 */
export const teamText = `
  <p class="lead">Six people on three continents, and hundreds of receivers that never sleep.</p>
  <div class="people">${people
    .map(
      ([name, work, text]) =>
        `<div class="card"><h2>${name}</h2><p class="weak">${work}</p><p>${text}</p></div>`,
    )
    .join('')}</div>
  <p style="margin-top:24px"><a href="/about">About Tovren</a></p>`

/**
 * Each card shows the photo of the same aircraft as the article it leads to, so a change of
 * registration belongs in both places.
 */
export const blogText = (settings: ServerSettings, world: World) => `
  <a class="card" href="/blog/article-1">${photo(settings, world, 'CS-TNX')}<h2>A day with CS-TNX</h2>
    <p class="weak">Five flights, three countries, one aircraft: we followed an A320 from its first departure to its last landing.</p></a>
  <a class="card" href="/blog/article-2">${photo(settings, world, 'UR-82073')}<h2>How big is big?</h2>
    <p class="weak">The largest aircraft that still fly, and how to find them on the map.</p></a>`

/** Has a link of every kind that the app opens by itself. */
export function firstArticle(settings: ServerSettings, world: World, now: Ms) {
  const known = world.currentFlight({ number: 'TP1356' }, now)
  // The flight of the article is not in the air at every hour. If it is unknown or not live, the
  // first flight of the flight-plan case takes its place, so that the links still have a flight to
  // open.
  const flight = known && world.isLive(known, now) ? known : world.flightsOfCase('flight-plan', now)[0]
  // When there is no such flight either, the id is empty and the links are written without one.
  const fid = flight?.fid ?? ''
  // The links differ on purpose: registration, airport, airline, flight, station, a location, a
  // flight on the map, and a map address with a parameter that names neither. Taking one out of
  // the text also takes that kind of link away from the page.
  return `${photo(settings, world, 'CS-TNX')}
  <p class="lead">Most passengers see an aircraft for two hours. <a href="/registration/CS-TNX">CS-TNX</a> has a longer day.</p>
  <p>It begins at <a href="/airport/LPPT">Lisbon airport</a> before sunrise. The crew of <a href="/airline/TAP">TAP Air Portugal</a> has 45 minutes from the first check to the pushback, and the first flight goes north: <a href="/flight/TP1356/${fid}">TP1356</a> to London.</p>
  <h2>Who hears it</h2>
  <p>On its way it passes from one receiver to the next. The last one in Portugal is <a href="/stations/EXT-0042">EXT-0042</a>, on a roof by the river. From there you see <a href="/?location=38.7,-9.1">all approaches to Lisbon</a>.</p>
  <h2>Follow it yourself</h2>
  <p><a href="/?flightId=${fid}">Open the flight on the map</a>, or start with <a href="/?utm=x">the whole world</a>. What the words of the crew mean is explained in <a href="https://www.example.org/phraseology">this list</a>.</p>
  <p><a href="/blog">More articles</a></p>`
}

/**
 * Needs no time, unlike the first article, because its links name a registration and an airport
 * and not a flight that must be running.
 */
export const secondArticle = (
  settings: ServerSettings,
  world: World,
) => `${photo(settings, world, 'UR-82073')}
  <p class="lead">An Antonov An-124 carries a railway engine without complaint. There are few of them, and each has its fans.</p>
  <p>Look for <a href="/registration/UR-82073">UR-82073</a>: the map keeps it in sight wherever it is. The largest passenger aircraft is easier to find, as several land in <a href="/airport/EGLL">London</a> every day.</p>
  <p><a href="/blog">More articles</a></p>`
