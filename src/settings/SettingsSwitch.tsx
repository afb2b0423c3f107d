import type { ComponentProps } from 'react'
import { SwitchOption } from '@/ui/inputs/SwitchOption'
import { Flex } from '@/ui/layout/Flex'
import { rowHeight } from './SettingsRow'

/** A switch as high as the rows around it. */
export const SettingsSwitch = (props: ComponentProps<typeof SwitchOption>) => (
  <Flex justify="center" style={{ minHeight: rowHeight }}>
    <SwitchOption {...props} />
  </Flex>
)
