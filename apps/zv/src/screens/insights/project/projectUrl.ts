/** The project's page on our web site; none without all that its address is made of. */
export function projectUrl(template: string, {projectId, projectName = ''}: {projectId?: number | string; projectName?: string}) {
  const name = projectName
    .replace(/[^\w\s-]/g, '-')
    .replace(/\s+/g, '-')
    .toLowerCase()
  if (!projectId || !name) return undefined
  return template.replace('{{projectId}}', String(projectId)).replace('{{projectName}}', name)
}
