/*
 * Draws a text field with title, hint, error message and the buttons inside it, around the
 * platform's `TextInput`. The text is the owner's `value` or, without one, state kept here; typing
 * and clearing both go through `change`. Input and inner button share one focus: `enter` and
 * `leave` filter the events that pass between them, so the owner hears `onFocus` and `onBlur` once
 * per visit. Flags derived from the props and that focus pick colours, icons and buttons, and a
 * surrounding `Form` supplies what the Enter key does.
 */
import { type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react'
import { type BlurEvent, type TextInputProps, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { TextInput } from '@/platform/text'
import { InlineButton } from '@/ui/buttons/InlineButton'
import { useClosePage } from '@/ui/frames/ownPage'
import { ArrowLeft, Success, VisibilityOff, VisibilityOn } from '@/ui/icons/icons'
import { Loader } from '@/ui/images/Loader'
import { B2, B4 } from '@/ui/text/Type'
import { useSubmit } from './Form'

type SystemProps = Omit<TextInputProps, 'onFocus' | 'onBlur' | 'style' | 'numberOfLines'>

interface TextFieldBasics extends SystemProps {
  title?: string
  /**
   * Without a title the hint serves as the input's label; with one it is read as an addition to
   * the title.
   */
  hint?: string
  /** The text to start with when the owner holds no `value`. */
  initialValue?: string
  /** Tells the browser or phone too which password it may fill in. */
  textType?: 'password' | 'new-password'
  disabled?: boolean
  loading?: boolean
  /** Makes the field stand out while it holds a text. */
  highlight?: boolean
  isValid?: boolean
  hasError?: boolean
  errorMessage?: string
  clearButton?: boolean
  onClearPress?(): void
  backButton?: boolean
  /** Takes the place of leaving the page. */
  onBackPress?(): void
  onFocus?(): void
  onBlur?(): void
  ref?: Ref<TextInput>
}

/** A field is named by its title, else by its hint. */
export type TextFieldProps = TextFieldBasics &
  ({ title: string } | { hint: string } | { accessibilityLabel: string })

/**
 * `inputProps` come after the defaults for placeholder, label and submitting, so a caller can
 * replace those, but before `value`, `onChangeText`, `onFocus` and `onBlur`, which the field needs
 * for itself.
 */
export function TextField({
  title,
  hint,
  value,
  initialValue,
  textType,
  multiline = false,
  disabled = false,
  editable = true,
  readOnly = !editable,
  loading = false,
  highlight = false,
  isValid = false,
  hasError = false,
  errorMessage,
  clearButton = !multiline,
  onClearPress,
  backButton = false,
  onBackPress,
  onChangeText,
  onFocus,
  onBlur,
  ref,
  ...inputProps
}: TextFieldProps) {
  const id = useId()
  const closePage = useClosePage()
  const submit = useSubmit()
  const { colors } = useUnistyles().theme
  // Updated by `change` even when the owner holds `value`, but ignored then. An empty `value`
  // still counts as held, since `??` passes over only null and undefined.
  const [ownText, setText] = useState(initialValue ?? '')
  const text = value ?? ownText
  const [hasFocus, setFocus] = useState(false)
  const [isTextShown, setTextShown] = useState(false)
  const input = useRef<TextInput>(null)
  const button = useRef<View>(null)
  useImperativeHandle(ref, () => input.current!, [])

  // Being disabled only makes the input read-only, which would leave the focus in it, so the focus
  // is taken away here.
  useEffect(() => {
    if (disabled) input.current?.blur()
  }, [disabled])

  function change(next: string) {
    setText(next)
    onChangeText?.(next)
  }

  // The focus goes back first, while the button that may hold it exists: emptying the text removes
  // that button. `onClearPress` runs last, after `onChangeText` has reported the empty text.
  function clear() {
    returnFocus()
    change('')
    onClearPress?.()
  }

  function toggleText() {
    returnFocus()
    setTextShown(!isTextShown)
  }

  // In a browser the Tab key leads on to the field's own button, which shows only while the field has the
  // focus: the two count as one, and a press hands the focus back.
  const returnFocus = () => hasFocus && input.current?.focus()

  function enter() {
    if (hasFocus) return
    setFocus(true)
    onFocus?.()
  }

  function leave(event: BlurEvent) {
    const { relatedTarget } = event as { relatedTarget?: unknown }
    // Checks `relatedTarget` itself first: it is null when the focus goes nowhere in the page, and
    // `button.current` is null while no button shows, so a bare comparison would mistake leaving
    // for staying. Events without the property count as leaving.
    if (relatedTarget && (relatedTarget === button.current || relatedTarget === input.current)) return
    setFocus(false)
    onBlur?.()
  }

  // A press beside the input does not take the focus from it.
  const keepFocus = {
    onMouseDown(event: { target: unknown; preventDefault(): void }) {
      // Preventing the default of a mouse press keeps the browser from moving the focus. Presses
      // on the input are let through, as they place the cursor and select text.
      if (event.target !== input.current) event.preventDefault()
    },
  }

  const isPassword = textType !== undefined
  const isFocused = hasFocus && !disabled
  const isHighlighted = highlight && !disabled && text !== ''
  // The sign of success waits until the user has left the field, and gives way to loading and
  // errors.
  const isAccepted = isValid && !disabled && !loading && !isFocused && !hasError
  const isRefused = hasError && !disabled
  // A highlighted field offers its button without the focus too: one holding "LX38" can be cleared
  // at once, and `returnFocus` then leaves the focus where it is.
  const offersButton = !loading && (isFocused || isHighlighted)

  // What screen readers add to the name of the field.
  const notes = [
    { id: `${id}hint`, text: title && hint },
    { id: `${id}error`, text: isRefused && errorMessage },
  ].filter(note => note.text)

  return (
    <View
      {...keepFocus}
      onStartShouldSetResponder={() => !disabled}
      onResponderRelease={() => input.current?.focus()}
      style={styles.field}
    >
      {!!title && (
        <B2 bold color={disabled ? 'stroke.strong' : 'text.strong'}>
          {title}
        </B2>
      )}
      {!!hint && (
        <B4 weak id={`${id}hint`}>
          {hint}
        </B4>
      )}
      <View
        style={[
          styles.row(multiline, backButton),
          isHighlighted && styles.highlighted,
          isFocused && styles.focused,
          isAccepted && styles.valid,
          loading && styles.loading,
          isRefused && styles.error,
          disabled && styles.disabled,
        ]}
      >
        {backButton && (
          <InlineButton
            transparent
            icon={ArrowLeft}
            accessibilityLabel={t('back')}
            onPress={() => (onBackPress ?? closePage)()}
          />
        )}
        <TextInput
          accessibilityLabel={title ?? hint}
          accessibilityHint={notes.map(note => note.text).join('. ') || undefined}
          placeholder={isPassword ? '********' : undefined}
          placeholderTextColor={colors.stroke.strong}
          {...(isPassword && {
            autoComplete: textType === 'password' ? 'current-password' : textType,
            secureTextEntry: !isTextShown,
          })}
          {...(submit && !multiline && { onSubmitEditing: submit })}
          {...inputProps}
          {...{
            // Unknown to the types of phones.
            'aria-invalid': isRefused,
            'aria-describedby': notes.map(note => note.id).join(' ') || undefined,
          }}
          aria-disabled={disabled}
          ref={input}
          value={text}
          readOnly={disabled || readOnly}
          multiline={multiline}
          numberOfLines={multiline ? 6 : undefined}
          onChangeText={change}
          onFocus={enter}
          onBlur={leave}
          style={styles.input(disabled, multiline)}
        />
        {offersButton && isPassword && (
          <InlineButton
            ref={button}
            transparent
            icon={isTextShown ? VisibilityOff : VisibilityOn}
            accessibilityLabel={t(isTextShown ? 'hidePassword' : 'showPassword')}
            onPress={toggleText}
            onBlur={leave}
          />
        )}
        {offersButton && !isPassword && clearButton && text !== '' && (
          <InlineButton
            ref={button}
            iconStyle={{ width: 16, height: 16 }}
            accessibilityLabel={t('clear')}
            onPress={clear}
            onBlur={leave}
          />
        )}
        {isAccepted && <Success width={16} height={16} color={colors.status.green.$100} />}
        {loading && <Loader />}
      </View>
      {isRefused && !!errorMessage && (
        <B4 color="status.red" role="alert" id={`${id}error`}>
          {errorMessage}
        </B4>
      )}
    </View>
  )
}

/**
 * The row applies its states in the order highlighted, focused, valid, loading, error, disabled,
 * and the later one wins. The narrow right padding puts an inner button near the edge; `valid` and
 * `loading` restore the wide one for their icons.
 */
const styles = StyleSheet.create(({ colors, radius, spacing, typography }) => ({
  field: { gap: spacing.$1 },
  row: (multiline: boolean, backButton: boolean) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: multiline ? 120 : 48,
    paddingLeft: backButton ? 0 : spacing.$4,
    paddingRight: spacing.$4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.inputField,
    backgroundColor: colors.fill,
  }),
  highlighted: {
    borderColor: colors.primary.$60,
    backgroundColor: colors.status.green.$5,
    paddingRight: spacing.$1,
  },
  focused: { borderColor: colors.primary.$100, paddingRight: spacing.$1 },
  valid: {
    borderColor: colors.status.green.$80,
    backgroundColor: colors.status.green.$5,
    paddingRight: spacing.$4,
  },
  loading: { paddingRight: spacing.$4 },
  error: { borderColor: colors.status.red.$80, backgroundColor: colors.status.red.$5 },
  disabled: { backgroundColor: colors.stroke.weak },
  // A `minWidth` of 0 lets the input shrink below the width a browser gives it by default, so the
  // buttons keep their place in the row.
  input: (disabled: boolean, multiline: boolean) => ({
    ...typography.text.b1,
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    padding: 0,
    color: disabled ? colors.stroke.strong : colors.text.strong,
    ...(multiline && { alignSelf: 'stretch', textAlignVertical: 'top', marginVertical: spacing.$3 }),
    // The row's border shows the focus.
    _web: { '_focus-visible': { outlineWidth: 0, boxShadow: 'none' } },
  }),
}))
