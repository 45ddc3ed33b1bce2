export { createPhoneServices as createAppServices } from './phone/phone-services';
