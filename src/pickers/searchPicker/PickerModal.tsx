/*
 * Shows a full page with a header, a text field and the list of results for a picker. The search
 * state is not held here: `search` comes from the caller, typing goes to `search.edit`, and its
 * `text`, `list`, `loading` and `error` drive what is drawn. A picked row goes straight to
 * `onPick`, and this page neither clears nor hides itself on a pick. With `sharedParams` set,
 * emptying the field starts a search for everything.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { useEntryField } from '@/pickers/useEntryField'
import { Modal } from '@/platform/modal'
import { Text, TextInput } from '@/platform/text'
import { DrawerPageHeader } from '@/ui/alwaysLight/components/DrawerPageHeader'
import { ErrorBox } from '@/ui/alwaysLight/components/ErrorBox'
import { Loader } from '@/ui/alwaysLight/components/Loader'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { FrameScrollView } from '@/ui/frames/FrameScrollView'
import { CloseBold } from '@/ui/icons/icons'
import { MenuIcon } from '@/ui/menus/MenuIcon'
import { isIphoneNotch } from '@/ui/screen'
import { ClearButton, defaultPressable, type PickerFieldLook } from './PickerField'
import { type PickerSections, SearchModalResultList } from './SearchModalResultList'
import type { PickerSource, usePickerSearch } from './usePickerSearch'

/**
 * The section props are gathered by the rest parameter and passed on to the result list as they
 * are, so a new one in `PickerSections` needs no change here.
 */
interface PickerModalProps<Row>
  extends PickerSections<Row>,
    Pick<PickerFieldLook, 'icon' | 'placeholder'>,
    Pick<PickerSource<Row>, 'sharedParams'> {
  isOpen: boolean
  title?: string
  searchTitle?: string
  /**
   * The whole result of the hook, which the caller has to run with the same row type.
   */
  search: ReturnType<typeof usePickerSearch<Row>>
  renderItem(row: Row): ReactElement
  onPick(row: Row): void
  onHide(): void
}

/** The search page of a picker. */
export function PickerModal<Row>({
  isOpen,
  title,
  searchTitle,
  icon,
  placeholder,
  sharedParams,
  search,
  renderItem,
  onPick,
  onHide,
  ...sections
}: PickerModalProps<Row>) {
  const { field, onShow } = useEntryField()
  const { text, list, loading, error } = search

  // Clears before hiding, and tells `clear` whether shared parameters are in play.
  function close() {
    search.clear(!!sharedParams)
    onHide()
  }

  // Focus goes back to the field, since pressing the button can take it away and the user is
  // likely to type again. `searchAll` has to follow `clear`; the other way round, the clearing
  // would come on top of the search just begun.
  function empty() {
    field.current?.focus()
    search.clear()
    if (sharedParams) search.searchAll()
  }

  // An error takes the place of the list until `clearError` removes it, so old rows never stand
  // under a message. The loader gets its own right padding only while the text is empty, because
  // otherwise the clear button beside it brings the space. The list is told the length of the
  // text, not the text itself.
  return (
    <Modal aria-label={title} animationType="slide" visible={isOpen} onRequestClose={onHide} onShow={onShow}>
      <View style={styles.page}>
        <DrawerPageHeader title={title} backIcon={CloseBold} backHandler={close} />
        <View style={styles.content}>
          <View style={styles.column}>
            <View style={{ gap: 6, padding: 20 }}>
              {!!searchTitle && <Text style={commonStyles.smallText}>{searchTitle}</Text>}
              <View style={[defaultPressable, styles.field]}>
                <MenuIcon icon={icon} color={text ? fixedPalette.black : fixedPalette.gray} />
                <TextInput
                  ref={field}
                  accessibilityLabel={searchTitle ?? title}
                  allowFontScaling={false}
                  autoCapitalize="characters"
                  autoCorrect={false}
                  returnKeyType="search"
                  placeholder={placeholder}
                  placeholderTextColor={fixedPalette.darkGray}
                  value={text}
                  onChangeText={search.edit}
                  style={[commonStyles.textMMBlack, styles.input]}
                />
                {loading && <Loader style={!text && { paddingRight: 12 }} />}
                {!!text && <ClearButton color={fixedPalette.black} onPress={empty} />}
              </View>
            </View>
            {error && <ErrorBox clearError={search.clearError}>{t(error)}</ErrorBox>}
            {!error && (
              <FrameScrollView>
                <SearchModalResultList
                  {...sections}
                  items={list}
                  renderItem={renderItem}
                  itemOnPress={onPick}
                  searchValue={text.length}
                  loading={loading}
                />
              </FrameScrollView>
            )}
          </View>
        </View>
      </View>
    </Modal>
  )
}

/**
 * The second argument is the unistyles runtime, whose insets keep the content clear of the system
 * bars. The theme is ignored because these pages take their colors from `fixedPalette`.
 */
const styles = StyleSheet.create((_, { insets }) => ({
  // The header keeps clear of a notch by itself.
  page: { flex: 1, paddingTop: isIphoneNotch ? 0 : insets.top, backgroundColor: fixedPalette.black },
  content: { flex: 1, paddingBottom: insets.bottom, backgroundColor: fixedPalette.white },
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 480 },
  // The field has the focus from the start, and its border shows it.
  field: { gap: 8, paddingLeft: 12, borderColor: fixedPalette.logoGreen },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    _web: { '_focus-visible': { outlineWidth: 0, boxShadow: 'none' } },
  },
}))
