/*
 * Gives the guide of dives her lines and translates the sector of a dive slot into one of her
 * actions. The normal and the hard form of a sector share an action.
 */
using static Veltrane.Model.ZVM_DIVE_SECTOR_TYPE;

namespace Veltrane.Client;

/// <summary>The guide of dives.</summary>
public sealed class ZVCUINPCOperatorChloe : ZVCUINPCSpine
{
    public override NPC_TYPE NPCType => NPC_TYPE.OPERATOR_CHLOE;

    /// <summary>
    /// A null slot matches none of the sectors and falls to the last arm, as does a sector that is
    /// not listed, so the caller gets NONE and no exception.
    /// </summary>
    public static NPC_ACTION_TYPE GetNPCActionType(ZVMDiveSlot? diveSlot) =>
        diveSlot?.SectorType switch
        {
            NDST_SECTOR_BOSS or NDST_SECTOR_BOSS_HARD => NPC_ACTION_TYPE.SELECT_CORE,
            NDST_SECTOR_POINCARE or NDST_SECTOR_POINCARE_HARD => NPC_ACTION_TYPE.SELECT_RED,
            NDST_SECTOR_REIMANN or NDST_SECTOR_REIMANN_HARD => NPC_ACTION_TYPE.SELECT_PURPLE,
            NDST_SECTOR_GAUNTLET or NDST_SECTOR_GAUNTLET_HARD => NPC_ACTION_TYPE.SELECT_YELLOW,
            NDST_SECTOR_EUCLID or NDST_SECTOR_EUCLID_HARD => NPC_ACTION_TYPE.SELECT_WHITE,
            _ => NPC_ACTION_TYPE.NONE,
        };
}
