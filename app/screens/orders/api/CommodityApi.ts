import { apiClient } from '../../../services/http/HttpClient';
import type { CouponReply, OfferedCoupon, OrderReply, OrderRequest, ProductSection } from './Commodity';
import type { OrderConfig } from './OrderDetail';

const noHours = { periodMin: 0, totalPeriod: 0, totalCourse: 0 };

/** Adds what the platform leaves out. Where it names no maximum, as many hours can be bought as somebody wants. */
const withHours = <Sold extends { periodMax: number }>(sold: Sold) => ({
  ...noHours,
  ...sold,
  periodMax: sold.periodMax || Number.MAX_SAFE_INTEGER,
});

/** What can be bought, and buying it. */
export class CommodityApi {
  /** For a student of a grade, whose id the endpoint calls `id`. */
  static async getPeriodList(stuId: string, id: string) {
    const sections = await apiClient.getList<ProductSection>('commodity/list', { params: { stuId, id } });
    return sections.map((section): ProductSection => ({ ...withHours(section), children: section.children?.map(withHours) }));
  }

  /** The coupons of each product, by product id. */
  static async fetchCouponList(orders: Pick<ProductSection, 'id' | 'version'>[]) {
    const reply = await apiClient.post<CouponReply>('/commodity/select-discounts', { orders });
    return Object.fromEntries(
      (reply?.commodityDiscountDtoList ?? []).map(({ id, discountDtos }) => [
        id,
        (discountDtos ?? []).map((coupon): OfferedCoupon => ({ ...coupon, orderId: id })),
      ]),
    );
  }

  static makeOrder = (gradeId: string, stuId: string, orders: OrderRequest[]) =>
    apiClient.post<OrderReply>('/commodity/orders', { gradeId, stuId, orders });

  static orderConfigInfo = (query: { id: string; version: number; gradeId: string }) =>
    apiClient.getRecord<OrderConfig>('/commodity/orders/config', { params: query });
}
