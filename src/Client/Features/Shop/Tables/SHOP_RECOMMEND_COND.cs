/*
 * Names the conditions that a banner row can set in m_DisplayCond.
 */
namespace Veltrane.Client;

public enum SHOP_RECOMMEND_COND
{
    NONE,
    PURCHASE_ABLE,
    PURCHASE_ABLE_TIME,
}
