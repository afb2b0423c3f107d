/*
 * Splits a timestamp into a date and a bold time.
 */
import { Flex } from '@/ui/layout/Flex'
import { B4 } from '@/ui/text/Type'

/** "2025-01-06 14:05:00+00" as "2025-01-06 14:05Z" */
export function DateView({ data_timestamp }: { data_timestamp: string }) {
  // Text without a space leaves time empty, and the date stands alone.
  const [date, time = ''] = data_timestamp.split('+')[0]!.split(' ')
  return (
    <Flex row gap="$3">
      <B4>{date}</B4>
      {!!time && <B4 bold>{`${time.slice(0, 5)}Z`}</B4>}
    </Flex>
  )
}
