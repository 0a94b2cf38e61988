/*
 * Looks up and ranks the fighters of a raid's details, and fills those details from the player's
 * own raid or from a result.
 */
namespace Veltrane.Client;

public static class ZVMRaidDetailDataEx
{
    public static void SortJoinDataByDamage(this ZVMRaidDetailData raid) => raid.raidJoinDataList?.Sort(ZVMCoopRaidDataEx.Comp);

    /// <summary>
    /// Null both for a missing list and for someone who has not joined; AreSoloTriesUsed then
    /// compares null with the limit, which is false.
    /// </summary>
    public static ZVMRaidJoinData? FindJoinData(this ZVMRaidDetailData raid, long userUID) =>
        raid.raidJoinDataList?.Find(participant => participant?.userUID == userUID);

    /// <summary>Whether a solo raid has no tries left, so that the boss has won.</summary>
    public static bool AreSoloTriesUsed(this ZVMRaidDetailData raid) =>
        ZVMRaidTemplet.Find(raid.stageID) is { IsSolo: true } stage
        && raid.FindJoinData(ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0)?.tryCount >= stage.RaidTryCount;

    public static void DeepCopyFromSource(this ZVMRaidDetailData raid, ZVMMyRaidData mine)
    {
        raid.CopyStateFrom(mine);
        // The player owns this raid; without user data the owner already in place is kept.
        raid.userUID = ZVCScenManager.CurrentUserData()?.m_UserUID ?? raid.userUID;
    }

    /// <summary>
    /// The list of fighters is shared with the result, so sorting one reorders the other.
    /// </summary>
    public static void DeepCopyFromSource(this ZVMRaidDetailData raid, ZVMRaidResultData result)
    {
        (raid.raidUID, raid.stageID, raid.cityID, raid.seasonID) = (result.raidUID, result.stageID, result.cityID, result.seasonID);
        (raid.curHP, raid.maxHP, raid.expireDate) = (result.curHP, result.maxHP, result.expireDate);
        (raid.isCoop, raid.isNew) = (result.isCoop, false);
        (raid.userUID, raid.friendCode, raid.raidJoinDataList) = (result.userUID, result.friendCode, result.raidJoinDataList);
    }
}
