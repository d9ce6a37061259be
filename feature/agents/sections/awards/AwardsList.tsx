/*
 * Draws awards as a list, each with an icon, a title, a date and perhaps a description. The
 * profile and the page of all awards share it and differ through the two flags. Months arrive
 * counted from 1 and are lowered by one for monthName, so 3 is looked up as 2; a missing year is
 * left out of the date.
 */
import {StyleSheet, View} from 'react-native'
import type {AgentAward} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ExpandableButton} from '../../ui/ExpandableButton'
import {monthName} from '../../ui/months'
import {ZvAwardIcon} from './ZvAwardIcon'

/** "Mar 2021" */
export const getFormattedDateForAwards = (month?: number, year?: number) => [monthName((month ?? 0) - 1), year].filter(Boolean).join(' ')

interface AwardsListProps {
  awards: readonly AgentAward[]
  /**
   * Draws a line between awards. None stands above the first, as the index has to be greater than
   * 0.
   */
  withSeparator?: boolean
  /** Long descriptions are shown whole. */
  expandTextByDefault?: boolean
}

/**
 * By default a long description sits behind a button that expands it in place. With
 * expandTextByDefault it is a plain Text, and an empty description draws neither.
 */
export function AwardsList({awards, withSeparator = false, expandTextByDefault = false}: AwardsListProps) {
  // The same gap parts the awards from each other and, inside an item, the divider from its award,
  // so the line has equal space on both sides.
  const {spacing} = useVandra()
  return (
    <View role="list" style={{gap: spacing('x4')}}>
      {awards.map(({id, title, description, issuedMonth, issuedYear}, index) => (
        <View key={id} role="listitem" style={{gap: spacing('x4')}}>
          {withSeparator && index > 0 && <Divider />}
          <View style={[styles.row, {gap: spacing('x4')}]}>
            <ZvAwardIcon />
            <View style={[styles.texts, {gap: spacing('x1')}]}>
              <Text typography="label/s">{title}</Text>
              <Text typography="caption/xs" color="text/active/secondary">
                {getFormattedDateForAwards(issuedMonth, issuedYear)}
              </Text>
              {description && !expandTextByDefault ? (
                <ExpandableButton text={description} typography="body/xs" color="text/active/secondary" expandMode="expand" />
              ) : null}
              {description && expandTextByDefault ? (
                <Text typography="body/xs" color="text/active/secondary">
                  {description}
                </Text>
              ) : null}
            </View>
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * The texts take the width that the icon leaves, so long ones wrap inside the row.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row'}, texts: {flex: 1}})
