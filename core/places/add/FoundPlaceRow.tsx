/*
 * Draws one search result as a pressable row: the place's name with the typed words marked, and
 * its address on a single line beneath. It keeps no state, and a press reports nothing about the
 * place, so the caller has to bind it to `onPress`.
 */
import {sharedId} from '@/core/automation/sharedId'
import {FoundText} from '@/core/text/FoundText'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface FoundPlaceRowProps {
  /**
   * An empty `shortName` gives way to `name`, so the first line is not left blank.
   */
  place: {shortName: string; name: string; address: string}
  typed: string
  onPress: () => void
}

/** A place that the search has found, with the typed words marked. */
export function FoundPlaceRow({place, typed, onPress}: FoundPlaceRowProps) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      {...sharedId('suggestion')}
      backgroundColor={surfaceBackground}
      style={{paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}}
      onPress={onPress}
    >
      <FoundText typography="body/s" text={place.shortName || place.name} typed={typed} />
      <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
        {place.address}
      </Text>
    </Surface.Pressable>
  )
}
