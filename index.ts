import '@/app/startUp/configure'
import '@/ui/theme/register'
import '@/alerts/notificationHandler'
import { registerRootComponent } from 'expo'
import { registerForegroundService } from '@/alerts/nearAirport'
import { Main } from '@/app/Main'

registerForegroundService()
registerRootComponent(Main)
