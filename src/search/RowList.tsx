import { memo, type ReactElement, useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { FlatList } from '@/platform/scroll'
import { Page } from '@/ui/frames/Page'
import { useRowPlaces } from '@/ui/layout/useRowPlaces'

interface RowListProps<Row> {
  rows: Row[]
  /** The height of a row with the space below it, for a size of the system's text. */
  heightOf(row: Row, fontScale: number): number
  /** A new function draws all rows anew. */
  renderRow(row: Row): ReactElement
  /** Takes the place of the rows when there are none. */
  empty?: ReactElement
}

/** A list of thousands of rows on a page. Other rows show from the first one on. */
export function RowList<Row>({ rows, heightOf, renderRow, empty }: RowListProps<Row>) {
  const list = useRef<FlatList<Row>>(null)
  const places = useRowPlaces(rows, heightOf)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list begins at its top.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [rows])

  return (
    <Page.FlatList
      ref={list}
      data={rows}
      maxToRenderPerBatch={3}
      // Rows change in place, which is less work than to remove and build them.
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => places[index]!}
      renderItem={({ item, index }) => (
        <Cell row={item} height={places[index]!.length} renderRow={renderRow} />
      )}
      ListEmptyComponent={empty}
      contentContainerStyle={{ paddingBottom: 32 }}
    />
  )
}

interface CellProps<Row> extends Pick<RowListProps<Row>, 'renderRow'> {
  row: Row
  height: number
}

const Cell = memo(({ row, height, renderRow }: CellProps<any>) => (
  <View style={{ height }}>{renderRow(row)}</View>
))
