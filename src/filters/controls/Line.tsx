import { Divider } from '@/ui/layout/Divider'

/** Between two filters, as wide as their texts. */
export const Line = () => <Divider padding="$2" />
