import { t } from '@/i18n/i18n'
import { TextField, type TextFieldProps } from '@/ui/inputs/TextField'

/** The field over a list of names and codes. */
export const SearchField = (props: TextFieldProps) => (
  <TextField
    placeholder={t('search')}
    returnKeyType="search"
    autoCapitalize="characters"
    autoCorrect={false}
    spellCheck={false}
    allowFontScaling={false}
    {...props}
  />
)
