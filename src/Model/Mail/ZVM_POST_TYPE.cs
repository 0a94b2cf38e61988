/*
 * Kinds of mail, numbered from 0 by position, so inserting a name renumbers those after it.
 */
namespace Veltrane.Model;

public enum ZVM_POST_TYPE
{
    NORMAL,
    ANNOUNCEMENT,
    SYSTEM,
    GM,
    REWARD_EVENT,
    SHOP_PURCHASE,
    WEB_COUPON,
    OFFERWAL,
    ON_TIME_EVENT,
    TESSAL_COUPON,
}
