import { createContext, type ReactNode, useContext } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'

const SubmitContext = createContext<(() => unknown) | undefined>(undefined)

/** What sends the form around a field. */
export const useSubmit = () => useContext(SubmitContext)

interface FormProps {
  /** The Enter key in a field of one line sends the form, as its button does. */
  onSubmit(): unknown
  children?: ReactNode
}

/** Fields with what belongs to them, in a column that stays narrow in the middle of a wide window. */
export function Form({ onSubmit, children }: FormProps) {
  return (
    <SubmitContext value={onSubmit}>
      <Flex role="form" gap="$4" style={styles.column}>
        {children}
      </Flex>
    </SubmitContext>
  )
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', width: '100%', maxWidth: 480 } })
