/*
 * Holds the text of the field and shows either the results or other ways to search below it. A
 * change goes to the local state and to `useQuickSearch`, whose data, query and problem come back
 * to the field and the body. While there is data the back button empties the search, and otherwise
 * it leaves. A parent can steer the field through the ref.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import type { TextInput } from '@/platform/text'
import { SearchField } from '@/search/SearchField'
import { FaultBoundary } from '@/ui/frames/FaultBoundary'
import { Flex } from '@/ui/layout/Flex'
import { withActionSheet } from '@/ui/menus/ActionSheetProvider'
import { isIOS } from '@/ui/screen'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { SearchBody } from './SearchBody'
import { useQuickSearch } from './useQuickSearch'

export interface QuickSearchHandle {
  focusInput(): void
  /** Also puts the keyboard away. */
  blurInput(): void
  isInputFocused(): boolean
  /** Empties the field and drops what was found. */
  reset(): void
}

interface QuickSearchProps {
  /** The user leaves the search. */
  onBackPress(): void
  ref?: Ref<QuickSearchHandle>
}

/** One field for everything that can be found, in the main sheet of the map. */
export const QuickSearch = withActionSheet(function QuickSearch({ onBackPress, ref }: QuickSearchProps) {
  const input = useRef<TextInput>(null)
  const [text, setText] = useState('')
  const { data, query, problem, isRequesting, search, reset } = useQuickSearch()

  // The field changes at once, while the results may lag behind. That is why the body is given
  // `query`, the text of the answer, and not `text`.
  function type(next: string, pause?: number) {
    setText(next)
    search(next, pause)
  }

  // Both steps are needed: the text alone would leave the old results under an empty field.
  function empty() {
    setText('')
    reset()
  }

  // There is no dependency list, so the handle is rebuilt with each render and holds the current
  // `empty`.
  useImperativeHandle(ref, () => ({
    focusInput: () => input.current?.focus(),
    blurInput() {
      input.current?.blur()
      Keyboard.dismiss()
    },
    // Before the field is mounted the optional call gives undefined, which becomes false.
    isInputFocused: () => !!input.current?.isFocused(),
    reset: empty,
  }))

  return (
    <Flex flex={1} style={styles.panel}>
      <Flex p="$4" pb="$2">
        <SearchField
          ref={input}
          accessibilityLabel={t('search')}
          value={text}
          loading={isRequesting}
          hasError={!!problem}
          errorMessage={problem && t(problem)}
          backButton
          onBackPress={data ? empty : onBackPress}
          onChangeText={next => type(next)}
        />
      </Flex>
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <Flex p="$4" pt="$2" gap="$6">
          <FaultBoundary subject={data}>
            <SearchBody data={data} query={query} onQuickSearch={recent => type(recent, 0)} />
          </FaultBoundary>
        </Flex>
      </BottomSheetScrollView>
    </Flex>
  )
})

/**
 * The panel stops growing at 640: on a screen 800 wide, 80 stay free on either side.
 */
const styles = StyleSheet.create((_, { insets }) => ({
  panel: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingTop: isIOS ? insets.top : 0 },
}))
