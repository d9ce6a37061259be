/*
 * Draws a filter of free text as a search field. Each change is written into the search at once,
 * and the cross writes undefined.
 */
import {observer} from 'mobx-react-lite'
import {getFilterFieldId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {SearchField} from '@/design-system/text-field/SearchField'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {FieldProps} from './FieldProps'

export const TextFilter = observer(function TextFilter({row: {id, title, subtitle}, viewModel}: FieldProps) {
  const {t} = useLocale()
  // The input needs a string, so an unset value becomes an empty one with length 0.
  const text = String(viewModel.getDefaultValue(id[0]) ?? '')
  // While the room condition of the model matches, its hint goes before the subtitle of the row.
  return (
    <SearchField currentLength={text.length}>
      <SearchField.InputLayout>
        <SearchField.InputLayout.Input
          value={text}
          aria-label={t(title)}
          placeholder={viewModel.isConditionMatch('room', false) ? t('filter_keyword_room_hint') : subtitle && t(subtitle)}
          returnKeyType="done"
          onChangeText={typed => viewModel.updateValue(typed, id[0])}
          {...injectViewId(getFilterFieldId(id[0]))}
        />
        <SearchField.InputLayout.ClearButton onPress={() => viewModel.updateValue(undefined, id[0])} {...injectViewId('crossIcon')} />
      </SearchField.InputLayout>
    </SearchField>
  )
})
