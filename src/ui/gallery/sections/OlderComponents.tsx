/*
 * Shows components from the legacy folder in fixed states: page headers, tags, a logo, loaders, a
 * close button, rows and error boxes. Colours and text styles come from the legacy palette and
 * common styles too, while the frame around them uses the current layout parts.
 */
import { Text } from '@/platform/text'
import { Example, Section } from '@/ui/gallery/Section'
import { Flex } from '@/ui/layout/Flex'
import { AirlineLogo } from '@/ui/legacy/components/AirlineLogo'
import { ButtonOrView } from '@/ui/legacy/components/ButtonOrView'
import { CloseButton } from '@/ui/legacy/components/CloseButton'
import { DrawerPageHeader } from '@/ui/legacy/components/DrawerPageHeader'
import { ErrorBox } from '@/ui/legacy/components/ErrorBox'
import { Loader } from '@/ui/legacy/components/Loader'
import { Tag } from '@/ui/legacy/components/Tag'
import { fixedPalette } from '@/ui/legacy/palette'
import { commonStyles } from '@/ui/legacy/styles'

const { primary, red, white } = fixedPalette
/**
 * It does nothing, but passing it still matters: one ButtonOrView gets it and is the row that can
 * be pressed, the other goes without and is the row that cannot.
 */
const nothing = () => {}

/**
 * AirlineLogo and Loader share their names with components in '@/ui/images' but are not
 * interchangeable with them. The logo here is given an airline code, 'LX', where the newer one is
 * given a logoUrl, so the import path decides which props fit.
 */
export function OlderComponents() {
  // The red tag sets its border as well as its background, while the 'Live' tag sets no border
  // colour and keeps the component's own.
  return (
    <Section title="Older components">
      <Example name="DrawerPageHeader" column>
        <DrawerPageHeader title="Fleet Manager" />
        <DrawerPageHeader
          title="Zurich Airport, Switzerland"
          backIcon="close"
          hasFilter
          isFilterActive
          customButtonAction={nothing}
        />
        <DrawerPageHeader
          title="Filter"
          isSecondaryType
          customButtonAction={nothing}
          customButtonIcon="arrow-downward"
          customButtonLabel="Close"
        />
      </Example>
      <Flex p="$4" gap="$4" style={{ backgroundColor: fixedPalette.lightGray }}>
        <Flex row wrap align="center" gap="$3">
          <Tag>Outlined</Tag>
          <Tag bgColor={primary} textColor={white} paddingVertical={0} paddingHorizontal={2}>
            Live
          </Tag>
          <Tag bgColor={red} borderColor={red} textColor={white} paddingVertical={0} paddingHorizontal={2}>
            Cancelled
          </Tag>
          <AirlineLogo airline="LX" />
          <Loader />
          <Loader size="large" />
          <CloseButton onPress={nothing} />
        </Flex>
        <ButtonOrView onPress={nothing}>
          <Text style={commonStyles.mediumBoldText}>A row that can be pressed</Text>
        </ButtonOrView>
        <ButtonOrView>
          <Text style={commonStyles.mediumGrayText}>A row that cannot</Text>
        </ButtonOrView>
        <ErrorBox>The list could not be loaded. Check your connection.</ErrorBox>
        <ErrorBox dontClose>The radio stations could not be loaded.</ErrorBox>
      </Flex>
    </Section>
  )
}
