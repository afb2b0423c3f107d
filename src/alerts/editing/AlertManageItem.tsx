/*
 * Shows a rule as a box to press, with its filters as one line of text and its events as badges.
 * Both texts are made from the rule and the user's units on each render. Pressing passes on just
 * the id of the rule, not the rule itself.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import type { NotificationConfig } from '@/alerts/alertTypes'
import { navigate } from '@/core/navigation'
import { useUnits } from '@/core/useUnits'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1, B4 } from '@/ui/text/Type'
import { describeFilters, eventTexts } from './ruleText'

/** A rule in words. */
export const AlertManageItem = memo(function AlertManageItem({ rule }: { rule: NotificationConfig }) {
  // `memo` compares only `rule`, so the units come from the hook and not through a prop.
  const { units } = useUnits()
  // The event texts serve as React keys, so two events of one rule must not yield the same text.
  return (
    <PressableBox onPress={() => navigate('EditAlertPage', { alertId: rule.id })}>
      <Flex gap="$2">
        <B1 bold>{describeFilters(rule.filters, units)}</B1>
        <Flex row wrap gap="$1">
          {eventTexts(rule, units).map(text => (
            <Event key={text}>{text}</Event>
          ))}
        </Flex>
      </Flex>
    </PressableBox>
  )
})

const Event = ({ children }: { children: string }) => (
  <Flex ph={6} pv={2} style={styles.event}>
    <B4 code>{children}</B4>
  </Flex>
)

const styles = StyleSheet.create(({ colors, radius }) => ({
  event: {
    borderWidth: 1,
    borderColor: colors.status.neutral.$80,
    borderRadius: radius.badge,
    backgroundColor: colors.status.neutral.$5,
  },
}))
