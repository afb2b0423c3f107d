/*
 * Listens to the compass and lays one of two dialogs over the page: one for a phone without the
 * sensor, one that asks for calibration. The latest accuracy and the opened dialog are separate
 * state, so an open calibration dialog follows each new reading and waits for the user to close
 * it. The choice not to show it again lives in the settings and is looked up at each event.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { toggleCalibrationModal } from '@/core/settingsSlice'
import { arEvents } from '@/platform/ar'
import type { AREvents } from '@/platform/capabilities'
import { Text } from '@/platform/text'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { Switch } from '@/ui/inputs/Switch'
import { CalibrationFigure } from './CalibrationFigure'

/**
 * Taken from the event's own type, so a misspelt level in the list or the comparisons below does
 * not compile.
 */
type Accuracy = AREvents['accuracy']['accuracy']

/**
 * 'High' is absent because nothing is left to do then, and 'None' because it has a dialog of its
 * own.
 */
const needsCalibration: Accuracy[] = ['Unknown', 'Unreliable', 'Low', 'Medium']

/** Tells what is wrong with the phone's compass, each time that its accuracy changes. */
export function CompassDialogs() {
  const [accuracy, setAccuracy] = useState<Accuracy>()
  const [opened, setOpened] = useState<'calibration' | 'noSensor' | null>(null)

  // The setting is read inside the handler, so one subscription is enough for the whole life of
  // the component and still sees the latest choice.
  useEffect(
    () =>
      arEvents.on('accuracy', event => {
        // Stored for each event, whether or not a dialog opens. After 'Low' has opened the dialog,
        // 'High' opens nothing but turns the text green and the button into 'Done'. Once closed,
        // the next 'Low' opens it again unless it is muted.
        setAccuracy(event.accuracy)
        if (event.accuracy === 'None') setOpened('noSensor')
        else if (needsCalibration.includes(event.accuracy) && !getState().settings.arDontShowCalibrationModal)
          setOpened('calibration')
      }),
    [],
  )

  const close = () => setOpened(null)
  if (opened === 'noSensor') return <NoSensorDialog onClose={close} />
  // The calibration dialog is opened only after an accuracy was set, so the second condition
  // mainly serves the type.
  return opened && accuracy ? <CalibrationDialog accuracy={accuracy} onClose={close} /> : null
}

function CalibrationDialog({ accuracy, onClose }: { accuracy: Accuracy; onClose(): void }) {
  // Muting leaves the open dialog in place, since it changes the setting and not what is opened.
  const isMuted = useSelector(state => state.settings.arDontShowCalibrationModal)
  const isDone = accuracy === 'High'
  // 'Medium' is orange, and every level other than 'High' and 'Medium' is red.
  const color = isDone ? fixedPalette.logoGreen : accuracy === 'Medium' ? 'orange' : fixedPalette.red
  return (
    <Dialog title="Compass calibration needed">
      <Text style={styles.text}>Tilt and move your phone 3 times as shown in the animation below:</Text>
      <CalibrationFigure />
      <Text style={styles.note}>
        * Calibrating the compass is necessary to correctly determine the direction of your device for
        accurate positioning on the map and correct AR functionality.
      </Text>
      <Text style={styles.accuracy}>
        Compass accuracy: <Text style={{ color }}>{accuracy.toUpperCase()}</Text>
      </Text>
      <View style={styles.foot}>
        <View style={styles.choice}>
          <Switch
            accessibilityLabel="Don't show again"
            value={isMuted}
            onChange={value => dispatch(toggleCalibrationModal(value))}
          />
          <Text style={styles.label}>Don't show again</Text>
        </View>
        {isDone ? (
          <DialogButton ground={green} color={fixedPalette.white} label="Done" onPress={onClose} />
        ) : (
          <DialogButton ground={fixedPalette.white} label="Cancel" onPress={onClose} />
        )}
      </View>
    </Dialog>
  )
}

/**
 * Muting does not hold this one back: each 'None' event opens it, in place of a calibration dialog
 * if one is open.
 */
const NoSensorDialog = ({ onClose }: { onClose(): void }) => (
  <Dialog title="No device sensor detected">
    <DialogButton ground={green} label="OK" onPress={onClose} />
  </Dialog>
)

/**
 * A layer within the page, not a window of its own, so it covers just the area of its parent. A
 * tap beside the box does nothing; the buttons are the way out.
 */
const Dialog = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.layer}>
    <View role="dialog" aria-label={title} style={styles.box}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  </View>
)

interface DialogButtonProps {
  ground: string
  color?: string
  label: string
  onPress(): void
}

/**
 * The border is green on each button, which is what sets the white 'Cancel' off from the white
 * box.
 */
const DialogButton = ({ ground, color = fixedPalette.black, label, onPress }: DialogButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.button, { backgroundColor: ground }]}
  >
    <Text style={[styles.buttonText, { color }]}>{label}</Text>
  </TouchableOpacity>
)

/**
 * This and the font below are read as soon as the styles are created, so they must stand before
 * them. The components above use them only when drawn.
 */
const green = '#66C72C'
const medium = { fontFamily: 'Kelson-Medium' }

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 40,
  },
  box: { maxWidth: 400, padding: 20, backgroundColor: fixedPalette.white, elevation: 3 },
  title: { ...medium, marginBottom: 15, fontSize: 18, color: fixedPalette.secondaryBlack },
  text: { ...medium, fontSize: 12, color: fixedPalette.darkGray },
  note: { marginBottom: 15, fontFamily: 'Kelson', fontSize: 10, color: fixedPalette.darkGray },
  accuracy: { ...medium, fontSize: 14, textAlign: 'center', color: fixedPalette.secondaryBlack },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    marginTop: 20,
  },
  choice: { flexDirection: 'row', alignItems: 'center' },
  label: { marginLeft: 3, fontFamily: 'Kelson', fontSize: 11, color: fixedPalette.black },
  button: {
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderColor: green,
  },
  buttonText: { ...medium, fontSize: 14 },
})
