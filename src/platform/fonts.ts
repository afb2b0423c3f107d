import { loadAsync } from 'expo-font'

const faces = {
  'FiraSans-Regular': require('@expo-google-fonts/fira-sans/400Regular/FiraSans_400Regular.ttf'),
  'FiraSans-Medium': require('@expo-google-fonts/fira-sans/500Medium/FiraSans_500Medium.ttf'),
  'FiraSans-SemiBold': require('@expo-google-fonts/fira-sans/600SemiBold/FiraSans_600SemiBold.ttf'),
  'FiraSans-Bold': require('@expo-google-fonts/fira-sans/700Bold/FiraSans_700Bold.ttf'),
  'FiraCode-Medium': require('@expo-google-fonts/fira-code/500Medium/FiraCode_500Medium.ttf'),
  'FiraCode-SemiBold': require('@expo-google-fonts/fira-code/600SemiBold/FiraCode_600SemiBold.ttf'),
  Kelson: require('@expo-google-fonts/manrope/400Regular/Manrope_400Regular.ttf'),
  'Kelson-Medium': require('@expo-google-fonts/manrope/600SemiBold/Manrope_600SemiBold.ttf'),
  'PTSans-Regular': require('@expo-google-fonts/pt-sans/400Regular/PTSans_400Regular.ttf'),
  'PTSans-Bold': require('@expo-google-fonts/pt-sans/700Bold/PTSans_700Bold.ttf'),
}

/** Resolves when the texts can be drawn; a face that fails to load gives way to the system's. */
export async function loadFonts(): Promise<void> {
  await Promise.allSettled(Object.entries(faces).map(([family, file]) => loadAsync(family, file)))
}

/** Phones have every face from the start. */
export function loadCardFonts() {}
