/*
 * Sorts game types into PvP and the rest, partly by a range, so the order of the enum's members
 * matters.
 */
namespace Veltrane.Model;

/// <summary>A battle.</summary>
public partial class ZVMGame
{
    public static bool IsPVP(ZVM_GAME_TYPE gameType) => gameType
        is ZVM_GAME_TYPE.NGT_PVP_RANK
        or ZVM_GAME_TYPE.NGT_ASYNC_PVP
        or (>= ZVM_GAME_TYPE.NGT_PVP_PRIVATE and <= ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC);
}
