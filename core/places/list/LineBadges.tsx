import {StyleSheet, View} from 'react-native'
import type {TrainLine} from '@/core/listing/ListingFacts'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

/** A station's code on each of its lines. Many lines have a colour on which no text can be read, so it stands beside. */
export function LineBadges({badges}: {badges?: readonly TrainLine[] | null}) {
  const {spacing} = useVandra()
  if (!badges?.length) return null
  return (
    <View style={[styles.row, {gap: spacing('x1')}]}>
      {badges.map(({name, color}) => (
        <Surface
          key={`${name}${color}`}
          backgroundColor="fill/neutral/primary"
          borderRadius="small"
          style={[styles.badge, {paddingHorizontal: spacing('x2'), gap: spacing('x1')}]}
        >
          <View style={[styles.line, {backgroundColor: color}]} />
          <Text typography="caption/xs">{name}</Text>
        </Surface>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  badge: {flexDirection: 'row', alignItems: 'center', paddingVertical: 2},
  line: {width: 8, height: 8, borderRadius: 4},
})
