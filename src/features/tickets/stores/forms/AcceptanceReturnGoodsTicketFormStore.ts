import { TicketReasonId } from '@/stores/enums';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { errorIf, type FieldName, ONLY_VIDEO, type Option } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export const MAX_ROWS = 10;

const RETURNING_REASONS = [TicketReasonId.unableReturnGoods, TicketReasonId.goodsDoubled];
const ACCEPTANCE_REASONS = [TicketReasonId.noBarcodeOnGoods, TicketReasonId.goodsNotacceptedByBarcode];

const isEdited = (rows: readonly string[]) => rows.length > 1 || Boolean(rows[0]);

const emptyRowErrors = (rows: readonly string[], what: string) =>
  errorIf(
    rows.some((row) => !row.trim()),
    `Поля с ${what} обязательны для заполнения. Или заполните или удалите неиспользуемые поля`,
  );

const block = (heading: string, rows: readonly string[]) => `\n${heading}:\n${rows.join('\n')}\n`;

export class AcceptanceReturnGoodsTicketFormStore extends TicketPluggableFormStore {
  clientPhone = '';
  noBarcodeOnGoodsModalShown = false;
  boxIds: readonly string[] = [''];
  shks: readonly string[] = [''];

  setClientPhone = setter(this, 'clientPhone');
  setNoBarcodeOnGoodsModalShown = setter(this, 'noBarcodeOnGoodsModalShown');
  setBoxIds = setter(this, 'boxIds');
  setShks = setter(this, 'shks');

  constructor(...args: FormArgs) {
    super(...args);
    track(this, AcceptanceReturnGoodsTicketFormStore);
  }

  get isReturn() {
    return RETURNING_REASONS.some((id) => id === this.reasonOption?.value);
  }

  override get visibleFields(): FieldName[] {
    return this.reasonOption ? ['pickpoint', 'reason', 'files'] : ['pickpoint', 'reason'];
  }

  override get filesInputProps() {
    return ONLY_VIDEO;
  }

  override get filesErrors() {
    return errorIf(!this.filesType.length, 'Приложите видео');
  }

  override get pluggableComponentErrors() {
    const { shks, boxIds } = this;
    const shksErrors = emptyRowErrors(shks, 'ШК товаров');
    if (ACCEPTANCE_REASONS.some((id) => id === this.reasonOption?.value))
      return [...errorIf(!isEdited(shks), 'Заполните ШК товаров.'), ...shksErrors];
    if (!this.isReturn) return [];
    if (!isEdited(shks) && !isEdited(boxIds)) return ['Заполните или ШК товаров или номера коробок. Либо заполните оба типа полей.'];
    return [...(isEdited(shks) ? shksErrors : []), ...(isEdited(boxIds) ? emptyRowErrors(boxIds, 'номерами коробок') : [])];
  }

  override selectReasonOption(option?: Option) {
    if (option?.value === TicketReasonId.noBarcodeOnGoods) this.noBarcodeOnGoodsModalShown = true;
    else this.reasonOption = option;
  }

  override getCreateTicketRequestArgs() {
    const codes = !this.isReturn || isEdited(this.shks) ? block('ШК', this.shks) : '';
    const boxes = this.isReturn && isEdited(this.boxIds) ? block('№ Коробки(ок)', this.boxIds) : '';
    return { ...super.getCreateTicketRequestArgs(), description: `${this.reasonLine}${codes}${boxes}\nТелефон: ${this.clientPhone}\n` };
  }
}
