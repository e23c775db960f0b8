import {configure, fireEvent} from '@testing-library/react';

configure({testIdAttribute: 'data-testid'});

export {act, render, screen, waitFor, within} from '@testing-library/react';

export const press = (element: HTMLElement) => fireEvent.click(element);
export const type = (element: HTMLElement, text: string) =>
  fireEvent.change(element, {target: {value: text}});
