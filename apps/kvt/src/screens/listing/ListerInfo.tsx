import {StyleSheet, View} from 'react-native'
import {usePush} from '@/core/navigation/usePush'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {Icon} from '@/design-system/icon/Icon'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {textsFrom} from '@kvt/base/texts'
import {ContactButton} from '@kvt/listings/contact/ContactButton'
import type {Lister, Listing} from '@kvt/listings/Listing'
import {Section} from '@kvt/listings/page/Section'

const t = textsFrom({
  listed_by: 'Listed by',
  private_advertiser: 'Private advertiser',
  live_tour: 'Ask for a live video tour if you can’t come to see it.',
})

const FACE = 48

/** Who offers the home, each with a way to call. */
export function ListerInfo({listing}: {listing: Listing}) {
  const {listers, organisations, isLiveTourAvailable} = listing
  if (!listers?.length) return null
  return (
    <Section title={t('listed_by')}>
      {listers.map(lister => (
        <Row key={lister.id} lister={lister} agency={organisations?.[0]?.name} listing={listing} />
      ))}
      {isLiveTourAvailable && <Text typography="body/s">{t('live_tour')}</Text>}
    </Section>
  )
}

function Row({lister, agency, listing}: {lister: Lister; agency?: string | null; listing: Listing}) {
  const {color, spacing} = useVandra()
  const openProfile = usePush('AgentProfile')
  const {id, name, license, image} = lister
  const open = license ? openProfile : undefined
  return (
    <View style={[styles.row, {gap: spacing('x3')}]}>
      <PlatformPressable
        role={open && 'link'}
        disabled={!open}
        style={[styles.row, styles.texts, {gap: spacing('x3')}]}
        onPress={() => open?.({listerId: id})}
      >
        <View style={[styles.face, {backgroundColor: color('fill/neutral/primary')}]}>
          {image ? <MediaPicture media={image} style={StyleSheet.absoluteFill} /> : <Icon icon={PeopleUserPersonAvatarOutline} />}
        </View>
        <View style={styles.texts}>
          <Text typography="label/m" numberOfLines={1}>
            {name}
          </Text>
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={2}>
            {license ? [license, agency].filter(Boolean).join(' · ') : t('private_advertiser')}
          </Text>
        </View>
      </PlatformPressable>
      <ContactButton way="call" type="secondary" size="medium" contact={{listing, entities: [lister], source: 'pdp'}} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  face: {width: FACE, height: FACE, borderRadius: FACE / 2, overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1},
})
