/*
 * Draws the choices of one filter as chips and writes the pressed code into the search.
 */
import {observer} from 'mobx-react-lite'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChoiceChips} from './ChoiceChips'
import type {FieldProps} from './FieldProps'
import {codesOf} from './tickedCodes'

/** A press on the chosen one takes it back. */
export const SingleChipFilter = observer(function SingleChipFilter({row: {id, title}, viewModel}: FieldProps) {
  const {t} = useLocale()
  // Codes are compared as texts. With 2 stored, pressing 2 writes undefined, and pressing 3 writes
  // 3 in its place.
  const codes = codesOf(viewModel.getDefaultValue(id[0]))
  return (
    <ChoiceChips
      isSingle
      id={id[0]}
      name={t(title)}
      choices={viewModel.getValueSet({id: id[0]})}
      codes={codes}
      onPress={code => viewModel.updateValue(codes.includes(code) ? undefined : code, id[0])}
    />
  )
})
