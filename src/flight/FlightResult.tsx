/*
 * Draws one flight as a list row that is pressed either to unfold in place or, without expand, to
 * open the flight's history. The parent owns the expanded state and the lock; the row only reports
 * presses and, once unfolded, its measured layout. The unfolded part holds the option buttons if
 * expandOptions is given, otherwise a report with actions. Sharing runs through rendering: the
 * option sets isSharing, the brand strip mounts, its layout event starts share, and the strip goes
 * away when sharing is done.
 */
import { memo, useRef, useState } from 'react'
import { Keyboard, type LayoutRectangle, StyleSheet, View } from 'react-native'
import type { FlightRow } from '@/contract/flightRow'
import { dynamicShare } from '@/core/sharing'
import { useCopiedNotice } from '@/core/useCopiedNotice'
import type { UserAccount } from '@/core/userSlice'
import type { Units } from '@/format/unitChoice'
import { StatusColumn } from '@/history/StatusColumn'
import { Text } from '@/platform/text'
import { AirlineLogo } from '@/ui/alwaysLight/components/AirlineLogo'
import { ButtonOrView } from '@/ui/alwaysLight/components/ButtonOrView'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { LogoNoIcon } from '@/ui/icons/icons'
import { FlightDetailsColumn } from './row/FlightDetailsColumn'
import { FlightDetailsWithOptions } from './row/FlightDetailsWithOptions'
import { dayLines, flightNumbers, historyOpener } from './row/flightTexts'
import { RowActions } from './row/RowActions'
import { type RowOptionHandlers, RowOptions } from './row/RowOptions'
import { RowReport } from './row/RowReport'
import { Unfolding } from './row/Unfolding'
import { useRowFollowing } from './row/useRowFollowing'
import { hasRoute, hasTimes, rowFlightDetails } from './rowFlightDetails'
import { notAvailable, rowTexts } from './rowTexts'

/**
 * The row is memoized with React's shallow comparison, so an inline function or a rebuilt object
 * passed here makes it render again along with its parent.
 */
interface FlightResultProps {
  flight: FlightRow
  units: Units
  /** What the list is about: flights or aircraft. */
  type?: 'fnia' | 'acr'
  /** The list holds the flights of one number or of one aircraft. */
  history?: boolean
  /**
   * Controlled by the parent: a press asks for a change through expand, and the row unfolds when
   * this prop comes back true.
   */
  expanded?: boolean
  /** Opens the row of the given flight; `false` closes it. Without this, a press leads to the flight's history. */
  expand?(fid: FlightRow['fid'] | false): void
  /**
   * Gets the row's last measured position and size when the unfolding reports that it has opened.
   * It is not called if no layout has been measured yet.
   */
  onExpanded?(layout: LayoutRectangle): void
  /** Tells the times in UTC and shows the flight among those of the fleet. */
  fleetTracker?: boolean
  /** Called when the row has led to the map or to a replay. */
  toggleFleet?(): void
  /** Stands in place of the flight's report. */
  expandOptions?: RowOptionHandlers
  addToHistory?(key: string): void
  user?: UserAccount
  /**
   * While true, presses on the row do nothing, neither unfolding nor opening the history.
   */
  expandLock?: boolean
  /**
   * The row sets the lock and never releases it, hence the literal true. Whoever passes both lock
   * props has to clear expandLock before the next press can count.
   */
  setExpandLock?(isLocked: true): void
  /** `false`: the row cannot be pressed. */
  button?: boolean
}

