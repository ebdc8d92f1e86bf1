import type { BuyerCodeHashes, BuyerId } from '@/api/requests/goods.types';

export class BuyerCodeHash {
  private constructor(
    readonly codeHash: string,
    readonly date: string,
    readonly buyerId?: number,
    readonly buyerSid?: string,
  ) {}

  static create({ buyerId, buyerSid, dateCodeHash }: BuyerCodeHashes) {
    return dateCodeHash.map(({ codeHash, date }) => new BuyerCodeHash(codeHash, date, buyerId, buyerSid));
  }

  get codeHashId() {
    return `${this.codeHash}-${Date.parse(this.date)}`;
  }

  get id(): BuyerId | undefined {
    return this.buyerSid || this.buyerId;
  }
}
