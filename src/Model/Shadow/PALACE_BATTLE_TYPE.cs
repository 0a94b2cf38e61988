/*
 * Tells a palace's boss battles from its normal ones.
 */
namespace Veltrane.Model;

public enum PALACE_BATTLE_TYPE
{
    PBT_NORMAL,
    PBT_BOSS,
}
