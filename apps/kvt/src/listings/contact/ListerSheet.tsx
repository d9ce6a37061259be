import {StyleSheet, View} from 'react-native'
import {WayButton} from '@/core/enquiry/WayButton'
import {usePush} from '@/core/navigation/usePush'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Lister, Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {ContactNotice, ViaNotice} from './Notices'
import {waysToCall, waysToChat} from './phones'
import {t} from './texts'
import {useContact} from './useContact'

interface ListerSheetProps {
  listing: Listing
  lister: Lister
  isVisible: boolean
  onClose: () => void
}

/** Who offers a home, and every way to reach them. */
export function ListerSheet({listing, lister, isVisible, onClose}: ListerSheetProps) {
  const openProfile = usePush('AgentProfile')
  const {call, chat, enquire} = useContact({listing, entities: [lister], source: 'srpBrandingSnippet'})
  const [toChat] = waysToChat([lister])
  const toCall = waysToCall([lister])
  const [organisation] = listing.organisations ?? []
  const {license, image, name} = lister
  /** The sheet is no longer wanted: a call or another page comes in its place. */
  const after = (act: () => unknown) => () => {
    onClose()
    void act()
  }
  const viewProfile = after(() => {
    const told = {category: 'listingInteractions', action: 'profile', label: 'pdp', source: 'pdp'} as const
    logEvent('select_agent', {...told, target: 'tapToProfilePage', content: 'Agent'}, listingParameters(listing))
    openProfile?.({listerId: lister.id})
  })
  return (
    <CardSheet isVisible={isVisible} title={t('contact_agent')} onClosePress={onClose} style={styles.body}>
      <View style={styles.who}>
        {image && <MediaPicture media={image} style={styles.face} />}
        <View style={styles.texts}>
          <Text typography="label/m">{name}</Text>
          {license && <Text typography="body/xs">{license}</Text>}
          {license && organisation?.name && <Text typography="body/xs">{organisation.name}</Text>}
        </View>
      </View>
      {toChat && <WayButton way="WhatsApp" text={t('whatsapp')} testID="lister-whatsapp" onPress={after(() => chat(toChat))} />}
      {toCall.map(to => (
        <WayButton
          key={to.number}
          way="call"
          text={toCall.length > 1 ? t('call_number', {number: to.number}) : t('call')}
          testID="lister-call"
          onPress={after(() => call(to))}
        />
      ))}
      {enquire && <WayButton way="form" text={t('send_enquiry')} testID="lister-enquiry" onPress={after(enquire)} />}
      {license && openProfile && (
        <Button type="tertiary" onPress={viewProfile}>
          <Button.Text>{t('view_profile')}</Button.Text>
        </Button>
      )}
      {toChat?.isVia && <ViaNotice />}
      <ContactNotice />
    </CardSheet>
  )
}

const styles = StyleSheet.create({
  body: {gap: 12},
  who: {flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4},
  face: {width: 64, height: 64, borderRadius: 32},
  texts: {flex: 1},
})
