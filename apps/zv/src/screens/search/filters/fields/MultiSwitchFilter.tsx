import {observer} from 'mobx-react-lite'
import {injectViewId} from '@/core/automation/injectViewId'
import {Switch} from '@/design-system/selection/switch/Switch'
import type {FieldProps} from './FieldProps'
import {codesOf, toggled} from './tickedCodes'

export const MultiSwitchFilter = observer(function MultiSwitchFilter({row: {id}, viewModel}: FieldProps) {
  const codes = codesOf(viewModel.getDefaultValue(id[0]))
  return viewModel.getValueSet({id: id[0]}).map(({code, description}) => (
    <Switch
      key={code}
      checked={codes.includes(code)}
      style={{paddingHorizontal: 0}}
      onCheckedChange={() => viewModel.updateValue(toggled(codes, code), id[0])}
      {...injectViewId(`switch-${code}`)}
    >
      <Switch.Label>{description}</Switch.Label>
    </Switch>
  ))
})
