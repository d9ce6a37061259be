/** Where on our site an article stands says what it is about. */
const sections = {'/guides/': 'guides', '/property-insights/': 'lifestyle', '/news/': 'news'}

/** Something to read, as events tell of it. */
export function articleParameters({id, title, url}: {id: string; title: string; url: string}) {
  const article_section = Object.entries(sections).find(([path]) => url.includes(path))?.[1] ?? ''
  return {
    article_id: id,
    article_title: title,
    article_section,
    article_tags: '',
    item_id: id,
    item_name: title,
    item_category: article_section,
  }
}
