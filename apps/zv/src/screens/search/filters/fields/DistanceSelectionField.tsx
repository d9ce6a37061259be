import {observer} from 'mobx-react-lite'
import {ChoiceChips} from './ChoiceChips'
import type {FieldProps} from './FieldProps'

/** How far around a point to look. It is a kilometre unless somebody says otherwise. */
export const DistanceSelectionField = observer(function DistanceSelectionField({row: {id}, viewModel}: FieldProps) {
  const distance = Number(viewModel.getDefaultValue(id[0]) ?? 1).toFixed(1)
  return (
    <ChoiceChips
      isSingle
      id={id[0]}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={[distance]}
      onPress={code => viewModel.updateValue(code, id[0])}
    />
  )
})
