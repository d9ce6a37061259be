/*
 * Draws the choices of one filter as chips of which several can be on.
 */
import {observer} from 'mobx-react-lite'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChoiceChips} from './ChoiceChips'
import type {FieldProps} from './FieldProps'
import {codesOf, toggled} from './tickedCodes'

export const MultiChipsFilter = observer(function MultiChipsFilter({row: {id, title}, viewModel}: FieldProps) {
  const {t} = useLocale()
  // With 2 and 3 stored, pressing 3 writes the list 2, and pressing 4 writes 2, 3, 4, as texts.
  const codes = codesOf(viewModel.getDefaultValue(id[0]))
  return (
    <ChoiceChips
      id={id[0]}
      name={t(title)}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={codes}
      onPress={code => viewModel.updateValue(toggled(codes, code), id[0])}
    />
  )
})
