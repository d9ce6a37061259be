import {StyleSheet, View} from 'react-native'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {AnchorLabel} from '@zv/kit/display/labels/AnchorLabel'
import {GalleryImage} from '@zv/listing-card/pictures/GalleryImage'
import {stillOf} from '@zv/listing-card/pictures/mediaSource'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface LatestProjectProps {
  listing: ListingRecord
  onPress: (listing: ListingRecord) => void
}

export function LatestProject({listing, onPress}: LatestProjectProps) {
  const {t} = useLocale()
  const {coverImageUrl, localizedTitle, districtText, regionText} = listing
  const [first] = getGalleryDataSource(getGalleryMedia(listing))
  // A capital is a region of its own.
  const place = [...new Set([districtText, regionText])].filter(Boolean).join(', ')
  return (
    <Touchable withThrottle activeOpacity={0.85} accessibilityRole="link" onPress={() => onPress(listing)}>
      <View style={styles.picture}>
        <GalleryImage source={coverImageUrl || (first && stillOf(first))} />
        <AnchorLabel title={t('new_property')} style={styles.label} />
      </View>
      <Text numberOfLines={2} typography="label/s">
        {localizedTitle}
      </Text>
      {place ? (
        <Text numberOfLines={2} typography="body/xs" color="text/active/secondary">
          {place}
        </Text>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  picture: {aspectRatio: 4 / 3, marginBottom: 8, overflow: 'hidden', borderRadius: 12},
  label: {position: 'absolute', bottom: 8, left: 8},
})
