/*
 * Shows the components whose colours come from a fixed palette and not from the theme. Headers
 * stand by themselves in an example; the smaller parts share one ground of the palette's light
 * gray, which stays the same when the theme changes. What is shown has fixed props and keeps no
 * state here.
 */
import { Text } from '@/platform/text'
import { AirlineLogo } from '@/ui/alwaysLight/components/AirlineLogo'
import { ButtonOrView } from '@/ui/alwaysLight/components/ButtonOrView'
import { CloseButton } from '@/ui/alwaysLight/components/CloseButton'
import { DrawerPageHeader } from '@/ui/alwaysLight/components/DrawerPageHeader'
import { ErrorBox } from '@/ui/alwaysLight/components/ErrorBox'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { Tag } from '@/ui/alwaysLight/components/Tag'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Example, Section } from '@/ui/gallery/Section'
import { ArrowDown, CloseBold } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'

/**
 * Taken from the palette directly, since the tags below are given plain colours for ground, border
 * and text.
 */
const { primary, red, white } = fixedPalette
/**
 * Stands in for handlers where a component is shown with one but has nothing to do here.
 */
const nothing = () => {}

export function AlwaysLightComponents() {
  // Several components come in pairs that differ in one prop. ButtonOrView is given onPress once
  // and once not, for a row that can be pressed and one that cannot; ErrorBox comes with and
  // without dontClose. The tags show the default look, then one with its own ground, and one whose
  // border matches its ground.
  return (
    <Section title="Components that stay light">
      <Example name="DrawerPageHeader" column>
        <DrawerPageHeader title="Fleet Manager" />
        <DrawerPageHeader
          title="Zurich Airport, Switzerland"
          backIcon={CloseBold}
          hasFilter
          isFilterActive
          customButtonAction={nothing}
        />
        <DrawerPageHeader
          title="Filter"
          isSecondaryType
          customButtonAction={nothing}
          customButtonIcon={ArrowDown}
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
