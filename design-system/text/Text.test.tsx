import {render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Text} from './Text'

test.each<[string, ReactNode, string]>([
  ['as a service words it', 'RM 2,300 /mo', 'RM_2,300 /mo'],
  ['of a range', 'S$ 1,060,000 - S$ 1,280,000', 'S$_1,060,000 - S$_1,280,000'],
  ['put together from pieces', ['From ', '฿ ', 12_000], 'From ฿_12000'],
])('a sum stays with its currency: %s', (_, children, expected) => {
  render(<Text testID="text">{children}</Text>)
  expect(screen.getByTestId('text').textContent.replaceAll('\u00a0', '_')).toBe(expected)
})
