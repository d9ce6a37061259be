/*
 * Draws the text of an award beside a medal, on a tinted tag that is only as wide as its words
 * need.
 */
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {MedalTrophyBadgeWinnerWinOutline} from '@/design-system/icons/MedalTrophyBadgeWinnerWinOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

/** The award that an agent is proudest of, on one line. */
export function AwardTag({award}: {award: string}) {
  const {spacing, borderRadius} = useVandra()
  return (
    <View testID="award-tag" style={[styles.tag, {gap: spacing('x2'), padding: spacing('x2'), borderRadius: borderRadius('small')}]}>
      <Icon icon={MedalTrophyBadgeWinnerWinOutline} color="icon/warning/tertiary" width={20} height={20} />
      <Text typography="label/xs" color="text/warning/tertiary" numberOfLines={1} style={styles.text}>
        {award}
      </Text>
    </View>
  )
}

/**
 * Without its own alignment the tag would stretch across a column. The maximum width and the
 * shrinking text work together: a long award is cut at the end of its single line, and the medal
 * stays in view.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    backgroundImage: 'linear-gradient(90deg, #FFE1D3 0%, #FFFFFF 100%)',
  },
  text: {flexShrink: 1},
})
