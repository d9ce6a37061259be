/*
 * Draws a filter with a lower and an upper end, each read and written under an id of its own.
 */
import {observer} from 'mobx-react-lite'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {FilterId} from '@zv/criteria/filterFields'
import {MultiInputWithModal} from '@zv/kit/controls/range/MultiInputWithModal'
import type {FieldProps} from './FieldProps'

export const RangeFilter = observer(function RangeFilter({row, viewModel, isBelowPill}: FieldProps) {
  const {t} = useLocale()
  const {id, title, prefix, suffix} = row
  // Builds one end from its id. The ends are taken by place, so the row names the minimum first.
  // Below a pill fieldId is set as well, as automation ids differ there.
  const side = (limit: FilterId) => ({
    id: limit,
    fieldId: isBelowPill ? limit : undefined,
    value: viewModel.getDefaultValue(limit) as number | undefined,
    options: viewModel.getValueSet({id: limit}),
    onChange: (value?: string) => viewModel.updateValue(value, limit),
  })
  return (
    <MultiInputWithModal
      title={t(title)}
      prefix={prefix && t(prefix)}
      suffix={suffix && t(suffix)}
      minimum={side(id[0])}
      maximum={side(id[1])}
      isPlain={id[0] === 'mintop'}
    />
  )
})
