import {textsFrom} from '@kvt/base/texts'
import {type CountOption, filterOptions, type Option, ROOM} from '../filterOptions'
import {type FiltersModel, withChoice} from '../FiltersModel'
import {Choices} from './Choices'

const t = textsFrom({
  any: 'Any',
  furnishing: 'Furnishing',
  tenure_type: 'Tenure',
  filter_room_type: 'Room type',
  bedrooms: 'Bedrooms',
  bathrooms: 'Bathrooms',
  car_parks: 'Car parks',
})

interface ControlProps {
  filters: FiltersModel
  onChange: (filters: FiltersModel) => void
}

const ANY = ''

const coded =
  (field: 'furnishing' | 'tenure' | 'roomType', key: 'furnishing' | 'tenure_type' | 'filter_room_type', options: readonly Option[]) =>
  ({filters, onChange}: ControlProps) => (
    <Choices
      title={t(key)}
      options={[{id: ANY, title: t('any')}, ...options]}
      chosen={filters[field] ?? ANY}
      onChange={id => onChange(withChoice(filters, {[field]: id || null}))}
    />
  )

const counted =
  (
    field: 'bedroomRange' | 'bathroomRange' | 'carParkRange',
    key: 'bedrooms' | 'bathrooms' | 'car_parks',
    options: readonly CountOption[],
  ) =>
  ({filters, onChange, withRooms = false}: ControlProps & {withRooms?: boolean}) => (
    <Choices
      title={t(key)}
      options={options.filter(({min}) => withRooms || min !== ROOM).map(({min, title}) => ({id: min ?? ANY, title}))}
      chosen={filters[field].min ?? ANY}
      onChange={id => {
        const {min, max} = options.find(option => (option.min ?? ANY) === id)!
        onChange(withChoice(filters, {[field]: min === null ? {} : {min, max}}))
      }}
    />
  )

export const Furnishing = coded('furnishing', 'furnishing', filterOptions.furnishing)
export const TenureType = coded('tenure', 'tenure_type', filterOptions.tenure)
export const RoomType = coded('roomType', 'filter_room_type', filterOptions.roomType)
export const Bedrooms = counted('bedroomRange', 'bedrooms', filterOptions.bedrooms)
export const Bathrooms = counted('bathroomRange', 'bathrooms', filterOptions.bathrooms)
export const Carparks = counted('carParkRange', 'car_parks', filterOptions.carparks)
