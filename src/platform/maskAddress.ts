/**
 * Some addresses hold the geocoder's key, a buyer's code or a phone number.
 * Whatever records or reports an address passes it through here.
 */
export const maskAddress = (text: string) => text.replace(/(\b(?:apikey|buyer_code|phone)=|\/pickpoint_owner\/)[^&#?\s]+/g, '$1***');
