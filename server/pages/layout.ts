/*
 * Puts a style sheet, the header of the site and the content of a page into one HTML string. The
 * constants are built once when the module loads, and `renderPage` combines them anew for each
 * call. Its flags decide which parts are left out: the app gets no site header, a clear page no
 * background and no heading.
 */
import { escapeXml } from '../pictures/svg'

/**
 * The dark scheme redefines just the variables, so a rule follows it if it takes its colours
 * through `var()`. The negative margins of `.card .photo` cancel the padding of `.card`: 18px
 * above and 20px on both sides, hence the width of 100% + 40px. Change these together.
 */
const styles = `
  :root { color-scheme: light dark; --text: #04140a; --weak: #4b5a50; --line: #dfe5e0; --card: #fff; --ground: #f6f8f6; --accent: #128737 }
  @media (prefers-color-scheme: dark) {
    :root { --text: #eef3ef; --weak: #a4b3a9; --line: #2c3a31; --card: #1a241d; --ground: #121a14; --accent: #4cc274 }
  }
  * { box-sizing: border-box }
  body { margin: 0; background: var(--ground); color: var(--text); font: 17px/1.6 system-ui, sans-serif; -webkit-text-size-adjust: 100% }
  body.clear { background: transparent }
  header { background: linear-gradient(120deg, #149a4b, #0b6a35 60%, #053a20); color: #fff }
  header nav { max-width: 760px; margin: auto; padding: 14px 20px; display: flex; flex-wrap: wrap; gap: 8px clamp(12px, 3vw, 22px); align-items: center; font-size: 15px }
  header a { color: #fff; text-decoration: none; opacity: .9 }
  header a:first-child { display: flex; gap: 10px; align-items: center; font-weight: 700; font-size: 20px; opacity: 1; margin-right: auto }
  main { max-width: 760px; margin: auto; padding: 24px 20px 56px }
  h1 { font-size: 30px; line-height: 1.2; margin: 8px 0 18px; letter-spacing: -.01em }
  h2 { font-size: 21px; line-height: 1.3; margin: 32px 0 8px }
  p, ul { margin: 0 0 16px }
  a { color: var(--accent) }
  .lead { font-size: 19px; color: var(--weak) }
  .weak { color: var(--weak); font-size: 15px }
  .photo { display: block; width: 100%; aspect-ratio: 16 / 9; object-fit: cover; border-radius: 14px; margin: 0 0 20px; background: var(--line) }
  .card { display: block; background: var(--card); border: 1px solid var(--line); border-radius: 16px; padding: 18px 20px; margin: 0 0 16px; color: inherit; text-decoration: none; overflow: hidden }
  .card .photo { margin: -18px -20px 16px; width: calc(100% + 40px); border-radius: 0 }
  .card h2 { margin: 0 0 6px }
  .card p:last-child { margin: 0 }
  .people { display: grid; grid-template-columns: repeat(auto-fill, minmax(210px, 1fr)); gap: 16px }
  .people .card { margin: 0 }
  .button { display: inline-block; background: #f60; color: #fff; font-weight: 600; padding: 11px 22px; border-radius: 999px; text-decoration: none }`

/**
 * The view box is centred on 0, so that `scale` enlarges the mark around its middle: 344 × 1.35 =
 * 464 stays within 512.
 */
const mark = `<svg width="30" height="30" viewBox="-512 -512 1024 1024" aria-hidden="true"><g transform="scale(1.35)">
  <path fill="#fff" d="M0-300L-320-117Q-344-103-344-75V-38Q-344-18-325-23L-72-92L-40 236C-38 258-22 272 0 272C22 272 38 258 40 236L72-92L325-23Q344-18 344-38V-75Q344-103 320-117Z"/></g></svg>`

const siteHeader = `<header><nav><a href="/">${mark}Tovren</a>
  <a href="/about">About</a><a href="/blog">Blog</a><a href="/store">Store</a><a href="/contact">Contact</a></nav></header>`

export interface Page {
  /**
   * Plain text, because `renderPage` escapes it. The body is inserted as markup, so its author
   * escapes the text in it.
   */
  title: string
  /** HTML below the heading. */
  body: string
  /** Two letters. */
  language?: string
  /** `app`: shown in a frame of the app, without the header of the site. */
  shownIn?: 'browser' | 'app'
  /** Lets what lies behind the page shine through. */
  clear?: boolean
}

export function renderPage({ body, clear, language = 'en', shownIn = 'browser', title }: Page) {
  const heading = escapeXml(title)
  // With `clear` and `app`, the body is `<body class="clear"><main>` followed at once by the
  // content; the title then appears in the head alone.
  return `<!doctype html>
<html lang="${language}">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${heading}</title><style>${styles}</style></head>
<body${clear ? ' class="clear"' : ''}>${shownIn === 'app' ? '' : siteHeader}<main>${clear ? '' : `<h1>${heading}</h1>`}${body}</main></body>
</html>`
}
