/*
 * Shows what permissionDenied builds for the given text keys as an alert, with its text wrapped in
 * a centred row as the message and links in a fixed colour.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import type { TextKey } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { permissionDenied } from '@/ui/popups/permissionDenied'
import { showAlert } from './alert'

/** The action that says that permissions are missing. Components with popups open it as one of those. */
export function showPermissionDeniedAlert(...permissions: TextKey[]) {
  // `text` is split off because it needs the wrapper; the remaining fields go to showAlert as they
  // are.
  const { text, ...alert } = permissionDenied(permissions, LinkText)
  return showAlert({
    ...alert,
    message: (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
        <Text style={[commonStyles.text, { textAlign: 'center' }]}>{text}</Text>
      </View>
    ),
  })
}

/**
 * The style stands after the spread props, so it replaces a style passed in.
 */
const LinkText = (props: ComponentProps<typeof Text>) => (
  <Text {...props} style={{ color: fixedPalette.primary }} />
)
