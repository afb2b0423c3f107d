/*
 * Checks the text functions together with the loader behind them: the fall back to English, the
 * switch of language, and elements put in place of tags. Device, build setting and two language
 * tables are mocked, so the results hang on known texts. The active language is state of the i18n
 * module that the tests share, so each test loads the one it needs and English is loaded again
 * afterwards.
 */
import { act, render } from '@testing-library/react'
import dayjs from 'dayjs'
import { createElement } from 'react'
import i18n, { loadLanguage, type TextKey, t } from './i18n'
import { inCapitals } from './inCapitals'
import { getAffectiveLocale, trimmedLocale } from './locale'
import { numberText } from './numberText'
import { Trans } from './Trans'
import { useTexts } from './useTexts'

jest.mock('@/platform/device', () => ({ device: { localeIdentifier: 'in_ID' } }))
// Every build setting reads "true", which keeps `t` from logging the keys that have no text.
jest.mock('@/platform/buildConfig', () => ({ buildConfig: { get: () => 'true' } }))
// A null text counts as none, just like an absent key: "settings" has to come out in English.
jest.mock('./languages/de', () => ({ de: { search: 'Suche', settings: null } }))
// The factory throws at each import, so the loader's second try fails as well and the error path
// is reached.
jest.mock('./languages/pt', () => {
  throw new Error('offline')
})

afterEach(() => loadLanguage('en'))

test.each<[string, string, Record<string, unknown> | undefined, string]>([
  ['a status with its time', 'LANDED_time_AGO', { time: '5 min' }, 'LANDED 5 min AGO'],
  ['a template when no value is given', 'LANDED_time_AGO', undefined, 'LANDED {{time}} AGO'],
  [
    'a value as it was typed',
    'routeLabel',
    { origin: '{{destination}} $& <b>', destination: 'B' },
    '{{destination}} $& <b> to B',
  ],
  ['a key that is no identifier', 'forgotPassword?', undefined, 'Forgot Password?'],
  ['the key itself when nobody has a text', 'noSuchKey', undefined, 'noSuchKey'],
  ['the key itself for a name that every record inherits', 'constructor', undefined, 'constructor'],
])('gives %s', (_, key, values, text) => {
  expect(t(key as TextKey, values)).toBe(text)
})

test('another language falls back to English key by key, and in everything when it has no table', async () => {
  await loadLanguage('de')
  expect([t('search'), t('signIn'), t('settings')]).toEqual(['Suche', 'sign in', 'Settings'])
  await loadLanguage('fa')
  // "fa" has no entry among the tables, so numbers are written in English too, not only texts.
  expect([t('search'), numberText(10_944.5, true)]).toEqual(['Search', '10,944.5'])
  expect([i18n.exists('search'), i18n.exists('toString')]).toEqual([true, false])
})

test('the page names its language, whose own capitals stand in titles', async () => {
  await loadLanguage('tr')
  expect([document.documentElement.lang, inCapitals('iptal')]).toEqual(['tr', 'İPTAL'])
})

function Page() {
  useTexts()
  return `${t('search')}, ${dayjs('2026-05-01').format('MMMM')}`
}

test('texts and dates change together once the table is there, and what shows them is drawn again', async () => {
  const { container } = render(<Page />)
  await act(async () => {
    const loaded = loadLanguage('de')
    // Read before the await on purpose: the former table must stay in use while the new one is on
    // its way.
    expect(t('search')).toBe('Search')
    await loaded
  })
  expect(container.textContent).toBe('Suche, Mai')

  // The last choice counts, however long another table takes.
  await act(() => Promise.all([loadLanguage('fr'), loadLanguage('en')]))
  // The call for "fr" finds on its return that "en" is wanted by now, and leaves without touching
  // the table.
  expect(container.textContent).toBe('Search, May')
})

test('a table that does not arrive gives way to English', async () => {
  await loadLanguage('pt')
  expect([t('search'), dayjs('2026-05-01').format('MMMM')]).toEqual(['Search', 'May'])
})

test('an element takes the place of its tag', () => {
  const appSettings = createElement('a', null, 'settings')
  const { container } = render(
    <p>
      {t('goToAppSettingsAndEnablePermission', {
        postProcess: 'elementPostprocessor',
        appSettings,
        permission: '<appSettings>',
      })}
    </p>,
  )
  expect(container.innerHTML).toBe(
    '<p>To grant access, go to <a>settings</a> and enable &lt;appSettings&gt; permission</p>',
  )
})

test('paired tags are found in the text, never in the words of a user', () => {
  const { container } = render(
    <Trans
      i18nKey="airportsFromCountryContainingKeyword"
      values={{ country: 'Chile', keyword: '</em><em>x' }}
      components={{ em: <b /> }}
    />,
  )
  // The keyword holds tags of its own; they come out escaped because the text is split before the
  // values are filled in.
  expect(container.innerHTML).toBe('Airports from <b>Chile</b> containing <b>&lt;/em&gt;&lt;em&gt;x</b>')
})

test('the language of the device counts while the setting is "default"', () => {
  expect(getAffectiveLocale('default')).toBe('id')
  expect(getAffectiveLocale('ru')).toBe('ru')
  // "constructor" is cut to "co", which is no known language, and so ends at "en" as "it" does.
  expect(['zh', 'de', 'it', 'constructor'].map(trimmedLocale)).toEqual(['zh-cn', 'de', 'en', 'en'])
})
