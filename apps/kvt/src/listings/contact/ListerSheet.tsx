import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {isMobileNumber} from '@/core/enquiry/contactLinks'
import {WayButton} from '@/core/enquiry/WayButton'
import {CardSheet} from '@/core/sheets/CardSheet'
import {usePending} from '@kvt/kit/usePending'
import type {Lister, Listing} from '../Listing'
import {ListerFoot} from './ListerFoot'
import {ViaNotice} from './Notices'
import {waysToCall, waysToChat} from './phones'
import {Recipient} from './Recipient'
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
  const {call, sms, chat, enquire, giveUp} = useContact({listing, entities: [lister], source: 'srpBrandingSnippet'})
  const [toChat] = waysToChat([lister])
  const toCall = waysToCall([lister])
  const [organisation] = listing.organisations ?? []
  const {license} = lister
  const navigation = useNavigation()
  const [pending, press] = usePending()
  const toText = toCall.find(({number}) => isMobileNumber(number))
  // Another page comes in its place.
  useEffect(() => navigation.addListener('blur', onClose), [navigation, onClose])
  /** What somebody pressed, which closes the sheet once it has happened. */
  const after = (name: string, act: () => Promise<unknown>) => ({
    loading: pending === name,
    testID: `lister-${name}`,
    onPress: () => press(name, act, onClose),
  })
  function close() {
    giveUp()
    onClose()
  }
  return (
    <CardSheet isVisible={isVisible} title={t('contact_agent')} onClosePress={close} style={styles.body}>
      <Recipient entity={lister} lines={license ? [license, organisation?.name] : []} />
      {toChat && <WayButton way="WhatsApp" text={t('chat_on_whatsapp')} {...after('whatsapp', () => chat(toChat))} />}
      <WayButton way="form" text={t('send_enquiry')} {...after('enquiry', enquire)} />
      {toCall.map(to => (
        <WayButton
          key={to.number}
          way="call"
          text={toCall.length > 1 ? t('call_number', {number: to.number}) : t('call')}
          {...after(`call-${to.number}`, () => call(to))}
        />
      ))}
      {!toChat && toText && <WayButton way="sms" text={t('sms')} {...after('sms', () => sms(toText))} />}
      {toChat?.isVia && <ViaNotice />}
      {/* Private advertisers have no page. */}
      <ListerFoot listerId={lister.id} listing={listing} hasProfile={Boolean(license)} onLeave={onClose} />
    </CardSheet>
  )
}

const styles = StyleSheet.create({body: {gap: 12}})
