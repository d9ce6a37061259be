import {Pressable, StyleSheet, View} from 'react-native'
import type {ListingMedia} from '@/core/storage/app/tables/ListingEntity'
import {Icon} from '@/design-system/icon/Icon'
import {SitePlanSitePlanOutline} from '@/design-system/icons/SitePlanSitePlanOutline'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {VideoCameraOutline} from '@/design-system/icons/VideoCameraOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {listingText} from '../../texts/listingText'
import type {GalleryPageProps} from './GalleryPage'

const kinds = [
  ['floor_plan', SitePlanSitePlanOutline],
  ['video', VideoCameraOutline],
  ['virtual_tour', Three60VirtualTourFill],
] as const

interface OtherMediaProps {
  medias: readonly ListingMedia[]
  onPress: NonNullable<GalleryPageProps['onPress']>
}

/** Says over the photos what else there is to see. A press opens it. */
export function OtherMedia({medias, onPress}: OtherMediaProps) {
  return (
    <View style={styles.row}>
      {kinds.map(([mediaType, icon]) => {
        const index = medias.findIndex(media => media.mediaType === mediaType)
        return index < 0 ? null : (
          <Pressable key={mediaType} role="button" style={styles.press} onPress={() => onPress({index, mediaType})}>
            <Surface backgroundColor="fill/neutral/primary" borderRadius="small" style={styles.chip}>
              <Icon icon={icon} width={16} height={16} color="icon/active/secondary" />
              <Text typography="caption/xs" color="text/active/secondary">
                {listingText(`media_${mediaType}`)}
              </Text>
            </Surface>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  // Leaves the right corner to the counter.
  row: {position: 'absolute', bottom: 4, left: 12, right: 60, flexDirection: 'row', flexWrap: 'wrap-reverse', pointerEvents: 'box-none'},
  // A finger needs more room than the chip takes.
  press: {paddingVertical: 8, paddingRight: 8},
  chip: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 4},
})
