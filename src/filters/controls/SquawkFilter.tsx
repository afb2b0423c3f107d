/*
 * Offers five fixed squawk codes as chips, each labelled with the code itself and none chosen by
 * default.
 */
import { t } from '@/i18n/i18n'
import { ChipsFilter } from './ChipsFilter'
import type { CodesFilterProps } from './SearchFilter'

/**
 * As object keys these are listed in ascending numeric order, whatever their order here.
 */
const codes = ['1200', '7000', '7500', '7600', '7700']

export const SquawkFilter = (props: CodesFilterProps) => (
  <ChipsFilter
    {...props}
    title={t('squawk')}
    options={Object.fromEntries(codes.map(code => [code, code]))}
    defaultValues={[]}
  />
)
