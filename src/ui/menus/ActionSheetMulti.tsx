/*
 * Turns a list of actions into a sheet with a header and one row for each entry. The header gets
 * its texts through `HeadContext`, and rows and header both close the sheet through
 * `useLeaveSheet`, which `ActionSheetFrame` provides. The number of entries decides whether the
 * sheet fits its content or scrolls.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import { createContext, useContext } from 'react'
import { t } from '@/i18n/i18n'
import { IconButton } from '@/ui/buttons/IconButton'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { B2, T2 } from '@/ui/text/Type'
import { ActionSheetButton } from './ActionSheetButton'
import { ActionSheetContent } from './ActionSheetContent'
import { ActionSheetFrame, type ActionSheetFrameProps, useLeaveSheet } from './ActionSheetFrame'
import type { Closed, MultiSheetOptions } from './actionSheetOptions'
import type { MenuAction } from './menuAction'

/**
 * `onAction` is taken out of the options and comes back from the frame's props, since the frame is
 * what calls it.
 */
interface ActionSheetMultiProps
  extends Omit<MultiSheetOptions, 'onAction'>,
    ActionSheetFrameProps<MenuAction | Closed> {
  isOpen: boolean
}

// More rows than these scroll in a sheet of half the screen's height.
const mostFittedRows = 8

type Head = Pick<MultiSheetOptions, 'title' | 'description' | 'icon'>

// The sheet takes its handle as a component: a new one would be built anew at every draw.
const HeadContext = createContext<Head>({})

/** Offers a list of actions. */
export function ActionSheetMulti({
  isOpen,
  title,
  description,
  icon,
  actions,
  ...frameProps
}: ActionSheetMultiProps) {
  if (!isOpen) return null
  // Dividers count as well: 8 entries give a sheet as high as its content, 9 one that scrolls. A
  // long sheet also stops following drags on its content, which leaves them to the scroll view.
  const isLong = actions.length > mostFittedRows
  const content = (
    <ActionSheetContent>
      <Flex ph="$4" gap="$2">
        {actions.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: dividers all have the same name.
          <Row key={`${entry.action}${index}`} entry={entry} />
        ))}
      </Flex>
    </ActionSheetContent>
  )
  // `frameProps` comes last, so a setting from the caller, such as `snapPoints`, wins over those
  // chosen here.
  return (
    <HeadContext value={{ title, description, icon }}>
      <ActionSheetFrame
        label={title}
        handleComponent={Header}
        snapPoints={isLong ? ['50%'] : undefined}
        enableDynamicSizing={!isLong}
        enableContentPanningGesture={!isLong}
        {...frameProps}
      >
        {isLong ? <BottomSheetScrollView>{content}</BottomSheetScrollView> : content}
      </ActionSheetFrame>
    </HeadContext>
  )
}

function Row({ entry }: { entry: MenuAction }) {
  // Stands before the return for dividers, because hooks must run in the same order at every draw.
  const leave = useLeaveSheet()
  // The row shows `action` when there is no label, but `onPress` below gets the label as it was
  // given, which may be undefined.
  const { action, label = action, icon, disabled, onPress } = entry
  if (action === 'divider') return <Divider />
  return (
    <ActionSheetButton
      icon={icon}
      disabled={disabled}
      onPress={() => leave(entry, () => onPress?.({ action, label: entry.label }))}
    >
      {label}
    </ActionSheetButton>
  )
}

function Header() {
  const { title, description, icon } = useContext(HeadContext)
  // Gives the same result as a sheet that is closed without any choice, so callers need not tell
  // the two apart.
  const leave = useLeaveSheet()
  return (
    <Flex pt="$2" gap="$2">
      <Flex row align="center" justify="space-between" gap="$2" pl="$6" pr="$4" style={{ height: 40 }}>
        <Flex row align="center" gap="$2" shrink={1}>
          {icon}
          <T2 role="heading" numberOfLines={1} style={{ flexShrink: 1 }}>
            {title}
          </T2>
        </Flex>
        <IconButton accessibilityLabel={t('close')} onPress={() => leave({ action: 'close' })} />
      </Flex>
      <Flex pl="$6" pr="$4" gap="$2">
        {description && <B2 weak>{description}</B2>}
      </Flex>
    </Flex>
  )
}
