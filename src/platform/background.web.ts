export { backgroundTimers } from './base/backgroundTimers'
export { backgroundFetch, foregroundService } from './web/backgroundWork'
