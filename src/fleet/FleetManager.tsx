/*
 * Lays out the page on which the fleet is edited; loading, editing and saving are left to
 * useFleetEditor. The page shows a loader, a retry notice or the list, depending on what the hook
 * reports, with the save button below. While saving, a half-transparent cover lies over
 * everything.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { url } from '@/api/http/url'
import type { PageProps } from '@/core/routeNames'
import { t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { Text } from '@/platform/text'
import { DrawerPageHeader } from '@/ui/alwaysLight/components/DrawerPageHeader'
import { ErrorBox } from '@/ui/alwaysLight/components/ErrorBox'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { isIOSHomeBar } from '@/ui/screen'
import { FleetButton } from './FleetButton'
import { FleetManagerList } from './FleetManagerList'
import { useFleetEditor } from './useFleetEditor'

/** The user's fleet, to add aircraft and to take them out. */
export function FleetManager({ route }: PageProps<'FleetManager'>) {
  // What is not picked out here goes to the list unchanged. The route's key tells the hook which
  // page it is working for.
  const { isLoaded, hasFailed, isSaving, canSave, retry, save, ...editor } = useFleetEditor(route.key)
  // hasFailed means two things. Before the fleet has loaded, it replaces the list with a retry
  // button; afterwards it adds an error box below the list, so the edits stay in view.
  return (
    <View style={styles.page}>
      <DrawerPageHeader title={t('fleetManager')} />
      {isLoaded && <FleetManagerList {...editor} />}
      {!isLoaded && (
        <View style={styles.notice}>
          {hasFailed ? (
            <>
              <Text style={styles.noticeText}>{t('errorConnectingServer')}</Text>
              <FleetButton onPress={retry}>{t('tryAgain')}</FleetButton>
            </>
          ) : (
            <Loader size="large" />
          )}
        </View>
      )}
      {isLoaded && hasFailed && <ErrorBox dontClose>{t('errorConnectingServer')}</ErrorBox>}
      <View style={styles.foot}>
        <WebsiteLink />
        <FleetButton disabled={!canSave || isSaving} onPress={save}>
          {t('save')}
        </FleetButton>
      </View>
      <Animated.View
        aria-hidden={!isSaving}
        style={[
          styles.cover,
          fade,
          { opacity: isSaving ? 0.8 : 0, pointerEvents: isSaving ? 'auto' : 'none' },
        ]}
      >
        {isSaving && <Loader size="large" />}
      </Animated.View>
    </View>
  )
}

/**
 * The empty catch drops a rejection, so a link that cannot be opened has no further effect.
 */
const openWebsite = () => links.openUrl(url.fleet.web).catch(() => {})

/**
 * The link is a Text inside a Text, so it flows and wraps with the sentence before it.
 */
const WebsiteLink = () => (
  <Text style={styles.link}>
    {`${t('moreOptionsVisit')} `}
    <Text role="link" onPress={openWebsite} style={styles.linkText}>
      {t('ourWebsite')}
    </Text>
  </Text>
)

/**
 * The cover stays mounted so that it can fade out as well as in. While it is invisible, its
 * pointerEvents of 'none' let touches through to the page; during a save 'auto' makes it catch
 * them.
 */
const fade = {
  transitionProperty: 'opacity',
  transitionDuration: 250,
  transitionTimingFunction: 'ease-in-out',
} as const

/**
 * The foot's lower padding is 10 plus isIOSHomeBar, where a false value counts as 0. The cover is
 * stretched to all four edges and, being the last child, is drawn on top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fixedPalette.secondaryBlack },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  noticeText: { ...commonStyles.mediumWhiteText, textAlign: 'center' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: 20,
    paddingBottom: 10 + (isIOSHomeBar || 0),
    backgroundColor: fixedPalette.black,
  },
  link: { ...commonStyles.smallWhiteText, flexShrink: 1 },
  linkText: { color: fixedPalette.primary },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: fixedPalette.secondaryBlack,
  },
})
