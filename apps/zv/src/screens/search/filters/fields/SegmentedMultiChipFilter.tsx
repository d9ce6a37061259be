import {observer} from 'mobx-react-lite'
import {ChoiceRows} from './ChoiceRows'
import type {FieldProps} from './FieldProps'
import {codesOf} from './tickedCodes'

/** Choices in groups: a room, or an entire unit with so many bedrooms. */
export const SegmentedMultiChipFilter = observer(function SegmentedMultiChipFilter({row: {id}, viewModel}: FieldProps) {
  return (
    <ChoiceRows
      isUnfolded
      idOf={place => `checkbox-${place}`}
      id={id[0]}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={codesOf(viewModel.getDefaultValue(id[0]))}
      onChange={codes => viewModel.updateValue(codes, id[0])}
    />
  )
})
