import { useRef, useState } from 'react'

export interface FormFieldSpec {
  defaultValue: string
  /** Gives the text of the error, or nothing when the value will do. */
  validate(value: string, values: Record<string, string>): string | undefined
}

interface FieldState {
  value: string
  /** Errors show from now on. */
  touched: boolean
  error?: string
}

function mapRecord<Name extends string, From, To>(record: Record<Name, From>, change: (entry: From) => To) {
  const entries = Object.entries<From>(record).map(([name, entry]) => [name, change(entry)])
  return Object.fromEntries(entries) as Record<Name, To>
}

/** Keeps the values and errors of a form's fields and runs its submit. */
export function useFormState<Name extends string>({ fields }: { fields: Record<Name, FormFieldSpec> }) {
  type States = Record<Name, FieldState>

  const [states, setStates] = useState<States>(() => {
    const defaults = mapRecord(fields, field => field.defaultValue)
    return mapRecord(fields, ({ defaultValue, validate }) => ({
      value: defaultValue,
      touched: false,
      error: validate(defaultValue, defaults),
    }))
  })
  const [isSubmitting, setSubmitting] = useState(false)
  const submitRuns = useRef(false)

  const valuesOf = (current: States) => mapRecord(current, state => state.value)
  const isValid = Object.values<FieldState>(states).every(state => !state.error)

  function update(name: Name, change: Partial<FieldState>) {
    setStates(current => {
      const state = { ...current[name], ...change }
      // The other fields are as they were, this one too: a rule gets its new value apart.
      const error = fields[name].validate(state.value, valuesOf(current))
      return { ...current, [name]: { ...state, error } }
    })
  }

  function getFieldProps(name: Name) {
    const { value, touched, error } = states[name]
    return {
      value,
      onChangeText: (text: string) => update(name, { value: text }),
      onBlur: () => update(name, { touched: true }),
      isValid: !error && (touched || value !== ''),
      hasError: touched && !!error,
      errorMessage: touched ? error : undefined,
      readOnly: isSubmitting,
    }
  }

  const handleSubmit = (onSubmit: (values: Record<Name, string>) => unknown) => async () => {
    // A second press may come before the button is drawn as disabled.
    if (submitRuns.current) return
    setStates(current => mapRecord(current, state => ({ ...state, touched: true })))
    if (!isValid) return

    submitRuns.current = true
    setSubmitting(true)
    try {
      await onSubmit(valuesOf(states))
    } finally {
      submitRuns.current = false
      setSubmitting(false)
    }
  }

  return {
    getFieldProps,
    getValue: (name: Name) => states[name].value,
    isSubmitting,
    isValid,
    handleSubmit,
  }
}
