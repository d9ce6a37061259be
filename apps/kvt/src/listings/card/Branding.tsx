import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Late} from '@/core/sections/Late'
import {Icon} from '@/design-system/icon/Icon'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {logEvent} from '@kvt/analytics/logEvent'
import {isDarkColor} from '@kvt/base/isDarkColor'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {sayOffline} from '@kvt/kit/messages'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {brandOf} from './brandOf'

const loadSheet = async () => (await import('../contact/ListerSheet')).ListerSheet

interface BrandingProps {
  listing: Listing
  /** Where it isn't a matter of what the lister pays. */
  height?: number
  /** Opens the home: a developer is met on the project's page. */
  onPress: () => void
}

/** The strip above the pictures of a card that is paid for. */
export function Branding({listing, height: ownHeight, onPress}: BrandingProps) {
  const styles = useStyles()
  const [isOpen, setOpen] = useState<boolean>()
  const brand = brandOf(listing, ownHeight)
  if (!brand) return null
  const {name, picture, logo, color, height, lister} = brand

  function press() {
    if (!lister) return onPress()
    logEvent('show_branding', {category: 'listingInteractions', action: 'openBrandingSnippet', source: 'srp'}, listingParameters(listing))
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
            <Icon icon={PeopleUserPersonAvatarOutline} color="icon/active/secondary" />
            <MediaPicture media={picture} style={styles.fill} />
          </View>
        )}
        <Text numberOfLines={1} style={[styles.name, color ? (isDarkColor(color) ? styles.light : styles.dark) : undefined]}>
          {name}
        </Text>
        {logo && <MediaPicture media={logo} isWhole side="right" style={[styles.logo, {height: height - 8}]} />}
      </PlatformPressable>
      {lister && isOpen !== undefined && (
        <Late
          load={loadSheet}
          props={{listing, lister, isVisible: isOpen, onClose: () => setOpen(false)}}
          onMissing={() => {
            setOpen(undefined)
            sayOffline()
          }}
        />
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
    alignItems: 'center',
    justifyContent: 'center',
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
  // On some colours only black can be read.
  dark: {color: '#000000'},
  logo: {width: 64},
}))
