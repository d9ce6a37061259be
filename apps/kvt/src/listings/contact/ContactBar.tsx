import {StyleSheet, View} from 'react-native'
import {operatorSettings} from '@/core/config/operatorSettings'
import {WayButton} from '@/core/enquiry/WayButton'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {PageFoot} from '@kvt/kit/PageFoot'
import {usePending} from '@kvt/kit/usePending'
import {type Contact, isDeveloper} from './Contact'
import {ContactButton} from './ContactButton'
import {ContactNotice, ViaNotice} from './Notices'
import {waysToChat} from './phones'
import {t} from './texts'
import {useContact} from './useContact'

interface ContactBarProps extends Contact {
  /** Takes less room, with the same ways and the same terms. */
  isFolded?: boolean
}

/**
 * Keeps whoever offers a home at hand, below the page that scrolls.
 *
 *   <ContactBar listing={listing} entities={listing.listers} source="pdp" />
 */
export function ContactBar({isFolded = false, ...contact}: ContactBarProps) {
  const {enquire, chatAboutProject} = useContact(contact)
  const [pending, press] = usePending<'chat' | 'enquire'>()
  const isForDeveloper = isDeveloper(contact)
  const chats = isForDeveloper ? [] : waysToChat(contact.entities)
  const hasTerms = contact.listing || !isForDeveloper
  const isRow = isFolded && Boolean(hasTerms)
  const button = {isFolded: isRow, style: isRow ? undefined : buttonRow.button}
  const asking = {loading: pending === 'enquire', onPress: () => press('enquire', enquire)}
  const terms = (
    <>
      {chats[0]?.isVia && <ViaNotice />}
      {hasTerms && <ContactNotice />}
    </>
  )
  return (
    <PageFoot style={isRow && styles.folded}>
      {isRow && <View style={styles.terms}>{terms}</View>}
      <View style={[buttonRow.row, isRow && styles.signs]}>
        {isForDeveloper ? (
          contact.listing &&
          operatorSettings.developerWhatsappNumbers.my !== '' && (
            <WayButton
              way="WhatsApp"
              type="secondary"
              text={t('whatsapp')}
              {...button}
              loading={pending === 'chat'}
              onPress={() => press('chat', chatAboutProject)}
            />
          )
        ) : (
          <ContactButton way={chats.length ? 'chat' : 'call'} type="secondary" contact={contact} {...button} />
        )}
        {isRow ? (
          <WayButton isFolded way="form" type="primary" text={t('send_enquiry')} {...asking} />
        ) : (
          <Button size={isFolded ? 'medium' : 'large'} style={buttonRow.button} {...asking}>
            <Button.Text>{t(hasTerms ? 'send_enquiry' : 'contact_developer')}</Button.Text>
          </Button>
        )}
      </View>
      {!isRow && terms}
    </PageFoot>
  )
}

const styles = StyleSheet.create({
  folded: {flexDirection: 'row', alignItems: 'center', gap: 16},
  terms: {flex: 1, gap: 4},
  signs: {flexWrap: 'nowrap'},
})
