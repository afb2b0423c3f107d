/*
 * Lets the user set both ends of a range in one calendar. RangeForm keeps a box for each end, and
 * edited says which of them the calendar and the choosers for month and time work on. Their
 * changes pass through the functions of dateBox into that box, and nothing leaves the form until
 * the start button hands both values to onChange. The choosers come after the form, so they draw
 * above it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { covered } from '@/platform/covered'
import { ErrorBox } from '@/ui/alwaysLight/components/ErrorBox'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/frames/Modal'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { Calendar } from './Calendar'
import { DateButton } from './DateButton'
import { type DateBox, isRange, makeBox, pickDay, pickTime } from './dateBox'
import { getConfig } from './dates'
import { SelectMonth } from './SelectMonth'
import { SelectTime } from './SelectTime'

interface RangeProps {
  dateStart: number // ms, like all of these
  dateEnd: number
  earliest: number
  latest: number
  onChange(start: number, end: number): void
}

interface DatePickerProps extends RangeProps {
  showDate: boolean
  closeModal(): void
}

/** The page on which the user chooses what playback shows. Each opening begins anew. */
export const DatePicker = ({ showDate, closeModal, ...range }: DatePickerProps) => (
  <Modal open={showDate} onClose={closeModal} title={t('playback')} animationType="slide">
    <RangeForm {...range} />
  </Modal>
)

/**
 * Translation keys by end. The type of an end comes from here, so boxes, labels and buttons share
 * the same two names.
 */
const labels = { start: 'startDate', end: 'endDate' } as const
type Edge = keyof typeof labels
const edges: Edge[] = ['start', 'end']

function RangeForm({ dateStart, dateEnd, earliest, latest, onChange }: RangeProps) {
  // The props count only at the mount; later values of dateStart and dateEnd do not overwrite what
  // the user has edited.
  const [boxes, setBoxes] = useState({ start: makeBox(dateStart), end: makeBox(dateEnd) })
  const [edited, setEdited] = useState<Edge>('start')
  // Undefined when neither is open. One value for both means they cannot be open together.
  const [chooser, setChooser] = useState<'month' | 'time'>()
  // Made once per mount, which also keeps it the same object for the memo in Calendar.
  const [config] = useState(() => getConfig(earliest, latest))

  const { start, end } = boxes
  const box = boxes[edited]
  // Looks at the values alone, so turning the months cannot make a range invalid. While it is
  // false, the error shows and the start button is disabled.
  const isValid = isRange(start.value, end.value)
  // Merges into the edited box and leaves the other alone: with the end edited, a new activeDate
  // keeps both the end's value and the whole start. It builds on the boxes of this render, so a
  // second call in the same event would undo the first; a change of two fields belongs in one
  // call.
  const change = (changed: Partial<DateBox>) => setBoxes({ ...boxes, [edited]: { ...box, ...changed } })
  // Serves OK as well as cancel, since what was chosen has already gone through change.
  const closeChooser = () => setChooser(undefined)

  return (
    <>
      <View {...covered(!!chooser)} style={styles.fill}>
        <Modal.ScrollView bounces={false}>
          <Flex grow={1} gap="$3" style={styles.column}>
            <Flex row gap="$2">
              {edges.map(edge => (
                <DateButton
                  key={edge}
                  label={t(labels[edge])}
                  value={boxes[edge].value}
                  isEdited={edge === edited}
                  onPress={() => setEdited(edge)}
                />
              ))}
            </Flex>
            <Divider />
            <B1 bold heading={2}>
              {t(labels[edited])}
            </B1>
            <Flex grow={1}>
              <Calendar
                {...box}
                config={config}
                onMonthPress={() => setChooser('month')}
                onTimePress={() => setChooser('time')}
                onDayPress={date => change(pickDay(box, date))}
              />
            </Flex>
            {!isValid && (
              <View style={{ marginHorizontal: 20 }}>
                <ErrorBox dontClose style={{ borderRadius: 12 }}>
                  {t('endDateMustBeAfterStartDate')}
                </ErrorBox>
              </View>
            )}
            <Button size="lg" disabled={!isValid} onPress={() => onChange(start.value, end.value)}>
              {t('startPlayback')}
            </Button>
          </Flex>
        </Modal.ScrollView>
      </View>
      <SelectMonth
        isOpen={chooser === 'month'}
        activeDate={box.activeDate}
        config={config}
        onChange={activeDate => change({ activeDate })}
        onClose={closeChooser}
      />
      <SelectTime
        isOpen={chooser === 'time'}
        activeDate={box.activeDate}
        onChange={(hour, minute) => change(pickTime(box, hour, minute))}
        onClose={closeChooser}
      />
    </>
  )
}

/**
 * The column fills a narrow window and stops at 400 points, centered, in a wider one.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { alignSelf: 'center', width: '100%', maxWidth: 400 },
})
