import {observer} from 'mobx-react-lite'
import {ChoiceChips} from './ChoiceChips'
import {codesOf, toggled} from './codes'
import type {FieldProps} from './FieldProps'

export const MultiChipsFilter = observer(function MultiChipsFilter({row: {id}, viewModel}: FieldProps) {
  const codes = codesOf(viewModel.getDefaultValue(id[0]))
  return (
    <ChoiceChips
      id={id[0]}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={codes}
      onPress={code => viewModel.updateValue(toggled(codes, code), id[0])}
    />
  )
})
