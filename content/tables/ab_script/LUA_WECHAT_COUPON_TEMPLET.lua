-- Only a regional publisher has coupons.
WECHAT_COUPON_TEMPLET = {}
