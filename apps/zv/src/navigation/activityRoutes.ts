import {ROUTES} from '@zv/base/routes/routes'

/** Tabs of My activities and the routes of their screens, in tab order. */
export const ROUTE_KEY = {
  ENQUIRIES: ROUTES.MY_ENQUIRIES_SCREEN,
  SHORTLIST: ROUTES.SHORTLIST,
  SAVED_SEARCH: ROUTES.MY_SAVED_SEARCHES_SCREEN,
  WATCHLISTS: ROUTES.MY_WATCHLISTS_SCREEN,
  HIDDEN: ROUTES.HIDDEN_PROPERTIES,
} as const
