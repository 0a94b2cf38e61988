/*
 * Numbers its kinds from 0 in order, so NEIT_MAX, kept last, is 6.
 */
namespace Veltrane.Model;

public enum ZVM_INVENTORY_EXPAND_TYPE
{
    NIET_NONE,
    NIET_EQUIP,
    NIET_UNIT,
    NIET_SHIP,
    NIET_OPERATOR,
    NIET_TROPHY,
    NEIT_MAX,
}
