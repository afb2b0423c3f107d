import { isIOS } from '@/ui/screen'

/** Lifts a label on Android, where letters stand low in their line. In a browser they don't. */
export const raised = (points: number) => (isIOS ? {} : { marginBottom: points, _web: { top: points / 2 } })
