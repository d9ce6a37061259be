import {Text} from '@zv/kit/basics/text/Text'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {useContact} from './useContact'
import {useFormatText} from './useFormatText'

const content = 'Viewings on Saturday. Call Mei at 9123 4567,\nor write to mei@agency.example.'

function Words() {
  const {replacePhoneText} = useFormatText()
  const {openAddContactForm} = useContact()
  const keep = (phone: string) =>
    void openAddContactForm({contact: {name: 'Mei', phone}}).catch(({message}: Error) => Toast.show({props: {message}}))
  return <Text>{replacePhoneText({content, action: keep})}</Text>
}

export const stories = [{title: 'A number to press, for the address book', render: () => <Words />}]
