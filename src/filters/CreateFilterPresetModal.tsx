/*
 * Saves the current filter of the map as a named preset, from a dialog with a single text field.
 * Submitting the form and pressing the save button both run save, which converts the filter, waits
 * for the store effect and then looks in the store for an error. Name, error text and busy flag
 * are local state; the flag also disables the field and both buttons.
 */
import { useState } from 'react'
import { convertFiltersToPreset } from '@/api/parsers/filterPreset'
import { t } from '@/i18n/i18n'
import { selectMapFilter } from '@/map/mapFiltersSlice'
import { getState } from '@/store/access'
import { perform } from '@/store/effects'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/frames/Modal'
import { Form } from '@/ui/inputs/Form'
import { TextField } from '@/ui/inputs/TextField'
import { Grid } from '@/ui/layout/Grid'
import { saveFilterSet, selectFilterPresets } from './filterPresetsSlice'

interface CreateFilterPresetModalProps {
  open: boolean
  onClose(): void
}

/** Asks for a name under which the filter of the map is kept. */
export function CreateFilterPresetModal({ open, onClose }: CreateFilterPresetModalProps) {
  const [name, setName] = useState('')
  const [problem, setProblem] = useState('')
  const [isBusy, setBusy] = useState(false)

  async function save() {
    // A submit from the keyboard does not pass through the disabled button, so a running save is
    // also checked for here.
    if (isBusy) return
    if (!name) return setProblem(t('formRequired'))
    setProblem('')
    setBusy(true)
    // Read when the user saves, so the dialog needs no subscription to the filter.
    const filters = convertFiltersToPreset(selectMapFilter(getState()))
    await perform(saveFilterSet({ id: null, name, filters }))
    setBusy(false)
    // The outcome lies in the store. It has to be read after the await, since a value taken at
    // render would be from before the request.
    const { error } = selectFilterPresets(getState())
    // A failure keeps the dialog open with the typed name, ready for another try.
    if (error) return setProblem(error)
    setName('')
    onClose()
  }

  return (
    <Modal open={open} onClose={onClose} title={t('savePreset')}>
      <Modal.ScrollView>
        <Form onSubmit={save}>
          <TextField
            hint={t('createFilterPresetHint')}
            placeholder={t('presetName')}
            value={name}
            autoFocus
            returnKeyType="done"
            disabled={isBusy}
            hasError={!!problem}
            errorMessage={problem}
            onChangeText={text => {
              setName(text)
              setProblem('')
            }}
          />
          <Grid.Row>
            <Button size="lg" variant="outlined" disabled={isBusy} onPress={onClose}>
              {t('cancel')}
            </Button>
            <Button size="lg" loading={isBusy} disabled={isBusy} onPress={save}>
              {t('save')}
            </Button>
          </Grid.Row>
        </Form>
      </Modal.ScrollView>
    </Modal>
  )
}
