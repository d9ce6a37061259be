/*
 * Offers the choices of one filter as radio buttons, and tells its caller of each choice through
 * onChoose.
 */
import {observer} from 'mobx-react-lite'
import {getFilterFieldOptionsId} from '@/core/automation/filterIds'
import {useLocale} from '@zv/base/hooks/useLocale'
import {RadioGroupV2} from '@zv/kit/controls/choice/RadioGroupV2'
import type {FieldProps} from './FieldProps'
import {codesOf} from './tickedCodes'

/**
 * Stands for no value inside the radio group only. It is turned into undefined before it gets to
 * the search.
 */
const DEFAULT_OPTION = 'default'

/** One of several. Where the configuration names none for the start, it may be any. */
export const RadioFilter = observer(function RadioFilter({row: {id, defaultSelectedCode}, viewModel, onChoose}: FieldProps) {
  const {t} = useLocale()
  // An empty list leaves the code to the default: the configured one or, without that, the extra
  // option in front.
  const [code = defaultSelectedCode || DEFAULT_OPTION] = codesOf(viewModel.getDefaultValue(id[0]))
  const choices = viewModel.getValueSet({id: id[0]})
  const options = defaultSelectedCode ? choices : [{code: DEFAULT_OPTION, description: t('filter_any')}, ...choices]
  return (
    <RadioGroupV2
      id={getFilterFieldOptionsId(id[0], options.length)}
      options={options}
      selectedOption={{code}}
      buttonStyle={{paddingHorizontal: 0}}
      onChange={chosen => {
        // The search is written first, and onChoose is called after it.
        viewModel.updateValue(chosen === DEFAULT_OPTION ? undefined : chosen, id[0])
        onChoose?.()
      }}
    />
  )
})
