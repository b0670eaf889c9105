import { view } from './storybook.requires';

export default view.getStorybookUI({ shouldPersistSelection: false });
