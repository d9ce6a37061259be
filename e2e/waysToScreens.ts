/*
 * Tells the tests of the screens who opens each screen, what it is opened with and which presses
 * lead to it. A key without an entry is opened by its name alone, as the default visitor of its
 * app. Entries with `from` build on another entry, which is followed first, so a change to one
 * screen's data reaches those that start from it. The constants above each table hold the ids and
 * addresses that several entries share, and they have to fit what the sandbox serves.
 */
import type {Product} from './journey'

/** Who opens a screen. */
export const visitors: Record<'sg' | 'user' | 'agent' | 'my' | 'th' | 'kvt', {product: Product; email?: string}> = {
  sg: {product: 'sg'},
  user: {product: 'sg', email: 'demo@zorvani.example'},
  agent: {product: 'sg', email: 'agent@zorvani.example'},
  my: {product: 'my'},
  th: {product: 'th'},
  kvt: {product: 'kvt'},
}

/** How somebody gets to a screen, and what it needs to have something to show. */
export interface Way {
  /** Where it isn't for everybody in Singapore. */
  visitor?: keyof typeof visitors
  /** What it is opened with. */
  with?: object
  /** The screen that leads there, and the buttons that are pressed on it one after the other. */
  from?: string
  /**
   * A string has to be the whole accessible name, while a pattern may match part of it, which
   * suits names with changing numbers. Buttons, links and options all count, and the first visible
   * one in reach is pressed. The order matters: AllTransactionsListing first presses a place in
   * TransactionSearchResults and then what begins with "Show the latest".
   */
  press?: (string | RegExp)[]
  /** The screen that it makes way for before anybody can use it. */
  leadsTo?: string
  /** It says that something has failed, and is right. */
  isFailure?: boolean
}

/**
 * Also decides what MEDIA_LISTING_SCREEN and MEDIA_GALLERY_SCREEN can show, because they are
 * reached by presses on the page of this home: it needs a button whose name ends in "photos", and
 * a first photo behind it.
 */
const listing = {id: 25000008}
/**
 * A whole way and not just params, so it can stand as an entry by itself. Screens that need more
 * than the agent write the id out again, and those have to be changed along with it.
 * AGENT_OPERATES_DETAILS_SCREEN starts from this agent's profile, who therefore needs enough
 * regions for a "See … more" button.
 */
const ofAgent = {with: {agentId: 510000}}
/**
 * For the screens about codes, signing up and passwords. LOGIN_WITH_PASSWORD_SCREEN takes the
 * address of the signed-in visitor instead.
 */
const email = 'code@zorvani.example'

/** Of those in `apps/zv/src/root/screens.ts` that need more than their name. */
export const zorvani: Record<string, Way> = {
  MY_ACTIVITIES_TAB: {visitor: 'user'},
  SEARCH_BY_STATE: {visitor: 'my'},
  SELECT_DISTRICTS: {visitor: 'my', from: 'SEARCH_BY_STATE', press: ['Selangor']},
  STORIES_SCREEN: {from: 'DEVELOPER_OPTIONS', press: ['STORIES_SCREEN', /Got it/]},
  LISTING_DETAILS_SCREEN: {with: {listing}},
  DEVELOPER_PROJECT_SCREEN: {with: {listing: {id: 25000001}, isDeveloperProject: true}},
  MEDIA_LISTING_SCREEN: {from: 'LISTING_DETAILS_SCREEN', press: [/photos$/]},
  MEDIA_GALLERY_SCREEN: {from: 'MEDIA_LISTING_SCREEN', press: [/^Photo 1/]},
  AMENITIES_SCREEN: {from: 'DEVELOPER_OPTIONS', press: ['AMENITIES_SCREEN']},
  NEARBY_POI_SCREEN: {from: 'DEVELOPER_OPTIONS', press: ['NEARBY_POI_SCREEN']},
  PRICE_INSIGHTS_SCREEN: {from: 'DEVELOPER_OPTIONS', press: ['PRICE_INSIGHTS_SCREEN']},
  TRANSACTION_HISTORY_SCREEN: {from: 'DEVELOPER_OPTIONS', press: ['TRANSACTION_HISTORY_SCREEN']},
  PROJECT_INSIGHT_SCREEN: {from: 'DEVELOPER_OPTIONS', press: ['PROJECT_INSIGHT_SCREEN']},
  EMAIL_AGENT_SCREEN: {with: {listing}},
  SEND_ENQUIRY_SCREEN: {with: {listing}},
  OTP_SCREEN: {with: {targetAccount: email}},
  LEAD_OTP_SUCCESS_SCREEN: {leadsTo: 'HOME'},
  MY_ENQUIRIES_SCREEN: {visitor: 'user'},
  AGENT_SUBCATEGORY_SCREEN: {visitor: 'th', with: {item: {code: 'location', description: 'Location specialists'}}},
  AGENT_SEARCH_RESULTS_SCREEN: {with: {agentSearchCriteria: {freetext: 'tan'}}},
  AGENT_DETAILS: ofAgent,
  AGENT_PROFILE_SCREEN: ofAgent,
  AGENT_PROFILE_SCREEN_V2: ofAgent,
  AGENT_OPERATES_DETAILS_SCREEN: {from: 'AGENT_PROFILE_SCREEN', press: [/^See \d+ more region/]},
  ABOUT_AGENT_SCREEN: {with: {title: 'About Rachel Tan', description: 'Twelve years in the East.'}},
  AGENT_VIDEO_SCREEN: {with: {title: 'About Rachel Tan', address: 'about:blank'}},
  AGENT_REVIEWS_SCREEN: {with: {title: 'Reviews of Rachel Tan', agent: {agentId: 510000}}},
  ACTIVE_LISTINGS_MAP_SCREEN: ofAgent,
  AWARDS_SCREEN: ofAgent,
  COVER_MEDIA_SCREEN: ofAgent,
  PROFILE_PHOTO_SCREEN: ofAgent,
  TRANSACTION_SCREEN: {with: {agentId: 510000, headerTitle: 'Condos mostly located in', label: 'Condos'}},
  TERMS_AND_CONDITIONS_SCREEN: {with: {agentId: 510000, title: 'Terms & Conditions'}},
  POST_SCREEN: {with: {agentId: 510000, postId: 1}},
  SHORTLIST: {visitor: 'user'},
  MY_SAVED_SEARCHES_SCREEN: {visitor: 'user'},
  MY_WATCHLISTS_SCREEN: {visitor: 'agent'},
  HIDDEN_PROPERTIES: {visitor: 'user'},
  VALUE_EDIT_SCREEN: {with: {title: 'Rename', label: 'Name', text: 'Tampines', ids: {field: 'savedSearchTitleEditField'}, limit: 50}},
  SIGN_UP_SCREEN: {with: {email}},
  SET_PASSWORD_SCREEN: {with: {email}},
  LOGIN_WITH_PASSWORD_SCREEN: {with: {email: 'demo@zorvani.example'}},
  RESET_PASSWORD_SCREEN: {with: {email}},
  PROFILE: {visitor: 'user'},
  DELETE_ACCOUNT_SCREEN: {visitor: 'user'},
  LANGUAGE_PREFERENCES_SCREEN: {visitor: 'th'},
  EMAIL_PREFERENCES_SCREEN: {visitor: 'user'},
  CLOURFLARE_ERROR_SCREEN: {with: {rayId: '7d2'}, isFailure: true},
  LOAN_DETAILS_SCREEN: {from: 'LOAN_RESULTS_SCREEN', press: [/Year 3: fixed/]},
  LOAN_RESULTS_ENQUIRY_SCREEN: {with: {isGenericEnquiry: true}},
  ELIGIBILITY_TOOL_SCREEN: {visitor: 'my'},
}

