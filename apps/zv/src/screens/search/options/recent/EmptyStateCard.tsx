/*
 * Lays out a picture beside a title and a description, with room below the text for further
 * content from the caller.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {Picture, type PictureSource} from '@/platform/picture'

/**
 * The picture is the same for whoever uses the card; only the texts and children differ.
 */
const emptySearches: PictureSource = require('./emptySearches.svg')

interface EmptyStateCardProps {
  /**
   * Goes on the outer view, as the id of the whole group.
   */
  id?: string
  title: string
  description: string
  /** A way on. */
  children?: ReactNode
}

/** Says what a tab will hold. */
export function EmptyStateCard({id, title, description, children}: EmptyStateCardProps) {
  return (
    <View style={styles.card} {...injectGroupId(id)}>
      <Picture source={emptySearches} style={styles.picture} />
      <View style={styles.texts}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/xs" color="text/neutral/primary">
          {description}
        </Text>
        {children}
      </View>
    </View>
  )
}

/**
 * The texts take the width that the picture leaves, so a long description wraps beside it.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 28},
  picture: {width: 53, height: 62},
  texts: {flex: 1, gap: 4},
})
