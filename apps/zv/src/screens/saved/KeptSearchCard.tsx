import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'

interface KeptSearchCardProps {
  name: string
  /** Where is looked, unless the name tells it. */
  place?: string
  /** What is looked for. */
  text?: string
  /** That many lines of it, or all. */
  textLines?: number
  /** When it was saved, in words. */
  saved?: string
  /** Stands beside that. */
  mark?: ReactNode
  /** Lies over the end of the name. */
  corner?: ReactNode
  /** Stands below. */
  children: ReactNode
  onPress: () => void
  ids?: {card?: string; about?: string; name?: string; place?: string; text?: string; captions?: string}
}

/** A search that the user keeps, to run again. */
export function KeptSearchCard({name, place, text, textLines, saved, mark, corner, children, onPress, ids}: KeptSearchCardProps) {
  return (
    <Surface borderWidth={1} borderColor="border/active/secondary" borderRadius="large" style={styles.card} {...injectGroupId(ids?.card)}>
      <Surface.Pressable
        role="button"
        foregroundColor={DefaultSurfaceForeground}
        style={styles.about}
        onPress={onPress}
        {...injectViewId(ids?.about)}
      >
        {/* Its id is on whatever tells the place. */}
        <View {...injectGroupId(place ? undefined : ids?.place)}>
          <Text typography="label/m" numberOfLines={2} style={corner ? styles.besideCorner : undefined} {...injectViewId(ids?.name)}>
            {name}
          </Text>
        </View>
        {place ? (
          <Text typography="body/s" color="text/active/secondary" {...injectViewId(ids?.place)}>
            {place}
          </Text>
        ) : null}
        {text ? (
          <Text typography="body/s" color="text/active/secondary" numberOfLines={textLines} {...injectViewId(ids?.text)}>
            {text}
          </Text>
        ) : null}
        {saved ? (
          <View style={styles.row} {...injectGroupId(ids?.captions)}>
            <Text typography="body/xs" color="text/active/secondary">
              {saved}
            </Text>
            {mark}
          </View>
        ) : null}
      </Surface.Pressable>
      <Surface borderColor="border/active/secondary" borderTopWidth={1} style={styles.below}>
        {children}
      </Surface>
      <View style={styles.corner}>{corner}</View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: {marginHorizontal: 16, marginVertical: 8, overflow: 'hidden'},
  about: {gap: 8, padding: 16},
  besideCorner: {paddingEnd: 40},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  below: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, marginHorizontal: 16},
  corner: {position: 'absolute', top: 4, right: 4},
})
