/*
 * Makes GET routes for the host `site` and lists its own pages. `sitePage` runs the content
 * function for each request, then adds what depends on the request rather than on the page:
 * language and frame. Content functions therefore supply just a title and a body.
 */
import { html, notFound } from '../http/reply'
import { type Request, route } from '../http/route'
import { aboutText, blogText, firstArticle, secondArticle, teamText } from './articles'
import { type Page, renderPage } from './layout'

/** `de.tovren...` is the site in German. */
const languageOf = (hostLabel: string) => (/^[a-z]{2}$/.test(hostLabel) ? hostLabel : 'en')

/**
 * A content function that returns undefined leads to `notFound`.
 */
export const sitePage = (
  path: string,
  content: (request: Request) => Pick<Page, 'title' | 'body'> | undefined,
) =>
  route({
    method: 'GET',
    host: 'site',
    path,
    answer(request) {
      const page = content(request as Request)
      if (!page) return notFound()
      // Any value but the exact string `true`, or no header at all, counts as a browser.
      const shownIn = request.headers['mobile-app'] === 'true' ? 'app' : 'browser'
      // Label `de` gives `lang="de"`; `www` has three letters and falls back to `en`.
      return html(renderPage({ ...page, language: languageOf(request.hostLabel), shownIn }))
    },
  })

/**
 * The text is inserted as markup, while the title is escaped later.
 */
const plainPage = (path: string, title: string, text: string) =>
  sitePage(path, () => ({ title, body: `<p class="lead">${text}</p>` }))

export const sitePages = [
  sitePage('/about', () => ({ title: 'About Tovren', body: aboutText })),
  sitePage('/about/team', () => ({ title: 'Our team', body: teamText })),
  sitePage('/blog', ({ settings, world }) => ({ title: 'Blog', body: blogText(settings, world) })),
  sitePage('/blog/article-1', ({ now, settings, world }) => ({
    title: 'A day with CS-TNX',
    body: firstArticle(settings, world, now),
  })),
  sitePage('/blog/article-2', ({ settings, world }) => ({
    title: 'How big is big?',
    body: secondArticle(settings, world),
  })),
  plainPage('/', 'Tovren', 'Live air traffic of the whole world on one map.'),
  plainPage('/contact', 'Contact', 'Write to support@tovren.test. We answer within a day.'),
  plainPage('/store', 'Store', 'Receivers and antennas for everyone who wants to hear aircraft.'),
  plainPage('/addcoverage', 'Add coverage', 'Host a receiver, and your part of the sky appears on the map.'),
  plainPage('/api', 'API', 'Positions and schedules for your own programs.'),
  plainPage('/fleet-tracker', 'Fleet tracker', 'All aircraft of a fleet in one list, wherever they are.'),
]
