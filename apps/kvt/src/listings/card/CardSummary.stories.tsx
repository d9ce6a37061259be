import type {Listing} from '../Listing'
import {CardSummary} from './CardSummary'

const flat: Listing = {
  id: '1',
  channels: ['rent'],
  locationTitle: 'Akasia Court',
  propertyType: 'Condominium',
  prices: [{type: 'rent', min: 2400, max: 2400}],
  address: {locality: 'Subang Jaya, Selangor'},
  attributes: {bedroom: '3', bathroom: '2', carPark: '1', builtUp: '1,050', furnishing: 'Fully furnished', minimumStay: '12 months'},
  organisations: [{id: '1', name: 'Damai Homes'}],
}

const project: Listing = {
  id: '2',
  channels: ['new'],
  title: 'Residensi Melati',
  propertyType: 'Serviced residence',
  tier: 4,
  prices: [{type: 'new', min: 480_000, max: 910_000}],
  address: {locality: 'Cheras, Kuala Lumpur'},
  attributes: {builtUp: '650 - 1,200'},
  greatDeal: {dealTag: 'Free legal fees'},
  organisations: [{id: '2', name: 'Melati Land'}],
  rates: [
    {layout: 'Type A, 2 bedrooms', price: {type: 'new', min: 480_000}},
    {layout: 'Type B, 3 bedrooms', price: {type: 'new', min: 690_000, max: 910_000}},
  ],
}

export const stories = [
  {title: 'A home', render: () => <CardSummary listing={flat} />},
  {
    title: 'A home, and how long one stays at least',
    render: () => <CardSummary listing={flat} fields={['generalFeatures', 'builtUpSize', 'propertyType', 'owner', 'minimumStay']} />,
  },
  {title: 'A project', render: () => <CardSummary listing={project} />},
  {
    title: 'A project with its types of home, and what the loan costs',
    render: () => (
      <CardSummary listing={project} fields={['dealTag', 'monthlyRepayment', 'owner', 'propertyType', 'builtUpSize', 'roomTypes']} />
    ),
  },
]
