using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// Raids are kept by their manager; the raid's scene, where it is the current one, shows them.
// TODO(ZVC_SCEN_WORLDMAP): while it is the current scene it gets the lists, details, results (with their cities) and the season too
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_MY_RAID_LIST_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        ScenManager.GetZVCRaidDataMgr().SetDataList(sPacket.myRaidDataList);
        // How many tries are left of a solo raid stands only in its details.
        foreach (var raid in sPacket.myRaidDataList)
        {
            if (ZVMRaidTemplet.Find(raid.stageID)?.DungeonTempletBase?.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_SOLO_RAID)
            {
                ZVCPacketSender.Send_ZVMPacket_RAID_DETAIL_INFO_REQ(raid.raidUID);
            }
        }
    }

    public static void OnRecv(ZVMPacket_RAID_RESULT_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ScenManager.GetZVCRaidDataMgr().SetDataList(sPacket.raidResultDataList);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_COOP_LIST_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_RAID_DETAIL_INFO_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        ScenManager.GetZVCRaidDataMgr().SetData(sPacket.raidDetailData);
        if (ScenManager.GetNowScenID() == NSI_RAID)
        {
            ScenManager.Get_ZVC_SCEN_RAID()?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_SET_COOP_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ScenManager.GetZVCRaidDataMgr().SetRaidCoopOn(sPacket.raidUID, sPacket.raidJoinDataList);
            ZVC_SCEN_RAID.ResetUI();
        }
    }

    public static void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        var cityID = RemoveRaidEvent(sPacket.raidUID);
        if (UserData is { } user && sPacket.rewardData is { } reward)
        {
            user.GetReward(reward);
            ZVCUIResult.Instance?.OpenComplexResult(reward, () => OnRaidReward(sPacket, cityID));
        }
        else
        {
            OnRaidReward(sPacket, cityID);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        sPacket.raidUids.ForEach(static uid => RemoveRaidEvent(uid));
        if (UserData is { } user && sPacket.rewardData is { } reward)
        {
            user.GetReward(reward);
            ZVCUIResult.Instance?.OpenComplexResult(reward, null);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_POINT_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.GetReward(sPacket.rewardData);
            ZVCUIResult.Instance?.OpenRewardGain(sPacket.rewardData, null, "");
        }
    }

    public static void OnRecv(ZVMPacket_RAID_SEASON_NOT sPacket)
    {
        if (sPacket.raidSeason is { } season)
        {
            ZVCRaidSeasonManager.RaidSeason = season;
            ZVC_SCEN_RAID.ResetUI();
        }
    }

    /// <summary>The raid is over for this player: back to where raids are found.</summary>
    /// <param name="cityID">-1: no city had it.</param>
    public static void OnRaidReward(ZVMPacket_RAID_RESULT_ACCEPT_ACK sPacket, int cityID)
    {
        if (ScenManager.GetNowScenID() is NSI_RAID or NSI_RAID_READY)
        {
            ScenManager.ScenChangeOrHome(NSI_WORLDMAP);
        }
    }

    static int RemoveRaidEvent(long raidUID)
    {
        var cityID = -1;
        UserData?.m_WorldmapData.RemoveEvent(ZVM_WORLDMAP_EVENT_TYPE.WET_RAID, raidUID, out cityID);
        return cityID;
    }
}
