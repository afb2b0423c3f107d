import type { ReactElement, ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Modal } from '@/ui/frames/Modal'
import { Flex } from '@/ui/layout/Flex'
import { Rows } from '@/ui/layout/Rows'
import { B3 } from '@/ui/text/Type'

interface SearchModalProps<Row> {
  open: boolean
  onClose(): void
  onShow?(): void
  title: string
  /** What was found; nothing before a search. */
  data?: Row[]
  /** Offered before a search. */
  predefinedData?: Row[]
  /** The element carries its own key. */
  renderItem(row: Row): ReactElement
  /** The search field. */
  children?: ReactNode
}

/** The page of a picker: a search field over what it found, or over suggestions. */
export function SearchModal<Row>({
  open,
  onClose,
  onShow,
  title,
  data,
  predefinedData = [],
  renderItem,
  children,
}: SearchModalProps<Row>) {
  const rows = data ?? predefinedData
  const caption = !data ? 'suggestions' : data.length ? 'searchResults' : 'noSearchResults'
  return (
    <Modal open={open} onClose={onClose} onShow={onShow} title={title}>
      <Modal.ScrollView>
        <Flex gap="$4" style={styles.column}>
          {children}
          {(data || rows.length > 0) && <B3 aria-live="polite">{t(caption)}</B3>}
          {rows.length > 0 && (
            <Flex gap="$2">
              <Rows>{rows.map(renderItem)}</Rows>
            </Flex>
          )}
        </Flex>
      </Modal.ScrollView>
    </Modal>
  )
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', width: '100%', maxWidth: 480 } })
