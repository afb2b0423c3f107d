// Imported first, for the style sheets' plug-in changes imports only.
import { type ModalProps, Modal as SystemModal } from 'react-native'
import { useDialog } from './openDialogs'

export function Modal(props: ModalProps) {
  useDialog(props.visible !== false, () => props.onRequestClose?.({} as never))
  return <SystemModal {...props} />
}
