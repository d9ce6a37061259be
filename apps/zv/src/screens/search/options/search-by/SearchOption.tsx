/*
 * Draws one way to search as a pressable row with an icon, a text and a sign at the end for its
 * state. The caller owns that state: the row only shows whether it is busy, chosen or has failed,
 * and reports presses.
 */
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {Spinner} from '@/design-system/spinner/Spinner'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import type {SearchByChoice} from './searchByChoices'

interface SearchOptionProps {
  /**
   * Only the icon and the id come from the choice; its text is passed separately.
   */
  option: Pick<SearchByChoice, 'iconV2' | 'id'>
  text: string
  onPress: () => void
  /**
   * Also disables the row, so a second press can't start the same work twice.
   */
  isBusy?: boolean
  /** What the search has now. */
  isChosen?: boolean
  /** Why the last press led nowhere. */
  problem?: string
}

export function SearchOption({option, text, onPress, isBusy = false, isChosen, problem}: SearchOptionProps) {
  // While busy the spinner takes the place of the check mark or arrow, even on a chosen row. When
  // not chosen, aria-current is left out altogether. The problem has the role of an alert so that
  // screen readers announce it when it appears.
  return (
    <Surface.Pressable
      role="button"
      aria-busy={isBusy}
      // For phones; a browser knows no selected buttons.
      accessibilityState={{selected: isChosen}}
      aria-current={isChosen || undefined}
      disabled={isBusy}
      foregroundColor={DefaultSurfaceForeground}
      style={styles.row}
      onPress={onPress}
      {...injectViewId(option.id)}
    >
      <Icon icon={option.iconV2} />
      <View style={styles.texts}>
        <Text typography="body/s">{text}</Text>
        {problem ? (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {problem}
          </Text>
        ) : null}
      </View>
      {isBusy ? <Spinner size="small" /> : <Icon icon={isChosen ? CheckSmallCheckmarkOutline : ChevronRightSmallOutline} />}
    </Surface.Pressable>
  )
}

/**
 * The texts fill the row, which keeps the sign at its end however short they are.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16},
  texts: {flex: 1},
})
