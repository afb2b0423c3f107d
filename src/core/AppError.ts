import { t } from '@/i18n/i18n'

/** An error whose message is meant for the user. */
export class AppError extends Error {
  constructor(cause?: unknown, fallback = t('somethingWentWrong')) {
    super(cause instanceof AppError ? cause.message : typeof cause === 'string' ? cause : fallback)
  }
}
