import { Page } from '@/ui/frames/Page'

/** Pages that are registered, though nothing opens them. */
export const BlankPage = () => <Page title="" />
