import {observer} from 'mobx-react-lite'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChoiceChips} from './ChoiceChips'
import type {FieldProps} from './FieldProps'

/** How far around a point to look. It is a kilometre unless somebody says otherwise. */
export const DistanceSelectionField = observer(function DistanceSelectionField({row: {id, title}, viewModel}: FieldProps) {
  const {t} = useLocale()
  const distance = Number(viewModel.getDefaultValue(id[0]) ?? 1).toFixed(1)
  return (
    <ChoiceChips
      isSingle
      groupId="horizontal-list-item"
      id={id[0]}
      name={t(title)}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={[distance]}
      onPress={code => viewModel.updateValue(code, id[0])}
    />
  )
})
