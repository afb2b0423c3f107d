/*
 * Checks that a change of language reaches pages that are already open, and that long translations
 * fit a narrow phone. The first test starts in German with failing downloads, switches to French
 * two pages deep, and closes the pages one by one to look at what lay below. The second measures
 * the labels of the tabs in Portuguese.
 */
import { expect } from '@playwright/test'
import { openMap } from './support/openMap'
import { openPage } from './support/openPage'
import { test } from './support/test'

test('a chosen language changes every open page at once and the map below them', async ({ page }) => {
  await page.route('**/code/de-*.js', route => route.abort(), { times: 2 }) // its texts and countries, once each
  await openMap(page, { settings: { locale: 'de' } })
  const search = page.getByTestId('search-bar')
  // German here also proves that the files were asked for again after their failures.
  await expect(search).toContainText('Suche') // also at the start

  await openPage(page, 'Settings')
  await openPage(page, 'LanguageSettingsPage')
  await expect(page.getByRole('heading', { name: 'Einstellungen' })).toBeVisible()
  await page.getByRole('radio', { name: 'Français' }).click()
  const settings = page.getByRole('heading', { name: 'Paramètres', exact: true })
  await expect(settings).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr')

  // Closes the language page; the settings below it were drawn in German and must now be French.
  await page.keyboard.press('Escape')
  await expect(page.getByText('Langue', { exact: true })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(search).toContainText('Rechercher')
})

test('long words have smaller letters on a small phone, and none is cut', async ({ page, isMobile }) => {
  test.skip(!isMobile, 'wide windows have room')
  await page.setViewportSize({ width: 320, height: 568 })
  await openMap(page, { settings: { locale: 'pt' } })
  await openPage(page, 'Bookmarks')
  const tabs = page.getByRole('tab')
  await expect(tabs).toHaveText(['Aeronaves', 'Aeroportos', 'Companhias aéreas', 'Estações'])
  const cut = () =>
    tabs.getByText(/./).evaluateAll(labels =>
      labels
        .filter(label => {
          // A range measures the letters themselves, while the box of the label stays as wide as
          // its layout allows even if the text runs over.
          const letters = document.createRange()
          letters.selectNodeContents(label)
          const { right, width } = letters.getBoundingClientRect()
          // Cut means past the window's edge or wider than the label: letters 96 wide in a label
          // of 80 are, and so are letters that end at 330 in this window of 320.
          return right > innerWidth || width > label.getBoundingClientRect().width
        })
        .map(label => label.textContent),
    )
  // Names the labels that are cut if it fails, and leaves the app time to make the letters
  // smaller.
  await expect.poll(cut).toEqual([])
})
