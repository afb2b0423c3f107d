/*
 * Shows a text and a button while the store says that location is not allowed, and nothing
 * otherwise. A press asks for the permission and writes the answer to the store, which is what
 * makes the prompt disappear; the caller is told last.
 */
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'
import { showPermissionDeniedAlert } from './permissionDeniedAlert'
import { hasLocationPermission } from './permissions'
import { setLocationAllowed } from './settingsSlice'

interface EnableLocationProps {
  text?: string
  onChange?(allowed: boolean): void
}

/** Asks for the use of the position, until it is allowed. */
export function EnableLocation({ text = t('locationNeedsToBeEnabled'), onChange }: EnableLocationProps) {
  const isAllowed = useSelector(state => state.settings.locationAllowed)
  if (isAllowed) return null

  async function enable() {
    const allowed = await hasLocationPermission(true)
    dispatch(setLocationAllowed(!!allowed))
    // Only an explicit false raises the alert; another falsy answer is stored and passed on as
    // false without one.
    if (allowed === false) dispatch(showPermissionDeniedAlert('location'))
    onChange?.(!!allowed)
  }

  return (
    <Flex align="center" gap="$4">
      <B2 align="center">{text}</B2>
      <Button onPress={enable}>{t('enableLocation')}</Button>
    </Flex>
  )
}
