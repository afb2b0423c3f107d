import { t } from '@/i18n/i18n'
import { ChipsFilter } from './ChipsFilter'

const codes = ['1200', '7000', '7500', '7600', '7700']

interface SquawkFilterProps {
  squawks: string[]
  onChange(squawks: string[]): void
}

export const SquawkFilter = ({ squawks, onChange }: SquawkFilterProps) => (
  <ChipsFilter
    title={t('squawk')}
    options={Object.fromEntries(codes.map(code => [code, code]))}
    defaultValues={[]}
    values={squawks}
    onChange={onChange}
  />
)
