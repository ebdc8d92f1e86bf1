export { wifi } from './wifi.web';
