/*
 * Draws each choice of a filter as a switch, and writes the whole list of chosen codes when one is
 * flipped. The switches of a render share the list read at its start, so flipping one keeps the
 * others. A choice of type card gets a card around the same switch, and only there do its icon and
 * subtext show.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {BadgeDot} from '@/design-system/badge/BadgeDot'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {Switch} from '@/design-system/selection/switch/Switch'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {FilterChoice} from '@zv/criteria/config/filterReference'
import {NewBadge} from '@zv/kit/display/badges/NewBadge'
import type {FieldProps} from './FieldProps'
import {codesOf, toggled} from './tickedCodes'

/** Choices with a switch each. One that takes more words stands on a card. */
export const MultiSwitchFilter = observer(function MultiSwitchFilter({row: {id, viewAttributes}, viewModel}: FieldProps) {
  const {spacing} = useVandra()
  // Unset gives an empty list, so all switches are off. With tour and plan stored, flipping plan
  // writes tour alone, and flipping video writes tour, plan, video.
  const codes = codesOf(viewModel.getDefaultValue(id[0]))
  return viewModel.getValueSet({id: id[0]}).map(choice => {
    const {code, type, subtext, iconProps} = choice
    // A plain choice ignores its icon and subtext even where it has them, and has no padding at
    // its sides.
    const isCard = type === 'card'
    const line = (
      <Switch
        key={code}
        checked={codes.includes(code)}
        style={{paddingHorizontal: isCard ? spacing('x3') : 0}}
        onCheckedChange={() => viewModel.updateValue(toggled(codes, code), id[0])}
        {...injectViewId(`switch-${code}`)}
      >
        <View style={[styles.row, {gap: spacing('x3')}]}>
          {isCard && iconProps ? <Icon color="icon/active/primary" {...iconProps} /> : null}
          <View style={styles.words}>
            <Name choice={choice} isFilterNew={viewAttributes.isShowNewLabel} />
            {isCard && subtext ? <Switch.SecondaryText>{subtext}</Switch.SecondaryText> : null}
          </View>
        </View>
      </Switch>
    )
    // React looks for the key on the outermost element of each item. That is the card here and the
    // switch otherwise, so both carry the code.
    return isCard ? (
      <Card key={code} style={{marginBottom: spacing('x2')}}>
        {line}
      </Card>
    ) : (
      line
    )
  })
})

/**
 * Both marks can show together. The dot belongs to a single choice, while the badge speaks for the
 * filter and so repeats on each of its choices. A dot has no words, so the label gives screen
 * readers some.
 */
function Name({choice: {description, isNew}, isFilterNew}: {choice: FilterChoice; isFilterNew?: boolean}) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  return (
    <View style={[styles.row, {gap: spacing('x2')}]}>
      <Switch.Label style={styles.name}>{description}</Switch.Label>
      {isNew ? <BadgeDot role="img" aria-label={t('new')} /> : null}
      {isFilterNew ? <NewBadge /> : null}
    </View>
  )
}

/**
 * The name may shrink, so a long one leaves room for the marks beside it.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, words: {flex: 1}, name: {flexShrink: 1}})
