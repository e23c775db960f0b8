export {ErrorBoundary} from '#/view/components/atoms/ErrorBoundary';
