/*
 * Draws one row of a fleet list, with a picture or a placeholder, the registration and the model.
 * It takes the fields of the aircraft as separate props, so memo compares them one by one and
 * skips a row in which none has changed.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { navigate } from '@/core/navigation'
import { Pill } from '@/ui/badges/Pill'
import { ChevronRight } from '@/ui/icons/icons'
import { AircraftPlaceholder } from '@/ui/images/AircraftPlaceholder'
import { Thumbnail } from '@/ui/images/Thumbnail'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1 } from '@/ui/text/Type'
import type { FleetAircraft } from './fleetGroups'

/** An aircraft of a fleet. It opens the aircraft's page. */
export const AirlineFleetItem = memo(function AirlineFleetItem({
  registration,
  model,
  imageUrl,
}: FleetAircraft) {
  // The registration is what the aircraft page is opened with, so a row without one gets no press
  // handler.
  return (
    <PressableBox onPress={registration ? () => navigate('AircraftPage', { registration }) : undefined}>
      <Flex row align="center" gap="$3">
        <View style={{ width: '36%', maxWidth: 114 }}>
          {imageUrl ? <Thumbnail source={{ uri: imageUrl }} /> : <AircraftPlaceholder />}
        </View>
        <Flex grow={1} shrink={1} gap="$1">
          <B1 bold>{registration}</B1>
          {!!model && <Pill>{model}</Pill>}
        </Flex>
        <ChevronRight width={16} height={16} />
      </Flex>
    </PressableBox>
  )
})
