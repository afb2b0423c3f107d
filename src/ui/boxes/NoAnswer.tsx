import { type TextKey, t } from '@/i18n/i18n'
import { Button } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'

interface NoAnswerProps {
  /** What went wrong. */
  problem: TextKey
  isTrying?: boolean
  onRetry(): void
}

/** Takes the place of a list that cannot be had. */
export const NoAnswer = ({ problem, isTrying, onRetry }: NoAnswerProps) => (
  <Flex center grow={1} gap="$4" p="$4">
    <B1 align="center" role="alert">
      {t(problem)}
    </B1>
    <Button loading={isTrying} onPress={onRetry}>
      {t('tryAgain')}
    </Button>
  </Flex>
)
