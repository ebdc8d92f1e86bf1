export class ReturnedBoxStore {}
