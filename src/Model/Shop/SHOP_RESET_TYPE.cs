/*
 * Names when a purchase count restarts; WEEK to WEEK_SAT must stay adjacent, since ShopCustomer
 * tests them as a range.
 */
namespace Veltrane.Model;

public enum SHOP_RESET_TYPE
{
    Unlimited,
    DAY,
    WEEK,
    WEEK_SUN,
    WEEK_MON,
    WEEK_TUE,
    WEEK_WED,
    WEEK_THU,
    WEEK_FRI,
    WEEK_SAT,
    MONTH,
    FIXED,
}
