import {textsFrom} from '@kvt/base/texts'

export const t = textsFrom({
  send_enquiry_agent_template: 'To {{name}}',
  message: 'Message',
  name: 'Your name',
  email: 'Email address',
  phone: 'Mobile number',
  phone_verified: 'This number is verified.',
  phone_to_verify: 'We’ll text you a code to verify this number.',
  send_to_agent: 'Send to agent',
  send_to_developer: 'Send to developer',
  download_brochure: 'Get the brochure',
  full_name_error: 'Please give your first and last name',
  mobile_number_invalid: 'This doesn’t look like a number in Malaysia or Singapore',
  error_no_connection: 'No connection. Check it and try again.',
  error_unknown: 'We couldn’t send your enquiry. Please try again.',

  enquiry_intent_title: 'What would you like to know?',
  price_deal_discount: 'Prices and discounts',
  unit_availability: 'Available units',
  floor_plans: 'Floor plans',
  brochures: 'Brochure',

  project_enquiry_message: 'Hi, I’d like to know more about {{projectName}}. Please get in touch with me.',
  profile_enquiry_message: 'Hi, I found you on Kelmora and have a question. Please get in touch with me.',
  subsale_enquiry_message: 'Hi, I’d like to know more about this property. Please get in touch with me.',

  enquiry_success_title: 'Your enquiry is on its way',
  enquiry_sent_to_agent: 'The agent will get back to you.',
  enquiry_sent_to_developer: 'The developer will get back to you.',
  contact_developer_message: 'Can’t wait? Get in touch right away.',
  open_brochure: 'Open the brochure',
  brochure_offline: 'No connection. Check it, then open the brochure again.',
  brochure_failed: 'We couldn’t open the brochure. Please try again.',
  shortlisted_saved: 'We’ve saved the listing for you, too.',
  ok: 'Done',
})
