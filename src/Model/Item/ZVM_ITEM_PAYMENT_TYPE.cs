/*
 * Payment kinds stored in one byte, numbered 0 to 2 by position.
 */
namespace Veltrane.Model;

public enum ZVM_ITEM_PAYMENT_TYPE : byte
{
    NIPT_FREE,
    NIPT_PAID,
    NIPT_BOTH,
}
