/** Plain modules are tested without a document, whose history the application would follow. */
jest.mock('#/services/history', () => ({
  history: {listen: jest.fn(), location: {pathname: '', search: ''}, push: jest.fn()},
}));
