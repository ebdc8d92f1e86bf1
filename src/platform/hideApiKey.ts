/** The geocoder's key stands in the address of each of its requests. Whatever records or reports an address passes it through here. */
export const hideApiKey = (text: string) => text.replace(/(\bapikey=)[^&#\s]+/g, '$1***');
