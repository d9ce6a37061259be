const client = {clientId: '', clientSecret: ''}
const company = {name: '', number: ''}
const none = {sg: '', my: '', th: ''}

/** What only the operator knows, as it looks where there is none of it. The app's own values are made up, and serve the sandbox. */
export const operatorForm = {
  clients: {Integration: client, Staging: client, Production: client},
  applicationTokens: none,
  whatsappBusinessNumbers: none,
  commercialWhatsappBusinessNumber: '',
  developerWhatsappNumbers: none,
  formEnquiryToken: '',
  customerCareEmail: '',
  customerCarePhones: [],
  phoneCodes: {'+60': '', '+65': ''},
  ownDomains: [],
  openDataLicence: '',
  competitor: {name: '', ending: ''},
  companies: {sg: company, my: company, th: company},
  adNetworkCode: '',
  mortgageAdNetworkCode: '',
  adServerKey: '',
  mastheadTemplateId: '',
  listingFeedbackForm: '',
  mediaHost: '',
}

/** What the app knows by itself, unless the operator has another one. */
export const usualForm = {mapsWebsite: '', mapsApi: '', videoSite: ''}
