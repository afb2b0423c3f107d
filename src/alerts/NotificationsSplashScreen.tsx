/*
 * Shows a placeholder page with the title "Notifications".
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function NotificationsSplashScreen() {
  return <PagePlaceholder title="Notifications" />
}
