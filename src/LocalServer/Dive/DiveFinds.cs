using static Veltrane.Model.ZVM_DIVE_EVENT_TYPE;

namespace Veltrane.LocalServer;

/// <summary>What dives bring: on the way, and at the bottom.</summary>
static class DiveFinds
{
    const int HarbourFinds = 2;
    const int RareFinds = 6;
    const int Recruits = 7;

    /// <summary>Null where there is nothing to take along.</summary>
    public static ZVMRewardData? Grant(Player player, ZVM_DIVE_EVENT_TYPE met)
    {
        var group = met switch
        {
            NDET_ITEM or NDET_BEACON_ITEM => HarbourFinds,
            NDET_LOSTSHIP_ITEM => RareFinds,
            NDET_UNIT or NDET_LOSTSHIP_UNIT or NDET_BEACON_UNIT => Recruits,
            _ => 0,
        };
        if (ZVMRewardManager.GetRewardGroup(group)?.Decide()?.ToRewardInfo() is not { } found)
        {
            return null;
        }

        // A unit for whom the barracks have no room leaves an item instead.
        return Grants.HasRoom(player.User, [found]) ? player.Grant(found) : Grant(player, NDET_ITEM);
    }

    /// <summary>The boss has fallen: what the table promises, what the artifacts are worth, and the share of a jump.</summary>
    public static void Pay(Player player, ZVMDiveSyncData answer, bool isJump)
    {
        var dive = player.User.m_DiveGameData!;
        var (stage, artifacts) = (dive.Floor!.Templet!, dive.Player!.PlayerBase.Artifacts);
        answer.RewardData = player.Grant(
            stage
                .FirstRewardList.Where(static one => one.FIRSTREWARD_TYPE != ZVM_REWARD_TYPE.RT_NONE)
                .Select(static one => Grants.Of(one.FIRSTREWARD_TYPE, one.FIRSTREWARD_ID, one.FIRSTREWARD_QUANTITY))
        );
        if (artifacts.Sum(static id => ZVMDiveArtifactTemplet.Find(id)?.ReturnPrice ?? 0) is > 0 and var price)
        {
            answer.ArtifactRewardData = player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMCommonConst.DiveArtifactReturnItemId, price);
        }

        if (isJump)
        {
            var storm = player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMDiveTemplet.DiveStormRewardMiscId, dive.Floor.GetDiveStormRewardCount());
            answer.StormMiscReward = storm.miscItemDataList[0];
        }

        player.User.KeepDiveClear(stage);
    }
}