/**
 * The id is a string here, unlike in the table above. UnifiedLdp gets the object as its `listing`,
 * PropertyDetails takes it as the params themselves, and ENQUIRY_STACK repeats the same id as a
 * number within JSON, which has to be kept in step by hand.
 */
const home = {id: '41000007'}
/**
 * Several entries start from ProjectProfile and press what this project shows, down to "Picture 1
 * of 12", so another id would need the same names and just as many pictures.
 * FloorPlanInformationDetails spreads it into a listing and adds a property of its own.
 */
const project = {id: '41000002'}
/**
 * Handed over under two names: VerifyCode expects it as `recipient`, LoginWithPassword as `email`.
 */
const recipient = 'code@kelmora.example'

/** Of those in `apps/kvt/src/root/screens.ts` that need more than their name. */
export const kelmora: Record<string, Way> = {
  GreatDealsFullInformation: {from: 'ProjectProfile', press: [/^See what the developer adds|^For the first/]},
  VerifyCode: {with: {recipient, reason: 'login'}},
  LoginWithPassword: {with: {email: recipient}},
  UpdatePassword: {with: {token: 'sample'}},
  VerifySuccess: {with: {method: 'email', hasAccount: true}},
  ErrorScreen: {with: {isOffline: true}, isFailure: true},
  Confirmation: {with: {section: 'verify-email', token: 'sample'}, leadsTo: 'LoginSignUp'},
  HomeLoanScreen: {from: 'UnifiedLdp', press: [/^Est. repayment/]},
  ExploreSelector: {from: 'Search', press: ['States and areas']},
  AgentProfile: {from: 'PropertyDetails', press: [/^Vivian Yap/]},
  Organisation: {from: 'ProjectProfile', press: ['Bayu Heights']},
  AGENT_DETAILS_HOME_STACK: {with: {agentId: 520000}},
  AGENT_DETAILS_HOME_STACK_V2: {with: {agentId: 520000}},
  Enquiry: {with: {entities: [{id: '520000', name: 'Farah Izzati'}], source: 'pdp'}},
  EnquiryConfirmation: {with: {contact: {entities: [], source: 'pdp'}, isSaved: true}},
  ContentDetails: {with: {title: 'About this home', content: 'A corner house.'}},
  UnifiedLdp: {with: {listing: home}},
  LISTING_DETAILS_STACK: {with: {listing: home}},
  PropertyDetails: {with: home},
  PropertyDetailsMore: {from: 'PropertyDetails', press: ['See all details']},
  TransactionListDetails: {from: 'PropertyDetails', press: [/^See the latest \d+ sales/]},
  ENQUIRY_STACK: {with: {listingJson: '{"id": 41000007}'}},
  LOGIN_STACK_NAVIGATOR: {leadsTo: 'LoginSignUp'},
  ProjectProfile: {with: project},
  FloorPlanInformationDetails: {with: {listing: {...project, properties: [{id: '1', title: 'Type A1'}]}}},
  ChildPropertyDetails: {from: 'ProjectProfile', press: [/^Type A3/]},
  ProjectInformationDetails: {from: 'ProjectProfile', press: ['See all details']},
  PropertyGallery: {from: 'ProjectProfile', press: ['Picture 1 of 12']},
  MapDetailView: {from: 'ProjectProfile', press: ['Open the map']},
  Mortgage: {with: {price: 500_000, eventSource: 'meMortgageCalculator'}},
  AllTransactionsListing: {from: 'TransactionSearchResults', press: [/^Damansara Kayangan/, /^Show the latest/]},
  LocationSuggestion: {from: 'TransactionSearchResults', press: ['Malaysia']},
  TransactionSearchFilter: {from: 'TransactionSearchResults', press: ['Filters']},
}
