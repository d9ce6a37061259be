import {observer} from 'mobx-react-lite'
import {getFilterFieldId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {Switch} from '@/design-system/selection/switch/Switch'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {FieldProps} from './FieldProps'

export const SwitchFilter = observer(function SwitchFilter({row: {id, title}, viewModel}: FieldProps) {
  const {t} = useLocale()
  const isOn = Boolean(viewModel.getDefaultValue(id[0]))
  return (
    <Switch
      checked={isOn}
      style={{paddingHorizontal: 0}}
      onCheckedChange={() => viewModel.updateValue(!isOn, id[0])}
      {...injectViewId(getFilterFieldId(id[0]))}
    >
      <Switch.Label typography="label/m">{t(title)}</Switch.Label>
    </Switch>
  )
})
