/*
 * Draws one row of the suggestion list: an icon, the text with an optional description below it,
 * and an optional arrow and type badge at the end. It keeps no state; the list decides which row
 * is marked, what a press does and which key-handling props the row carries.
 */
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {FoundText} from '@/core/text/FoundText'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {ArrowRightOutline} from '@/design-system/icons/ArrowRightOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Suggestion as SuggestionRow} from '../SearchOptionsViewModel'
import type {RowKeys} from './rowKeys.types'

interface SuggestionProps {
  /**
   * Just the four fields that are drawn, so the row for the typed text can pass a plain object
   * that isn't a full suggestion.
   */
  suggestion: Pick<SuggestionRow, 'displayText' | 'displayDescription' | 'displayType' | 'icon'>
  /** The part to stand out. */
  searchText?: string
  /** The submit key takes this one. */
  isMarked: boolean
  /** Leads on at once, as the row that searches the text itself. */
  withArrow?: boolean
  onPress: () => void
  /**
   * Spread after the style and onPress, so a prop of the same name in here would replace them.
   */
  rowProps: ReturnType<RowKeys['rowProps']>
  /**
   * Goes on the pressable row and on its main text alike.
   */
  id?: string
}

export function Suggestion({suggestion, searchText, isMarked, withArrow, onPress, rowProps, id}: SuggestionProps) {
  const {spacing} = useVandra()
  const {icon, displayText, displayDescription, displayType} = suggestion
  return (
    <Surface.Pressable
      backgroundColor={isMarked ? 'fill/neutral/primary' : 'fill/neutral/secondary'}
      foregroundColor={DefaultSurfaceForeground}
      style={[styles.row, {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}]}
      onPress={onPress}
      {...rowProps}
      {...injectViewId(id)}
    >
      <Icon icon={icon} color="icon/active/secondary" />
      <View style={styles.texts}>
        <FoundText text={displayText} typed={searchText} typography="body/s" {...injectViewId(id)} />
        {displayDescription ? (
          <FoundText text={displayDescription} typed={searchText} typography="body/xs" color="text/active/secondary" />
        ) : null}
      </View>
      {withArrow ? <Icon icon={ArrowRightOutline} color="icon/active/secondary" /> : null}
      {displayType ? (
        <BadgeSmall type="secondary">
          <BadgeSmall.Text>{displayType}</BadgeSmall.Text>
        </BadgeSmall>
      ) : null}
    </Surface.Pressable>
  )
}

/**
 * The texts take up the width that is left, which pushes the arrow and the badge to the end of the
 * row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  texts: {flex: 1},
})
