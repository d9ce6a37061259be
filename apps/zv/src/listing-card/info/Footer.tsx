import {View} from 'react-native'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {postedAgo} from '../listing/postedAgo'
import {infoStyles} from './infoStyles'
import {PillLabels} from './PillLabels'

/** What kind of home it is, and how long it has been on offer. */
export function Footer({id, listing}: {id?: string; listing: ListingRecord}) {
  const {t} = useLocale()
  const styles = useTheme().getCurrentThemeStyle(infoStyles)
  return (
    <View style={styles.footer}>
      <PillLabels id={id} listing={listing} style={styles.pills} />
      {listing.lastPosted ? (
        <View style={styles.posted}>
          <IconConsumer name={CONSUMER_ICONS.Clock} style={styles.postedText} />
          <Text type={Text.types.BodyTextSmallRegular} numberOfLines={1} style={styles.postedText}>
            {postedAgo(listing.lastPosted, t)}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

/** An advertisement speaks for itself. */
export function DeveloperSponsoredFooter({listing: {localizedHeadline}}: {listing: ListingRecord}) {
  const {headline} = useTheme().getCurrentThemeStyle(infoStyles)
  if (!localizedHeadline) return null
  return (
    <Text type={Text.types.Caption} style={headline}>
      {`"${localizedHeadline}"`}
    </Text>
  )
}
