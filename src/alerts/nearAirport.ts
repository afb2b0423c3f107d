// The check for a near airport while the app is in the background.
export function registerForegroundService() {}

export function addForegroundTask() {}

export async function startForegroundTask(): Promise<boolean> {
  return false
}

export async function stopForegroundTask() {}

export async function startBackgroundTasks() {}

export async function stopBackgroundTasks() {}
