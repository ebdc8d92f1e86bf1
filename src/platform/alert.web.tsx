export { AlertHost, drawAlert as showAlert } from './drawnAlert';
