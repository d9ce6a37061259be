import {textsFrom} from '@kvt/base/texts'

export const t = textsFrom({
  call: 'Call',
  call_number: 'Call {{number}}',
  whatsapp: 'WhatsApp',
  chat_on_whatsapp: 'Chat on WhatsApp',
  sms: 'Send a text message',
  send_enquiry: 'Send enquiry',
  contact_agent: 'Contact agent',
  contact_developer: 'Contact developer',
  view_profile: 'View profile',
  select_phone_number: 'Which number?',
  select_agent: 'Who would you like to write to?',

  call_failed: 'We couldn’t start the call',
  sms_failed: 'We couldn’t open your messages',
  whatsapp_failed: 'We couldn’t open WhatsApp',
  number_to_use: 'This is the number: {{number}}',

  whatsapp_agent_developer_message: 'Hi {{lister}}, I found you on Kelmora and have a question.',
  whatsapp_sale_message: 'Hi {{name}}, I’d like to know more about this property for sale on Kelmora:\n{{shareLink}}',
  whatsapp_rent_message: 'Hi {{name}}, I’d like to know more about this property for rent on Kelmora:\n{{shareLink}}',
  whatsapp_new_launch_message: 'Hi {{name}}, I’d like to know more about this new project on Kelmora:\n{{shareLink}}',
  whatsapp_via_message: 'Hi, this is for {{lister}} (agent {{id}}). I found you on Kelmora and have a question.',
  whatsapp_via_listing_message:
    'Hi, this is for {{lister}} (agent {{id}}). I’d like to know more about this property on Kelmora:\n{{shareLink}}',
  whatsapp2_enquiry_message: 'Hi, I’d like to know more about {{title}} ({{id}}) on Kelmora:\n{{url}}',
  whatsapp2_customer: 'Ref ID: {{commsId}}',

  contact_disclaimer: 'By getting in touch you agree to our <b>terms of service</b> and <b>privacy policy</b>.',
  whatsapp_business_lead_capture: 'Your WhatsApp message reaches the agent through our business number.',
  whatsapp_business_pic_statement: 'What happens to your details',
  whatsapp_business_pic_full_statement:
    'We pass your name, number and messages on to the agent, so that they can answer you. Our <b>terms of service</b> and <b>privacy policy</b> say how we keep them.',
})
