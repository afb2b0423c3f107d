import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Text } from '@/platform/text'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Button } from '@/ui/buttons/Button'
import { Search } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'

/** The panel before an airport has been chosen. */
export const NoAirport = ({ onPress }: { onPress(): void }) => (
  <Flex flex={1} center gap="$4" p="$4">
    <Text style={commonStyles.mediumDarkBlackText}>{t('noAirportSelected')}</Text>
    <Button icon={Search} onPress={onPress}>
      {inCapitals(t('searchAirports'))}
    </Button>
  </Flex>
)
