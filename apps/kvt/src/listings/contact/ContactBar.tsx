import {View} from 'react-native'
import {WayButton} from '@/core/enquiry/WayButton'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@kvt/kit/buttonRow'
import {PageFoot} from '@kvt/kit/PageFoot'
import {usePending} from '@kvt/kit/usePending'
import {type Contact, isDeveloper} from './Contact'
import {ContactButton} from './ContactButton'
import {ContactNotice, ViaNotice} from './Notices'
import {waysToChat} from './phones'
import {t} from './texts'
import {useContact} from './useContact'

/**
 * Keeps whoever offers a home at hand, below the page that scrolls.
 *
 *   <ContactBar listing={listing} entities={listing.listers} source="pdp" />
 */
export function ContactBar(contact: Contact) {
  const {enquire, chatAboutProject} = useContact(contact)
  const [pending, press] = usePending<'chat' | 'enquire'>()
  const isForDeveloper = isDeveloper(contact)
  const chats = isForDeveloper ? [] : waysToChat(contact.entities)
  return (
    <PageFoot>
      <View style={buttonRow.row}>
        {isForDeveloper ? (
          contact.listing && (
            <WayButton
              way="WhatsApp"
              type="secondary"
              text={t('whatsapp')}
              style={buttonRow.button}
              loading={pending === 'chat'}
              onPress={() => press('chat', chatAboutProject)}
            />
          )
        ) : (
          <ContactButton way={chats.length ? 'chat' : 'call'} type="secondary" contact={contact} style={buttonRow.button} />
        )}
        <Button style={buttonRow.button} loading={pending === 'enquire'} onPress={() => press('enquire', enquire)}>
          <Button.Text>{t(isForDeveloper && !contact.listing ? 'contact_developer' : 'send_enquiry')}</Button.Text>
        </Button>
      </View>
      {chats[0]?.isVia && <ViaNotice />}
      {(contact.listing || !isForDeveloper) && <ContactNotice />}
    </PageFoot>
  )
}
