/*
 * Shows top bars, whole pages set in stages, and two kinds of modal. Bars and pages are drawn in
 * place, while the modals stay shut until a button sets the one piece of state that says which is
 * open. The page with the filter keeps its own state: text typed in its header narrows the flights
 * listed beneath. Rows, actions and reports are constants built once, when the module loads.
 */
import { useState } from 'react'
import { t } from '@/i18n/i18n'
import { CodeMessageBox } from '@/ui/boxes/CodeMessageBox'
import { EmptyPage } from '@/ui/boxes/EmptyPage'
import { Button } from '@/ui/buttons/Button'
import { FloatingModal } from '@/ui/frames/FloatingModal'
import { Modal } from '@/ui/frames/Modal'
import { Page } from '@/ui/frames/Page'
import { SubjectTitle } from '@/ui/frames/SubjectTitle'
import { TopBar, type TopBarAction } from '@/ui/frames/TopBar'
import { Example, Section } from '@/ui/gallery/Section'
import { Stage } from '@/ui/gallery/Stage'
import { Close, Delete, FavoritesOutline, MoreVertical, NotificationsEdit } from '@/ui/icons/icons'
import { Dropdown } from '@/ui/inputs/Dropdown'
import { TextField } from '@/ui/inputs/TextField'
import { Flex } from '@/ui/layout/Flex'
import { B2 } from '@/ui/text/Type'

/**
 * An entry can stand alone, like 'bookmark', or carry a list of further actions, like
 * 'more-options'. The first top bar and the Alerts page share this list.
 */
const actions: TopBarAction[] = [
  { action: 'bookmark', icon: FavoritesOutline },
  {
    action: 'more-options',
    icon: MoreVertical,
    actions: [
      { action: 'manage', label: 'Manage alerts', icon: NotificationsEdit },
      { action: 'clear', label: 'Clear the inbox', icon: Delete, color: 'red' },
    ],
  },
]
const close: TopBarAction[] = [{ action: 'close', icon: Close }]

/**
 * Runs from 'Flight 1' to 'Flight 20', as index starts at 0. The texts are all different, so each
 * can be its own React key.
 */
const lines = Array.from({ length: 20 }, (_, index) => `Flight ${index + 1}`)
const Lines = () => (
  <Flex gap="$3">
    {lines.map(line => (
      <B2 key={line}>{line}</B2>
    ))}
  </Flex>
)

function FilteredList() {
  // The visible rows are worked out from this on each render, so there is no second list to keep
  // in step. The match is a case-sensitive substring test: '2' leaves 'Flight 2', 'Flight 12' and
  // 'Flight 20', while 'flight' leaves none and brings up the empty page. Clearing the field
  // brings all rows back, since every string includes the empty one.
  const [filter, setFilter] = useState('')
  return (
    <Page
      title="Flights"
      onBackPress={() => {}}
      header={<TextField accessibilityLabel="Number" placeholder="Number" onChangeText={setFilter} />}
    >
      <Page.FlatList
        data={lines.filter(line => line.includes(filter))}
        renderItem={({ item }) => <B2 style={{ paddingVertical: 8 }}>{item}</B2>}
        ListEmptyComponent={<EmptyPage>{t('noResults')}</EmptyPage>}
      />
    </Page>
  )
}

const orders = [
  { action: 'departure', label: 'Departure' },
  { action: 'arrival', label: 'Arrival' },
]

/**
 * Each time is put after day 01, so '1220' reads 011220Z, 12:20 UTC on the first of the month. The
 * reports differ in nothing else, so the times must stay distinct for the report text to work as a
 * key.
 */
const reports = ['1220', '1150', '1120'].map(
  time => `METAR LSZH 01${time}Z 24006KT 200V290 9999 FEW035 18/09 Q1021 NOSIG`,
)

export function Frames() {
  // A single value instead of two flags means the page modal and the floating panel can't be open
  // together; undefined means both are closed.
  const [opened, setOpened] = useState<'page' | 'panel'>()
  // Both modals close through this. The back buttons of the bar and the page use it too, where it
  // changes nothing as long as no modal is open.
  const onClose = () => setOpened(undefined)
  return (
    <Section title="Pages and modals">
      <Example name="TopBar" column>
        <TopBar backButton title="A page whose long title is cut" actions={actions} onBackPress={onClose} />
        <TopBar title={<SubjectTitle i18nKey="flightPageTop" values={{ flightNumber: 'LX38' }} />} />
        <TopBar type="sheet" title="Sheet" actions={close} shadow />
        <TopBar type="modal" title="Floating modal" actions={close} />
      </Example>
      <Example name="Page" column>
        <Stage>
          <Page title="Alerts" actions={actions} onBackPress={onClose}>
            <Page.ScrollView>
              <Lines />
            </Page.ScrollView>
            <Page.Footer>
              <Button size="lg">Create new alert</Button>
            </Page.Footer>
          </Page>
        </Stage>
      </Example>
      <Example name="Page with a header over a list" column>
        <Stage height={320}>
          <FilteredList />
        </Stage>
      </Example>
      <Example name="Modal, FloatingModal">
        <Button onPress={() => setOpened('page')}>Full screen</Button>
        <Button onPress={() => setOpened('panel')}>Floating</Button>
      </Example>
      <Modal open={opened === 'page'} onClose={onClose} title="Search" animationType="slide">
        <Modal.ScrollView>
          <Flex gap="$4">
            <Dropdown title="Sort by" actions={orders} value="departure" />
            <Lines />
          </Flex>
        </Modal.ScrollView>
      </Modal>
      <FloatingModal open={opened === 'panel'} onClose={onClose} title="Weather reports">
        <FloatingModal.ScrollView>
          <Flex p="$4" gap="$3">
            {reports.map(report => (
              <CodeMessageBox key={report} boxStyleType="fill">
                {report}
              </CodeMessageBox>
            ))}
          </Flex>
        </FloatingModal.ScrollView>
      </FloatingModal>
    </Section>
  )
}
