/*
 * Answers for the hosts `social` and `content` with pages that are framed by the app and so have
 * no site header. The timeline is made from the fixed posts and the settings, the credits from the
 * photos in `world`. Both answer with `notFound` if the name in the path doesn't fit.
 */
import { html, notFound } from '../http/reply'
import { route } from '../http/route'
import { escapeXml } from '../pictures/svg'
import type { ServerSettings } from '../settings'
import { renderPage } from './layout'

/**
 * Text and link go into the HTML as they are, so special characters have to be written as
 * entities. The ages are fixed words and don't grow with time.
 */
const posts: [age: string, text: string, path: string, link: string][] = [
  [
    '12m',
    'Busy morning over the Irish Sea: more than 60 aircraft between Dublin and Manchester right now.',
    '/?location=53.5,-4.5',
    'See it live',
  ],
  [
    '2h',
    'The first A350 of the day from London to New York is over the Atlantic. Seven hours to go.',
    '/airport/KJFK',
    'Arrivals at JFK',
  ],
  [
    '6h',
    'New on the blog: a day in the life of CS-TNX, from the first pushback to the last landing.',
    '/blog/article-1',
    'Read the article',
  ],
  [
    '1d',
    'We passed another mark: a receiver in every country of the European Union. Thank you all!',
    '/addcoverage',
    'Host one, too',
  ],
  [
    '2d',
    'Did you know? Press an airport on the map to see its weather, runways and next arrivals.',
    '/airport/LPPT',
    'Try it in Lisbon',
  ],
]

/**
 * `webApi` stands before each path because a bare `/airport/KJFK` would lead to the host of the
 * timeline itself.
 */
const timeline = ({ socialAccount, webApi }: ServerSettings) =>
  posts
    .map(
      ([
        age,
        text,
        path,
        link,
      ]) => `<article class="card"><p class="weak"><b>Tovren</b> @${socialAccount} · ${age}</p>
        <p>${text}</p><p><a href="${webApi}${path}">${link}</a></p></article>`,
    )
    .join('')

const social = (path: string, clear: boolean) =>
  route({
    method: 'GET',
    host: 'social',
    path,
    answer({ path, settings }) {
      // The cast relies on `:account` being part of both patterns below.
      if ((path as { account: string }).account !== settings.socialAccount) return notFound()
      return html(renderPage({ title: 'Tovren', body: timeline(settings), shownIn: 'app', clear }))
    },
  })

/** The social network, and the people whose photos the app shows. */
export const otherHostPages = [
  social('/srv/timeline-profile/screen-name/:account', true),
  social('/:account', false),
  route({
    method: 'GET',
    host: 'content',
    path: '/credits/:name',
    answer({ path, world }) {
      // Photos are found by comparing whole paths, so this has to keep the form in which `page` is
      // stored.
      const page = `/credits/${path.name}`
      const photos = world.aircraft.flatMap(({ photos }) =>
        photos.filter(photo => photo.page === page && photo.holder),
      )
      // Past this line there is at least one photo, whose holder gives the title.
      if (!photos[0]) return notFound()
      // At most 12 pictures, in the order of the aircraft: of 30 photos, the last 18 are left out.
      const body = photos
        .slice(0, 12)
        .map(({ file }) => `<img class="photo" loading="lazy" src="/photo/${file}" alt="">`)
        .join('')
      return html(
        renderPage({
          title: photos[0].holder,
          body: `<p class="lead">${escapeXml(photos[0].holder)} takes pictures of aircraft. All rights reserved.</p>${body}`,
          shownIn: 'app',
        }),
      )
    },
  }),
]
