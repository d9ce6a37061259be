import {lazy, Suspense, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {logEvent} from '@kvt/analytics/logEvent'
import {isDarkColor} from '@kvt/base/isDarkColor'
import type {Listing} from '../Listing'
import {isNew} from '../listingFacts'
import {listingParameters} from '../listingParameters'
import {getTierConfiguration} from './getTierConfiguration'

const ListerSheet = lazy(async () => ({default: (await import('../contact/ListerSheet')).ListerSheet}))

interface BrandingProps {
  listing: Listing
  /** Opens the home: a developer is met on the project's page. */
  onPress: () => void
}

/** Who offers the home: the developer of a new project, else the agent. Colours and logo are for agents with a licence. */
function brandOf(listing: Listing) {
  const organisation = listing.organisations?.[0]
  if (isNew(listing)) return organisation && {...organisation, picture: undefined}
  const lister = listing.listers?.[0]
  return lister && {name: lister.name, picture: lister.image, ...(lister.license && {color: organisation?.color, logo: organisation?.logo})}
}

/** The strip above the pictures of a card that is paid for. */
export function Branding({listing, onPress}: BrandingProps) {
  const styles = useStyles()
  const [isOpen, setOpen] = useState<boolean>()
  const {brandingHeight: height} = getTierConfiguration(listing)
  const brand = height > 0 && brandOf(listing)
  if (!brand || !(brand.name || brand.logo)) return null
  const {name, picture, logo, color} = brand
  const lister = isNew(listing) ? undefined : listing.listers?.[0]

  function press() {
    if (!lister) return onPress()
    logEvent(
      'show_branding',
      {category: 'listingInteractions', action: 'openBrandingSnippet', label: 'srp', source: 'srp'},
      listingParameters(listing),
    )
    setOpen(true)
  }
  return (
    <>
      <PlatformPressable
        role="button"
        aria-haspopup={lister && 'dialog'}
        onPress={press}
        style={[styles.strip, {height}, color ? {backgroundColor: color} : undefined]}
      >
        {picture && (
          // It hangs over the pictures.
          <View style={styles.face}>
            <MediaPicture media={picture} style={styles.fill} />
          </View>
        )}
        <Text numberOfLines={1} style={[styles.name, color && isDarkColor(color) ? styles.light : undefined]}>
          {name}
        </Text>
        {logo && <MediaPicture media={logo} isWhole style={[styles.logo, {height: height - 8}]} />}
      </PlatformPressable>
      {lister && isOpen !== undefined && (
        <Suspense>
          <ListerSheet {...{listing, lister}} isVisible={isOpen} onClose={() => setOpen(false)} />
        </Suspense>
      )}
    </>
  )
}

const FACE = 48

const useStyles = themedStyles(({color, typography, spacing}) => ({
  strip: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing('x2'),
    paddingHorizontal: spacing('x3'),
    backgroundColor: color('fill/neutral/primary'),
  },
  face: {
    alignSelf: 'flex-start',
    width: FACE,
    height: FACE,
    marginTop: spacing('x2'),
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: FACE / 2,
    borderColor: color('border/static/primary'),
    backgroundColor: color('fill/neutral/primary'),
  },
  fill: StyleSheet.absoluteFill,
  name: {...typography('caption/m'), flex: 1, color: color('text/active/primary')},
  light: {color: color('text/static/primary')},
  logo: {width: 64},
}))
