/*
 * Shows the choices of a row's first filter as rows to tick, and passes the new codes to the view
 * model, which holds them.
 */
import {observer} from 'mobx-react-lite'
import {ChoiceRows} from './ChoiceRows'
import type {FieldProps} from './FieldProps'
import {codesOf} from './tickedCodes'

export const CheckboxFilter = observer(function CheckboxFilter({row: {id}, viewModel}: FieldProps) {
  return (
    <ChoiceRows
      id={id[0]}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={codesOf(viewModel.getDefaultValue(id[0]))}
      onChange={codes => viewModel.updateValue(codes, id[0])}
    />
  )
})