/** A flight of a list; its row opens in place. */
export const FlightResult = memo(function FlightResult({
  flight,
  units,
  type = 'fnia',
  history = false,
  expanded = false,
  expand,
  onExpanded,
  fleetTracker = false,
  toggleFleet,
  expandOptions,
  addToHistory,
  user,
  expandLock = false,
  setExpandLock,
  button = true,
}: FlightResultProps) {
  // Points at the outermost view, so the shared picture takes in the brand strip and the unfolded
  // details as well as the line itself.
  const row = useRef<View>(null)
  // A ref and not state: the layout is read only when the unfolding has opened, and storing it
  // must not cause another render.
  const layout = useRef<LayoutRectangle>(undefined)
  // True from the press on share until the sharing has settled. Meanwhile the brand strip is shown
  // and the option buttons are left out, so they do not appear in the picture.
  const [isSharing, setSharing] = useState(false)
  const tellCopied = useCopiedNotice()
  // The name column shows these, the primary before the secondary. In the history of a flight
  // number they would be the same in each row, so it shows acr there instead.
  const numbers = flightNumbers(flight, units.designator)
  const following = useRowFollowing(flight, numbers.primary, user)
  // Can be missing. The line is then not pressable at all, even if expand is given, because the
  // press handler is attached only when this exists.
  const openHistory = historyOpener(flight, type)
  // Worked out once and shared by the folded columns, the option view and the report, so that all
  // of them tell the same times.
  const details = rowFlightDetails(flight, units.designator, fleetTracker)
  const isRoute = hasRoute(details)
  // Outside a history the actions are there for each flight. Within one, a flight that is not live
  // needs a pcnt above 2: a pcnt of 2 or a missing one, which counts as 0, gives none, while 3
  // does.
  const hasActions = !history || flight.live || (flight.pcnt ?? 0) > 2

  // The lock is checked and then set before anything else happens, so a second press finds it
  // closed once the parent has passed it back. Without expand the press goes to the history;
  // otherwise the keyboard is dismissed and the row asks to be opened, or closed if it is open.
  function press() {
    if (expandLock) return
    setExpandLock?.(true)
    if (!expand) {
      openHistory?.()
      return
    }
    Keyboard.dismiss()
    // Passing false closes the open row; passing the fid lets the parent open this one by its id.
    expand(expanded ? false : flight.fid)
  }

  // Runs from the brand strip's layout event and not from the press itself, since the strip has to
  // be mounted and laid out before the row's picture is taken.
  async function share() {
    const { fnia, cs, acr = '' } = flight
    // Empty texts are skipped as well as missing ones: an empty fnia with cs "ABC12" gives "ABC12"
    // for both fields. If both are empty, the title falls back on acr.
    await tellCopied(dynamicShare(row, { fn: fnia || cs, title: fnia || cs || acr }))
    // Waits for the sharing to finish, because removing the strip earlier could change the row
    // while it is being captured.
    setSharing(false)
  }

  return (
    <View
      ref={row}
      collapsable={false} // else a phone's picture of it is empty
      onLayout={({ nativeEvent }) => {
        layout.current = nativeEvent.layout
      }}
      style={styles.row}
    >
      {isSharing && (
        <View onLayout={share} style={styles.brand}>
          <LogoNoIcon width={194} color="#FFFFFF" />
        </View>
      )}
      <ButtonOrView
        onPress={openHistory && button ? press : undefined}
        aria-expanded={expand && expanded}
        style={styles.line}
      >
        <View style={styles.day}>
          {dayLines(flight.day).map(line => (
            <Text key={line} style={rowTexts.small}>
              {line}
            </Text>
          ))}
        </View>
        <View style={styles.name}>
          {!fleetTracker && flight.alic && (
            <AirlineLogo
              airline={flight.alic}
              csalic={units.designator === 'icao' ? flight.csalic : undefined}
              size="s"
            />
          )}
          <Text numberOfLines={1} style={rowTexts.strong}>
            {(history && type !== 'acr' ? flight.acr : numbers.primary || numbers.secondary) ||
              notAvailable()}
          </Text>
        </View>
        <View style={styles.middle}>
          {expanded && (
            <Text numberOfLines={2} style={rowTexts.strong}>
              {[flight.act, flight.acr].filter(Boolean).join(' ')}
            </Text>
          )}
          {!expanded && (isRoute || hasTimes(details)) && (
            <>
              <FlightDetailsColumn column="departure" flightDetails={details} style={styles.end} />
              <FlightDetailsColumn column="arrival" flightDetails={details} style={styles.end} />
            </>
          )}
        </View>
        {flight.statusLabel && (
          <View style={styles.status}>
            <StatusColumn status={flight.statusLabel} />
          </View>
        )}
      </ButtonOrView>
      <Unfolding isOpen={expanded} onOpened={() => layout.current && onExpanded?.(layout.current)}>
        {expandOptions ? (
          <>
            <FlightDetailsWithOptions flightDetails={details} highlightTime style={styles.details} />
            {!isSharing && (
              <RowOptions
                flight={flight}
                handlers={expandOptions}
                addToHistory={addToHistory}
                following={following}
                share={() => setSharing(true)}
              />
            )}
          </>
        ) : (
          <View style={styles.details}>
            <RowReport flight={flight} details={details} units={units} type={type} />
            {hasActions && (
              <RowActions
                flight={flight}
                fleetTracker={fleetTracker}
                toggleFleet={toggleFleet}
                following={following}
                openHistory={isRoute && !history ? openHistory : undefined}
              />
            )}
          </View>
        )}
      </Unfolding>
    </View>
  )
})

/**
 * Day, name and status have fixed widths, so the columns line up from row to row and middle takes
 * the rest. In a row 390 wide, 20 go to padding, 162 to the three columns and 12 to the gaps,
 * which leaves 196; without a status label middle gets 280.
 */
const styles = StyleSheet.create({
  row: {
    backgroundColor: fixedPalette.secondaryBlack,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: fixedPalette.darkGray,
  },
  brand: { height: 60, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 60,
    paddingHorizontal: 10,
    paddingVertical: 8,
  },
  day: { width: 26, alignItems: 'center' },
  name: { width: 56, alignItems: 'flex-start', gap: 2 },
  middle: { flex: 1, flexDirection: 'row', gap: 4 },
  end: { flex: 1 },
  status: { width: 80 },
  details: { paddingHorizontal: 10, paddingTop: 4, paddingBottom: 16, gap: 12 },
})
