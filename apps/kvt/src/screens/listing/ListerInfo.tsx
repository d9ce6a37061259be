import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {appConfiguration} from '@kvt/base/appConfiguration'
import {inkOn} from '@kvt/base/isDarkColor'
import {textsFrom} from '@kvt/base/texts'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import type {Entity} from '@kvt/listings/contact/Contact'
import {ContactButton} from '@kvt/listings/contact/ContactButton'
import type {Listing, Organisation} from '@kvt/listings/Listing'
import {isNew} from '@kvt/listings/listingFacts'
import {Section} from '@kvt/listings/page/Section'
import {usePush} from '@kvt/navigation/usePush'

const t = textsFrom({
  listed_by: 'Listed by',
  private_advertiser: 'Private advertiser',
  developer: 'Developer',
  live_tour: 'Ask for a live video tour if you can’t come to see it.',
})

const FACE = 48

interface ListerInfoProps {
  listing: Listing
  /** The agents, or whoever offers it without one. */
  entities: readonly (Entity & {license?: string | null})[]
}

/** Who offers the home, each with a way to call. */
export function ListerInfo({listing, entities}: ListerInfoProps) {
  const {listers, organisations, isLiveTourAvailable} = listing
  if (!entities.length) return null
  const organisation = organisations?.[0]
  return (
    <Section title={t('listed_by')}>
      {organisation && listers?.[0]?.license ? <Agency {...organisation} /> : null}
      {entities.map(entity => (
        <Row key={entity.id} entity={entity} isAgent={entities === listers} listing={listing} />
      ))}
      {isLiveTourAvailable && <Text typography="body/s">{t('live_tour')}</Text>}
    </Section>
  )
}

/** The firm that the agents work for, in its colours. */
function Agency({name, logo, color: brand}: Organisation) {
  const {color, spacing, borderRadius} = useVandra()
  const look = {gap: spacing('x3'), padding: spacing('x3'), borderRadius: borderRadius('medium')}
  const onBrand = brand ? {color: inkOn(brand)} : undefined
  return (
    <View style={[styles.row, look, {backgroundColor: brand ?? color('fill/neutral/primary')}]}>
      <Text typography="label/s" style={[styles.texts, onBrand]}>
        {name}
      </Text>
      {logo && <MediaPicture isWhole media={logo} style={styles.logo} />}
    </View>
  )
}

function Row({entity, isAgent, listing}: {entity: ListerInfoProps['entities'][number]; isAgent: boolean; listing: Listing}) {
  const {color, spacing} = useVandra()
  const openProfile = usePush('AgentProfile')
  const {id, name, license, image, logo} = entity
  const open = isAgent && license && appConfiguration.agentProfile ? openProfile : undefined
  return (
    <View style={[styles.row, {gap: spacing('x3')}]}>
      <PlatformPressable
        role={open && 'link'}
        disabled={!open}
        style={[styles.row, styles.texts, {gap: spacing('x3')}]}
        onPress={() => open?.({listerId: id})}
      >
        <View style={[styles.face, {backgroundColor: color('fill/neutral/primary')}]}>
          {(image || !logo) && <Icon icon={PeopleUserPersonAvatarOutline} />}
          {(image || logo) && <MediaPicture media={(image ?? logo)!} isWhole={!image} style={StyleSheet.absoluteFill} />}
        </View>
        <View style={styles.texts}>
          <Text typography="label/m" numberOfLines={1}>
            {name}
          </Text>
          <Text typography="body/xs" numberOfLines={2}>
            {license || t(isNew(listing) ? 'developer' : 'private_advertiser')}
          </Text>
        </View>
      </PlatformPressable>
      <ContactButton isOnRow way="call" type="secondary" size="medium" contact={{listing, entities: [entity], source: 'pdp'}} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  face: {width: FACE, height: FACE, borderRadius: FACE / 2, overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1},
  logo: {width: 72, height: 32},
})
