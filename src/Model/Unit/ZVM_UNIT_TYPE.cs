/*
 * Decides which skill table a unit's skills are checked against.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_TYPE : short
{
    NUT_INVALID,
    NUT_SYSTEM,
    NUT_NORMAL,
    NUT_SHIP,
    NUT_OPERATOR,
}
