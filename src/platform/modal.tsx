import { createContext, useContext } from 'react'
import { type ModalProps, Modal as SystemModal } from 'react-native'
import { LastLook } from './base/LastLook'
import { useTurn } from './base/useTurn'
import { device } from './device'
import { useDialog } from './openDialogs'

const FADING_TIME = 600 // ms, a little more than iOS takes

const IsWithinModal = createContext(false)

/** iOS shows no modal beside another one, not even while that fades away, and never tries again: here the next one waits. */
export function Modal({ visible = true, children, onDismiss, ...props }: ModalProps) {
  const waits = !useContext(IsWithinModal) && device.os === 'ios'
  const { hasTurn, tellGone } = useTurn(visible && waits, FADING_TIME)
  useDialog(visible, () => props.onRequestClose?.({} as never))
  return (
    <SystemModal
      supportedOrientations={['portrait', 'landscape']}
      {...props}
      visible={waits ? hasTurn : visible}
      onDismiss={() => {
        tellGone()
        onDismiss?.()
      }}
    >
      <IsWithinModal value={true}>
        <LastLook isLeaving={!visible}>{children}</LastLook>
      </IsWithinModal>
    </SystemModal>
  )
}
