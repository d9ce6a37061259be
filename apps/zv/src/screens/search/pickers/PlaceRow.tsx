/*
 * Draws one pressable row for a place: its name, optionally what it lies in, and whatever the
 * caller puts at the end. It keeps no state; the caller says what is chosen and what was typed.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {FoundText} from '@/core/text/FoundText'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'

interface PlaceRowProps {
  name: string
  /** What it lies in. */
  around?: string
  /** The part to stand out. */
  searchText?: string
  /**
   * Shown by a heavier text style and told to screen readers as pressed. Left out, the row isn't
   * announced as a toggle at all.
   */
  isChosen?: boolean
  /** At the end of the row. */
  children?: ReactNode
  onPress: () => void
  id?: string
}

/** A place to press. */
export const PlaceRow = ({name, around, searchText, isChosen, children, onPress, id}: PlaceRowProps) => (
  <Surface.Pressable
    role="button"
    aria-pressed={isChosen}
    foregroundColor={DefaultSurfaceForeground}
    style={styles.row}
    onPress={onPress}
    {...injectViewId(id)}
  >
    <View style={styles.texts}>
      <FoundText text={name} typed={searchText} typography={isChosen ? 'label/s' : 'body/s'} />
      {around ? <FoundText text={around} typed={searchText} typography="body/xs" color="text/active/secondary" /> : null}
    </View>
    {children}
  </Surface.Pressable>
)

/**
 * The texts take all the free width, which pushes the children to the end; 48 is a minimum, so
 * rows with two lines can grow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8, paddingHorizontal: 16},
  texts: {flex: 1},
})
