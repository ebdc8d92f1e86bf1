import { sampleToken } from './build';

export const mockPickPointWorkload = {
  data: [{ ext_pickpoint_id: 0, limit_delivery: 0, pickpoint_id: 0, updated: '2024-06-20T11:45:37.685Z', workload: 0 }],
};

const limit = {
  area: 0,
  last_update_reason: 0,
  limit_coef: 1.2,
  pickpoint_ext_id: 0,
  shk_limit: 1700,
  shk_limit_base: 850,
  shk_limit_date: '2024-06-20T11:46:58.456Z',
  updated: '2024-06-20T11:46:58.456Z',
};
export const mockLimitCoefficients = { pickpoint_info: { additionalProp1: limit, additionalProp2: limit, additionalProp3: limit } };

const access = { token: sampleToken('point-access', 812), ttl: 864_000 };

export const mockPickPointSwitch = (shardHost: string) => ({
  access,
  refresh: { token: sampleToken('point-refresh', 803), ttl: 8_640_000 },
  url: `${shardHost}/s2`,
  centrifugo: {
    goods_channel_conn: { token: sampleToken('conn', 119), ttl: 0 },
    goods_channel_sub: { token: sampleToken('sub', 157), ttl: 0 },
  },
  ws_access: access,
});

const features = {
  is_sale_conditions_enabled: true,
  is_beta_enabled: false,
  is_use_acceptance_service_enabled: false,
  is_offline_accept_enabled: false,
  is_goods_batch_export_enabled: false,
  is_use_delivery_service_enabled: false,
  is_cell_trouble_enabled: false,
  is_one_box_type_enabled: false,
  is_new_mp_box_acceptance_enabled: true,
  is_repackaging_enabled: false,
  is_updated_courier_delivery_enabled: false,
  dynamics: {
    check_replace_mark_enabled: false,
    click_every_product_on_delivery: false,
    disable_accept_barcode: false,
    flatter_blocked_sections: false,
    flatter_show_promo_modal: false,
    is_return_after_received_enabled: false,
    just_test_flag: false,
    new_acceptance_url: false,
    no_switch: true,
    no_switch_desktop: false,
    no_switch_mobile: false,
    payment_problem_modal_enabled: true,
    remove_manual_input: false,
    shard_just_another_test_flag: true,
    shard_just_test_flag: true,
    show_capslock_enabled: false,
    show_zl_wallet_prices_enabled: false,
    test_2: false,
  },
  limits: {
    goods_pay_limit_amd: 25000,
    goods_pay_limit_br: 1620,
    goods_pay_limit_kgs: 56351,
    goods_pay_limit_kzt: 288966,
    goods_pay_limit_rub: 50000,
    goods_pay_limit_uzs: 7398023,
  },
  is_returns_verification_enabled: false,
};

export const mockGoodsPayStatus = {
  is_use_buyer_code_only_totpv2_enabled: true,
  is_use_buyer_code_only_totpv1_enabled: true,
  goods_pay: false,
  ...features,
  default: { goods_pay: true, ...features },
};

export const mockPushCountNew = { data: [{ nm: {} }] };

const uploaded = 'https://example.com/image.jpg';
export const mockFileUpload = {
  uploadedSize: 123456789,
  uuid: '123e4567-e89b-12d3-a456-426655440000',
  chunkNum: 10,
  imageUrl: uploaded,
  url: uploaded,
  error: null,
};

export const mockUserFlags = { flags: { user_is_enabled_flag_no_switch_mobile: false } };
