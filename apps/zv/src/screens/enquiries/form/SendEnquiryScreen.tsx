/*
 * Wraps the enquiry form in two screens, one for enquiries and one for email, and loads each
 * through a function.
 */
import {OwnPage} from '@/core/account/OwnPage'
import {contactTexts} from '@zv/actions/contact/texts/contactTexts'
import {renterTexts} from '@zv/actions/contact/texts/renterTexts'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {enquiryTexts} from '../texts/enquiryTexts'
import {EnquiryForm} from './EnquiryForm'

const SendEnquiryScreen = ({route}: ScreenProps<'SEND_ENQUIRY_SCREEN'>) => (
  <OwnPage>
    <EnquiryForm params={route.params} />
  </OwnPage>
)
const EmailAgentScreen = ({route}: ScreenProps<'EMAIL_AGENT_SCREEN'>) => (
  <OwnPage>
    <EnquiryForm params={route.params} isForEmail />
  </OwnPage>
)

/**
 * The three sets load side by side, and if one fails the screen's loading fails too.
 */
const texts = () => Promise.all([enquiryTexts.load(), contactTexts.load(), renterTexts.load()])

/**
 * The component is handed over only after its texts are there.
 */
export async function loadSendEnquiryScreen() {
  await texts()
  return SendEnquiryScreen
}

/** Markets move from this one to the other. */
export async function loadEmailAgentScreen() {
  await texts()
  return EmailAgentScreen
}
