/*
 * Draws the distances of one filter as chips of which one is on, and writes the pressed code into
 * the search.
 */
import {observer} from 'mobx-react-lite'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChoiceChips} from './ChoiceChips'
import type {FieldProps} from './FieldProps'
import {distanceOf} from './tickedCodes'

/**
 * A stored 2 becomes the code 2.0 and an unset value 1.0, so choices need one decimal to match.
 */
export const DistanceSelectionField = observer(function DistanceSelectionField({row: {id, title}, viewModel}: FieldProps) {
  const {t} = useLocale()
  return (
    <ChoiceChips
      isSingle
      groupId="horizontal-list-item"
      id={id[0]}
      name={t(title)}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={[distanceOf(viewModel.getDefaultValue(id[0]))]}
      onPress={code => viewModel.updateValue(code, id[0])}
    />
  )
})
