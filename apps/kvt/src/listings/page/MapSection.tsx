/*
 * Puts a still map of the listing's address into a section and opens the large map on a press. The
 * address, title and hiding flag go to both maps alike.
 */
import {StyleSheet, View} from 'react-native'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import {usePush} from '@kvt/navigation/usePush'
import type {Listing} from '../Listing'
import {titleOf} from '../listingFacts'
import {MapBase} from './MapBase'
import {Section} from './Section'

const t = textsFrom({location: 'Location', open_map: 'Open the map'})

/** A look at the place, which opens on the full screen. */
export function MapSection({listing}: {listing: Listing}) {
  const {address, attributes} = listing
  const {borderRadius} = useVandra()
  const openMap = usePush('MapDetailView')
  // Without both coordinates there is no section at all; a zero counts as missing too. The hooks
  // stand above this return because React needs them in the same order on each render.
  if (!address?.lat || !address.lng) return null
  const isHideBuildingName = Boolean(attributes?.hideBuildingName)
  const title = titleOf(listing) ?? t('location')
  return (
    <Section title={t('location')}>
      {address.formattedAddress ? <Text typography="body/s">{address.formattedAddress}</Text> : null}
      <PlatformPressable role="button" aria-label={t('open_map')} onPress={() => openMap({address, title, isHideBuildingName})}>
        <View aria-hidden style={[styles.map, {borderRadius: borderRadius('medium')}]}>
          <MapBase isPicture address={address} isHideBuildingName={isHideBuildingName} label={title} />
        </View>
      </PlatformPressable>
    </Section>
  )
}

/**
 * The map takes no touches, so a press reaches the button around it, and the clipping gives it
 * round corners.
 */
const styles = StyleSheet.create({map: {height: 180, overflow: 'hidden', pointerEvents: 'none'}})
