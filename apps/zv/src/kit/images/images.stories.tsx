/*
 * Makes one story for each export of `images`, so a picture added there shows up here by itself.
 */
import type {ReactElement} from 'react'
import {Picture} from '@/platform/picture'
import * as images from './images'

export const stories: {title: string; render: () => ReactElement}[] = Object.entries(images).map(([title, source]) => ({
  title,
  render: () => <Picture source={source} contentFit="contain" style={{width: 130, height: 130}} />,
}))
