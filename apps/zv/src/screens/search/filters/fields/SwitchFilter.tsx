/*
 * Draws a yes-or-no filter as one switch beside its title. It keeps no state of its own: it shows
 * what the search holds, and a press writes the opposite.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {getFilterFieldId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {Switch} from '@/design-system/selection/switch/Switch'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {NewBadge} from '@zv/kit/display/badges/NewBadge'
import type {FieldProps} from './FieldProps'

export const SwitchFilter = observer(function SwitchFilter({row: {id, title, viewAttributes}, viewModel}: FieldProps) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // Unset counts as off, so the first press writes true. Switching off again writes false rather
  // than undefined.
  const isOn = Boolean(viewModel.getDefaultValue(id[0]))
  return (
    <Switch
      checked={isOn}
      style={{paddingHorizontal: 0}}
      onCheckedChange={() => viewModel.updateValue(!isOn, id[0])}
      {...injectViewId(getFilterFieldId(id[0]))}
    >
      <View style={[styles.title, {gap: spacing('x2')}]}>
        <Switch.Label typography="label/m" style={styles.words}>
          {t(title)}
        </Switch.Label>
        {viewAttributes.isShowNewLabel ? <NewBadge /> : null}
      </View>
    </Switch>
  )
})

/**
 * The title may shrink, so a long one leaves room for the badge.
 */
const styles = StyleSheet.create({title: {flexDirection: 'row', alignItems: 'center'}, words: {flexShrink: 1}})
