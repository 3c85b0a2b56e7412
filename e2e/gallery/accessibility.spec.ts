import { readdirSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import path from 'node:path'
import type { AxeResults } from 'axe-core'
import { expect, test } from '../steps/fixtures'

const axe = readFileSync(createRequire(__filename).resolve('axe-core/axe.min.js'), 'utf8')

const pages = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.gallery.tsx'))
  .map(file => path.basename(file, '.gallery.tsx'))
  .sort()

const options = {
  resultTypes: ['violations'],
  rules: Object.fromEntries(
    [
      // The colours are given.
      ...['color-contrast', 'link-in-text-block'],
      // A gallery page is a piece of a screen.
      ...['landmark-one-main', 'page-has-heading-one', 'region'],
    ].map(rule => [rule, { enabled: false }]),
  ),
}

for (const name of pages) {
  test(`${name} can be used with a screen reader`, async ({ app }) => {
    const page = await app.open({ path: `/gallery/${name}?bare` })
    await expect(page.getByTestId('gallery-page').locator('> *')).not.toBeEmpty()
    await page.evaluate(axe)
    for (const colorScheme of ['light', 'dark'] as const) {
      await page.emulateMedia({ colorScheme })
      const { violations } = await page.evaluate(
        options =>
          (window as unknown as { axe: { run: (o: object) => Promise<AxeResults> } }).axe.run(
            options,
          ),
        options,
      )
      expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([])
    }
  })
}
