/*
 * Draws a list of facts as rows of icon and text, either scrolling by itself or as a plain block
 * within a page that scrolls.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

export interface Attribute {
  /** Automation id of the text. */
  id: string
  /**
   * Automation id of the whole row, where `id` marks only its text.
   */
  rowId?: string
  description: string
  icon: SvgIcon
}

interface AttributesProps {
  list: readonly Attribute[]
  /** The lines of each description. */
  numberOfLines?: number
  /** Set in sheets; a preview scrolls with its page. */
  scrollEnabled?: boolean
}

export function Attributes({list, numberOfLines = 1, scrollEnabled = true}: AttributesProps) {
  const {spacing} = useVandra()
  // The index keeps keys unique when two rows read the same: 'Pool-0' and 'Pool-1'.
  const rows = list.map((item, index) => <AttributeItem key={`${item.description}-${index}`} item={item} numberOfLines={numberOfLines} />)
  // A plain view leaves the scrolling to the page and avoids one scroll view inside another.
  if (!scrollEnabled) return <View role="list">{rows}</View>
  // The tab stop lets keyboard users reach the list and scroll it, as its rows can't take the
  // focus.
  return (
    <ScrollView
      role="list"
      tabIndex={0}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: spacing('x3')}}
    >
      {rows}
    </ScrollView>
  )
}

/**
 * A row with an empty description keeps its icon and leaves out the text, and with it the text's
 * id.
 */
export function AttributeItem({item, numberOfLines}: {item: Attribute; numberOfLines: number}) {
  const {spacing} = useVandra()
  return (
    <View role="listitem" testID={item.rowId} style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x2')}]}>
      <Icon icon={item.icon} />
      {item.description ? (
        <Text typography="body/s" numberOfLines={numberOfLines} testID={item.id} style={styles.text}>
          {item.description}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * The text takes the width that the icon leaves, so long descriptions wrap or are cut inside the
 * row.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, text: {flex: 1}})
