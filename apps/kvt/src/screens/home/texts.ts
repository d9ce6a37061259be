/*
 * Holds the wording of the home screen by key and exports `t`, through which the sections look it
 * up; whoever renames a key has to change its callers as well.
 */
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
  popular_area_in: 'Popular places',
  recommendation_building_title: 'Buildings for you',
  recommendation_area_title: 'Places for you',
  past_sales: 'Past sales',
  guides_and_insights: 'Good to know',
  orbix_virtual_tour: '360° tours',
})
