import { Fragment, type ReactNode, type Ref, useEffect, useEffectEvent, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { device } from '@/platform/device'
import { Modal } from '@/platform/modal'
import { ScrollView } from '@/platform/scroll'
import { Flex } from '@/ui/layout/Flex'
import { arrowKeys } from './arrowKeys'
import { ContextualMenuBackdrop } from './ContextualMenuBackdrop'
import type { MenuAction } from './menuAction'

interface MenuModalProps<Action extends MenuAction> {
  isOpen: boolean
  onClose(): void
  /** What a screen reader says of the menu. */
  label: string
  actions: Action[]
  renderRow(action: Action, ref: Ref<View>): ReactNode
  /** Has the keyboard's focus first. */
  chosen?: Action
  /** In the window. Until it is known the menu is not seen. */
  place: ViewStyle | undefined
  style: StyleProp<ViewStyle>
}

/** A list of actions above everything else. */
export function MenuModal<Action extends MenuAction>({
  isOpen,
  onClose,
  label,
  actions,
  renderRow,
  chosen,
  place,
  style,
}: MenuModalProps<Action>) {
  const rows = useRef<(View | null)[]>([])

  // When the device is turned, what has opened the menu goes elsewhere.
  const closeTurned = useEffectEvent((width: number) => device.window().width !== width && onClose())
  useEffect(() => {
    if (!isOpen) return
    const { width } = device.window()
    return device.onWindowChange(() => closeTurned(width))
  }, [isOpen])

  // The focus comes to the modal and, in browsers, to a list that scrolls: it belongs to the rows.
  function enterRows({ target }: { target: unknown }) {
    if (rows.current.includes(target as View)) return
    const row = chosen && rows.current[actions.indexOf(chosen)]
    const first = row ?? rows.current.find(Boolean)
    first?.focus()
  }

  return (
    <Modal
      transparent
      animationType="fade"
      role="none"
      visible={isOpen}
      onRequestClose={onClose}
      onFocus={enterRows}
    >
      <ContextualMenuBackdrop onPress={onClose} />
      <View role="menu" aria-label={label} style={[style, place ?? unseen]} {...arrowKeys(rows.current)}>
        <ScrollView>
          <Flex gap="$2">
            {actions.map((action, index) => (
              <Fragment key={action.action}>
                {renderRow(action, row => {
                  rows.current[index] = action.disabled ? null : row
                })}
              </Fragment>
            ))}
          </Flex>
        </ScrollView>
      </View>
    </Modal>
  )
}

const unseen = { opacity: 0 }
