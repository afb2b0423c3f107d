/*
 * Shows the containers that hide part of their content: collapsibles with a toggle and a body, and
 * tabs with a page for each name. None of them is controlled from here; they get their first state
 * as a prop and go on by themselves. The tabs stand in boxes of fixed height, which gives their
 * pages a definite room within a gallery that scrolls.
 */
import { Example, Section } from '@/ui/gallery/Section'
import { Aircraft, Airport } from '@/ui/icons/icons'
import { Collapsible } from '@/ui/layout/Collapsible'
import { CollapsibleBox } from '@/ui/layout/CollapsibleBox'
import { Flex } from '@/ui/layout/Flex'
import { Tabs } from '@/ui/tabs/Tabs'
import { B2 } from '@/ui/text/Type'

export function Containers() {
  // The box is shown closed and open by mapping over false and true, and the flag is turned into a
  // string because React's types allow no boolean as a key. The second set of tabs starts on its
  // second tab, so initialTab has to be the name of one of them. Its other tabs have no page
  // content, and "aircraft" has an icon without a label.
  return (
    <Section title="Collapsibles and tabs">
      <Example name="Collapsible" column>
        <Collapsible expanded>
          <Collapsible.Toggle>
            <B2 bold>Altitude</B2>
          </Collapsible.Toggle>
          <Collapsible.Body>
            <B2>Between 10,000 and 20,000 feet</B2>
          </Collapsible.Body>
        </Collapsible>
      </Example>
      <Example name="CollapsibleBox" column>
        {[false, true].map(expanded => (
          <CollapsibleBox key={String(expanded)} expanded={expanded}>
            <CollapsibleBox.Toggle>
              <B2 bold>LX38 to San Francisco</B2>
            </CollapsibleBox.Toggle>
            <CollapsibleBox.Body>
              <B2>Boeing 777, on its way for 5 hours</B2>
            </CollapsibleBox.Body>
          </CollapsibleBox>
        ))}
      </Example>
      <Example name="Tabs" column>
        <Flex style={{ height: 120 }}>
          <Tabs>
            <Tabs.Tab name="departures" label="Departures">
              <Flex p="$4">
                <B2>Page of departures</B2>
              </Flex>
            </Tabs.Tab>
            <Tabs.Tab name="arrivals" label="Arrivals">
              <Flex p="$4">
                <B2>Page of arrivals</B2>
              </Flex>
            </Tabs.Tab>
          </Tabs>
        </Flex>
        <Flex style={{ height: 120 }}>
          <Tabs scrollable initialTab="weather" disableSwipe>
            <Tabs.Tab name="mapOptions" label="Map options" icon={Airport} />
            <Tabs.Tab name="weather" label="Weather">
              <Flex p="$4">
                <B2>The bar scrolls, the page does not swipe</B2>
              </Flex>
            </Tabs.Tab>
            <Tabs.Tab name="aircraft" icon={Aircraft} />
            <Tabs.Tab name="labels" label="Aircraft labels" />
          </Tabs>
        </Flex>
      </Example>
    </Section>
  )
}
