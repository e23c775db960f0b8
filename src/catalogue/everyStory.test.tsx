import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import {act, render} from '#/testing';
import {AppProviders} from '#/view/AppRoot/AppProviders';
import {initialState} from './initialState';
import {createMockStore} from './mockStore';
import {Stage} from './Stage';
import {arrange} from './shelves';

// The browser's document of tests has no canvas, which the player looks for.
jest.mock('#/view/components/pictures/Animation', () => ({Animation: () => null}));

const views = join(__dirname, '../view');
const files = readdirSync(views, {recursive: true})
  .map(String)
  .filter(file => file.endsWith('stories.tsx'));

/** React's warnings count too, as does what an error boundary has caught. */
test.each(files)('%s draws', async file => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  for (const {components} of arrange(require(join(views, file)).default)) {
    for (const story of components.flatMap(({stories}) => stories)) {
      const {unmount} = await render(
        <AppProviders store={createMockStore(initialState)}>
          <Stage story={story} />
        </AppProviders>,
      );
      await act(async () => undefined);
      unmount();
      expect([story.id, ...report.mock.calls.flat()]).toEqual([story.id]);
    }
  }
});
