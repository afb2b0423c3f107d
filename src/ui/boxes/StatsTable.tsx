/*
 * Lays out typed rows under a heading, with columns as the one list that decides which fields show
 * and in what order. StatsTable cuts the data to the visible rows, StatsTableRow walks the keys of
 * columns, and StatsTableCell turns a value into text or an element. Folding is the sole state and
 * lives in StatsTable, while loading and retry come from the caller.
 */
import { isValidElement, type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { Loader } from '@/ui/images/Loader'
import { Box } from '@/ui/layout/Box'
import { Flex } from '@/ui/layout/Flex'
import { Rows } from '@/ui/layout/Rows'
import { B3, B4 } from '@/ui/text/Type'
import { NoAnswer } from './NoAnswer'

interface TableParts<Row> {
  /** The titles by the rows' keys, from left to right. */
  columns: { [Key in keyof Row]?: string }
  /**
   * Gets the raw value of its column, undefined included; a column without an entry falls back to
   * the plain cell.
   */
  renderItem?: { [Key in keyof Row]?: (value: Row[Key]) => ReactNode }
}

export interface StatsTableProps<Row> extends TableParts<Row> {
  data: Row[]
  /** How many rows show while the table is folded. */
  limit?: number
  /**
   * Lays a spinner over the table and leaves its rows in place.
   */
  loading?: boolean
  /**
   * Shown for an empty table only when there is no onRetry, which otherwise takes its place.
   */
  emptyMessage?: string
  /** For figures that did not arrive: the table says so and offers another try. */
  onRetry?(): void
}

/** A table of figures that shows its first rows and unfolds the rest. */
export function StatsTable<Row extends object>({
  columns,
  data,
  renderItem,
  limit = 4,
  loading = false,
  emptyMessage = t('noDataAvailable'),
  onRetry,
}: StatsTableProps<Row>) {
  const [isUnfolded, setUnfolded] = useState(false)
  // With 6 rows and a limit of 4 the first 4 show and the button appears, as 6 > 4; with 4 rows
  // there is no button.
  const rows = isUnfolded ? data : data.slice(0, limit)
  return (
    <Box>
      <Flex ph="$3" pt="$2" pb="$1">
        <Flex role="table">
          <Flex role="row" row justify="space-between" ph="$2" style={!rows.length && styles.line}>
            {Object.entries<string | undefined>(columns).map(([key, title]) => (
              <B4 key={key} role="columnheader" color="stroke.strong" transform="capitalize">
                {title}
              </B4>
            ))}
          </Flex>
          <Rows>
            {rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: rows have no identity of their own.
              <StatsTableRow key={index} row={row} columns={columns} renderItem={renderItem} />
            ))}
          </Rows>
        </Flex>
        {!rows.length && onRetry && <NoAnswer problem="problemConnectingToServer" onRetry={onRetry} />}
        {!rows.length && !onRetry && (
          <Flex pv="$8">
            <B3 align="center">{emptyMessage}</B3>
          </Flex>
        )}
        {data.length > limit && (
          <Flex pv="$2">
            <Button inline variant="text" onPress={() => setUnfolded(!isUnfolded)}>
              {t(isUnfolded ? 'seeLess' : 'seeMore')}
            </Button>
          </Flex>
        )}
      </Flex>
      {loading && (
        <Flex absoluteFill center>
          <Loader size="large" />
        </Flex>
      )}
    </Box>
  )
}

function StatsTableRow<Row extends object>({ row, columns, renderItem }: TableParts<Row> & { row: Row }) {
  // The same object gives the titles, so cells and titles keep one order. Only the first column
  // may shrink, which leaves the width of the others to their content.
  const keys = Object.keys(columns) as (keyof Row)[]
  return (
    <Flex role="row" row align="center" justify="space-between" gap="$2" ph="$2" pv="$3" style={styles.line}>
      {keys.map((key, index) => (
        <View key={String(key)} role="cell" style={{ flexShrink: index === 0 ? 1 : 0 }}>
          <StatsTableCell value={row[key]} render={renderItem?.[key]} />
        </View>
      ))}
    </Flex>
  )
}

function StatsTableCell<Value>({ value, render }: { value: Value; render?: (value: Value) => ReactNode }) {
  if (render) return render(value)
  // Written with ?? and not ||, so 0 stays 0 while null and undefined leave the cell blank.
  return isValidElement(value) ? value : <B3>{String(value ?? '')}</B3>
}

const styles = StyleSheet.create(theme => ({
  line: { borderBottomWidth: 1, borderBottomColor: theme.colors.stroke.weak },
}))
