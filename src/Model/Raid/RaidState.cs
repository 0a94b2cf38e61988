/*
 * Overwrites the ids, health, expiry and flags of a raid detail record with those of the player's
 * own raid record, in place.
 */
namespace Veltrane.Model;

public static class RaidState
{
    /// <summary>Copies everything but the owner and the fighters.</summary>
    public static void CopyStateFrom(this ZVMRaidDetailData raid, ZVMMyRaidData mine)
    {
        (raid.raidUID, raid.stageID, raid.cityID, raid.seasonID) = (mine.raidUID, mine.stageID, mine.cityID, mine.seasonID);
        (raid.curHP, raid.maxHP, raid.expireDate) = (mine.curHP, mine.maxHP, mine.expireDate);
        (raid.isCoop, raid.isNew) = (mine.isCoop, mine.isNew);
    }
}
