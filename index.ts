import '@/app/startUp/configure'
import '@/ui/theme/register'
import '@/alerts/notificationHandler'
// Phones run a file's code when something first uses it. These have to stand from the start: what keeps the splash
// screen, and what defines the tasks for which the system may start the app.
import '@/platform/screen'
import '@/platform/background'
import '@/alerts/followed/followNotices'
import { registerRootComponent } from 'expo'
import { registerForegroundService } from '@/alerts/nearAirport'
import { Main } from '@/app/Main'

registerForegroundService()
registerRootComponent(Main)
