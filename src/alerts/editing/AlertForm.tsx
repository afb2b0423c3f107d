/*
 * Lays out the editing of an alert: the filter fields, the event switches, the delivery switches
 * and, below them, the buttons the caller passes in. It holds no state of its own. Values come
 * from `alert`, and each delivery switch hands just its own field to `change`, which merges it
 * into the edited rule.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { SwitchOption } from '@/ui/inputs/SwitchOption'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { EventSwitches } from './EventSwitches'
import { FilterFields } from './FilterFields'
import type { EditedAlert } from './useAlert'

interface AlertFormProps {
  /**
   * One result of `useAlert` for the whole form, since its parts read and change the same rule.
   */
  alert: EditedAlert
  /** The buttons of the page. */
  children: ReactNode
}

/** An alert in three steps: which flights, which events, how to tell. The last two wait for the first. */
export function AlertForm({ alert, children }: AlertFormProps) {
  const { isBusy, isFiltered, sendEmail, singleUse, change } = alert
  // Clearing the last filter shuts the switches again, but what they were set to stays in the rule
  // and returns with the next filter.
  const isWaiting = isBusy || !isFiltered
  return (
    <Flex role="form" gap="$4" style={styles.column}>
      <FilterFields alert={alert} />
      <Divider />
      <Section title={t('beNotifiedWhen')}>
        <EventSwitches alert={alert} disabled={isWaiting} />
      </Section>
      <Divider />
      <Section title={t('alertDeliveryOptions')}>
        <SwitchOption
          label={t('sendEmail')}
          value={sendEmail}
          disabled={isWaiting}
          onChange={isOn => change({ sendEmail: isOn })}
        />
        <SwitchOption
          label={t('oneTimeAlert')}
          hint={t('oneTimeAlertHint')}
          value={singleUse}
          disabled={isWaiting}
          onChange={isOn => change({ singleUse: isOn })}
        />
      </Section>
      <Flex gap="$3">{children}</Flex>
    </Flex>
  )
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', width: '100%', maxWidth: 480 } })
