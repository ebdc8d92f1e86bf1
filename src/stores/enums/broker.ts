export enum MessageBrokerCommandType {
  acceptGoods = 'acceptGoods',
  setCellManually = 'setCellManually',
  deliveryGoods = 'deliveryGoods',
}
