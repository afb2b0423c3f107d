/*
 * Builds a radio group in which the options find each other through a shared Map. Each `Option`
 * stores its view there under its value in a layout effect and removes it on unmount; the group
 * hands the Map, the current value and `onChange` down by context. Arrow keys use the Map's
 * insertion order to find the neighbour, focus it and choose it. The group holds no choice of its
 * own, only whether the owner's value matches an option, which decides where the Tab key stops.
 */
import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { KeyPress } from '@/ui/buttons/pressWithKey'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { RadioMark } from './RadioMark'

interface Group {
  value?: unknown
  disabled?: boolean
  onChange: (value: any) => void
}

interface Shared extends Group {
  /** The views of the options by their values, in their order. */
  options: RefObject<Map<unknown, View>>
  hasChoice: boolean
}

const RadioButtonsContext = createContext<Shared>({
  options: { current: new Map() },
  hasChoice: false,
  onChange: () => {},
})

interface RadioButtonsProps<Value> {
  /** What is chosen, for screen readers: "Altitude". */
  accessibilityLabel: string
  value?: Value
  onChange: (value: Value) => void
  disabled?: boolean
  children?: ReactNode
}

/** A choice of one among its options. */
export function RadioButtons<Value>({ children, accessibilityLabel, ...group }: RadioButtonsProps<Value>) {
  const options = useRef(new Map<unknown, View>())
  const [hasChoice, setHasChoice] = useState(true)
  // Runs after every render, without dependencies, because options may come and go. Children's
  // layout effects run before their parent's, so the Map is already filled. With no match,
  // `hasChoice` is false and every option becomes a Tab stop; otherwise none could be reached.
  useLayoutEffect(() => setHasChoice(options.current.has(group.value)))
  return (
    <RadioButtonsContext value={{ ...group, options, hasChoice }}>
      <Flex gap="$2" role="radiogroup" accessibilityLabel={accessibilityLabel}>
        {children}
      </Flex>
    </RadioButtonsContext>
  )
}

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 }

function Option({ value, children, testID }: { value: unknown; children?: ReactNode; testID?: string }) {
  const { options, hasChoice, disabled = false, onChange, ...group } = useContext(RadioButtonsContext)
  const view = useRef<View>(null)
  const checked = group.value === value
  const press = () => onChange(value)

  useLayoutEffect(() => {
    const all = options.current
    all.set(value, view.current!)
    return () => {
      all.delete(value)
    }
  }, [value, options])

  // The Tab key stops at the group once, and arrow keys choose within it.
  function choose(event: KeyPress) {
    const step = steps[event.key]
    // Other keys, Tab among them, leave before `preventDefault` and keep their usual effect.
    if (!step && event.key !== ' ') return
    event.preventDefault()
    if (!step) return press()
    const values = [...options.current.keys()]
    // Wraps at both ends. With km, mi, NM: down from NM gives 3 % 3 = 0, which is km; up from km
    // gives -1 % 3 = -1, and `at(-1)` is NM.
    const next = values.at((values.indexOf(value) + step) % values.length)
    options.current.get(next)?.focus()
    onChange(next)
  }

  return (
    <Pressable
      {...(!disabled && { onKeyDown: choose })}
      ref={view}
      accessibilityRole="radio"
      aria-checked={checked}
      tabIndex={checked || !hasChoice ? 0 : -1}
      disabled={disabled}
      onPress={press}
      style={styles.option}
      testID={testID}
    >
      {({ pressed }) => (
        <Flex row align="center" gap="$2">
          <Flex center style={styles.place}>
            <View style={[styles.halo, pressed && styles.pressed]}>
              <RadioMark checked={checked} disabled={disabled} />
            </View>
          </Flex>
          <B1 style={{ flexShrink: 1 }}>{children}</B1>
        </Flex>
      )}
    </Pressable>
  )
}

RadioButtons.Option = Option

const styles = StyleSheet.create(({ colors, radius }) => ({
  option: { borderRadius: radius.listItem },
  place: { width: 48, height: 48 },
  halo: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: colors.primary.$20 },
}))
