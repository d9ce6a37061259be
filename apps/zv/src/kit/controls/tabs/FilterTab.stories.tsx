import {useState} from 'react'
import {Icon} from '../../icons/font/Icon'
import {FilterTab} from './FilterTab'
import type {TabsProps} from './Tabs'

const buyOrRent = [
  {code: 'sale', text: 'Buy'},
  {code: 'rent', text: 'Rent'},
]

const live = (props: Partial<TabsProps>) =>
  function Live() {
    const [code, setCode] = useState('sale')
    return <FilterTab options={buyOrRent} selectedCode={code} onPress={setCode} {...props} />
  }

export const stories = [
  {title: 'Large', render: live({})},
  {title: 'Small, three options', render: live({variant: 'small', options: [...buyOrRent, {code: 'sell', text: 'Sell', isNew: true}]})},
  {
    title: 'Equal widths, icons',
    render: live({
      style: {flex: 1},
      options: [
        {code: 'sale', text: 'Price', icon: Icon.Sale},
        {code: 'psf', text: 'Per sq ft', icon: Icon.Tag},
      ],
    }),
  },
]
