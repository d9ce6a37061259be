/*
 * Draws a small card for a story: the home's cover with title and price over it, inside a ring
 * whose look depends on whether the story was watched. A press hands the same story back through
 * onPress, so the caller decides what opens. As an observer, the card draws itself again when
 * observable values that it has read change.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {useTheme} from '@zv/kit/styles/theme'
import {GalleryImage} from '@zv/listing-card/pictures/GalleryImage'
import type {Story} from './Story'

interface StoryCardProps {
  id?: string
  story: Story
  onPress: (story: Story) => void
}

/** A story's cover. A ring says that there is something new in it. */
export const StoryCard = observer(function StoryCard({id, story, onPress}: StoryCardProps) {
  const {t} = useLocale()
  const {colors} = useTheme()
  // The first scene is needed only when the listing has no cover URL; newStories in
  // StoryRepository drops homes without any scene.
  const {listing, scenes, isWatched} = story
  const ring = isWatched
    ? {backgroundColor: colors.zv_grey_medium}
    : {backgroundImage: `linear-gradient(45deg, ${colors.zv_brand_primary_high}, ${colors.zv_orange_light})`}
  return (
    <Touchable id={id} withThrottle style={[styles.card, ring]} onPress={() => onPress(story)}>
      <View style={styles.gap}>
        <View style={styles.picture}>
          <GalleryImage source={listing.coverImageUrl ?? scenes[0].picture} />
          <View style={[styles.cover, isWatched ? styles.watched : styles.shade]}>
            {isWatched ? (
              <BadgeSmall type="secondary" color="neutral">
                <BadgeSmall.Text>{t('viewed_story')}</BadgeSmall.Text>
              </BadgeSmall>
            ) : null}
            <View style={styles.text}>
              <Text numberOfLines={1} typography="caption/xs" style={styles.white}>
                {listing.localizedTitle}
              </Text>
              <Text numberOfLines={1} typography="caption/s" style={styles.white}>
                {listing.prettyPrice}
              </Text>
            </View>
          </View>
        </View>
      </View>
    </Touchable>
  )
})

/**
 * The ring is the card's background seen through its padding: 128 by 172 less 2 on each side
 * leaves a white box of 124 by 168, and 2 more leave 120 by 164 for the picture. The radius
 * shrinks by the same 2, from 16 to 14 to 12, which keeps the corners parallel.
 */
const styles = StyleSheet.create({
  card: {width: 128, height: 172, padding: 2, borderRadius: 16},
  gap: {flex: 1, padding: 2, borderRadius: 14, backgroundColor: '#FFFFFF'},
  picture: {flex: 1, overflow: 'hidden', borderRadius: 12},
  cover: {...StyleSheet.absoluteFill, alignItems: 'flex-start', padding: 8},
  shade: {backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0) 45%, rgba(0, 0, 0, 0.8))'},
  watched: {backgroundColor: 'rgba(44, 44, 44, 0.6)'},
  text: {width: '100%', marginTop: 'auto'},
  white: {color: '#FFFFFF'},
})
