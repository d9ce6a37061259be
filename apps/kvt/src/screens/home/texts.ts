import {textsFrom} from '@kvt/base/texts'

export const t = textsFrom({
  home_title: 'Where would you like to live?',
  home_search_placeholder: 'Place, building or station',
  recent_searches: 'Recent searches',
  recently_viewed: 'Recently viewed',
  show_all: 'Show all',
  discover: 'Discover',
  buy: 'Buy',
  rent: 'Rent',
  great_property_deals: 'Great deals',
  past_sales: 'Past sales',
  guides_and_insights: 'Good to know',
  orbix_virtual_tour: '360° tours',
})
