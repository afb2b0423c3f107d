import { renderAsync } from '@resvg/resvg-js'

const fontFiles = [
  '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf',
  '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf',
  '@expo-google-fonts/exo-2/800ExtraBold_Italic/Exo2_800ExtraBold_Italic.ttf',
  '@expo-google-fonts/marcellus/400Regular/Marcellus_400Regular.ttf',
].map(file => require.resolve(file))

/** Draws outside the main thread, so that the answers to the map don't wait for a picture. */
export const renderSvg = (svg: string) => renderAsync(svg, { font: { loadSystemFonts: false, fontFiles } })

export const escapeXml = (text: string) => text.replace(/[<>&"']/g, sign => `&#${sign.charCodeAt(0)};`)
