/*
 * Takes in the server's answers about raids. Each handler checks the error code first, where the
 * packet has one, then updates the raid manager, the season or the user's data, and only then
 * tells the screens, which read from there. Accepted rewards also take the raid's event off the
 * city that held it, and the city's id travels on to the world map.
 */
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// Raids are kept by their manager; the raid's scene, where it is the current one, and the world map show them.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_MY_RAID_LIST_ACK sPacket)
    {
        // Null in any other scene: then an error has no button action of its own here, and the
        // list is kept without being passed to the map.
        var map = ScenManager.GetNowScenID() == NSI_WORLDMAP ? ScenManager.Get_ZVC_SCEN_WORLDMAP() : null;
        // A map that waits for its raids would wait for ever.
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode, onOK_Button: map is null ? null : map.LeaveUnlessOpen))
        {
            return;
        }

        ScenManager.GetZVCRaidDataMgr().SetDataList(sPacket.myRaidDataList);
        // How many tries are left of a solo raid stands only in its details.
        foreach (var raid in sPacket.myRaidDataList)
        {
            // An unknown stage compares as null and is passed over, like a raid that is not solo.
            if (ZVMRaidTemplet.Find(raid.stageID)?.IsSolo == true)
            {
                ZVCPacketSender.Send_ZVMPacket_RAID_DETAIL_INFO_REQ(raid.raidUID);
            }
        }

        map?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_RAID_RESULT_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ScenManager.GetZVCRaidDataMgr().SetDataList(sPacket.raidResultDataList);
            ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_COOP_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_DETAIL_INFO_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            // A refusal changes no held raid, but a loaded world map still has to hear that its
            // request came to nothing.
            ZVCUIWorldMap.LoadedInstance?.OnRaidDetailRefused();
            return;
        }

        // The record is stored before the scenes are told, so that they find the new details when
        // they look the raid up.
        ScenManager.GetZVCRaidDataMgr().SetData(sPacket.raidDetailData);
        ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
        if (ScenManager.GetNowScenID() == NSI_RAID)
        {
            ScenManager.Get_ZVC_SCEN_RAID()?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_RAID_SET_COOP_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // This has to come before the reset, which makes the raid's screen read the
            // participants and the coop flag again.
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

        // The event goes first because its city id is needed on both ways below: at once without a
        // reward, or after the reward screen.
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

        // One id for each raid in the order of raidUids, with -1 where no city had the raid, so
        // both lists can be read by the same index.
        var cities = sPacket.raidUids.ConvertAll(RemoveRaidEvent);
        if (UserData is { } user && sPacket.rewardData is { } reward)
        {
            user.GetReward(reward);
            ZVCUIResult.Instance?.OpenComplexResult(reward, null);
        }

        ZVC_SCEN_WORLDMAP.OnRecv(sPacket, cities);
    }

    public static void OnRecv(ZVMPacket_RAID_POINT_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.GetReward(sPacket.rewardData);
            ZVCUIResult.Instance?.OpenRewardGain(sPacket.rewardData, null, "");
        }
        else
        {
            // The step that was clicked can be claimed again.
            ZVC_SCEN_WORLDMAP.RefreshEventList();
        }
    }

    public static void OnRecv(ZVMPacket_RAID_SEASON_NOT sPacket)
    {
        // An answer without a season leaves the known standing and the screens as they are.
        if (sPacket.raidSeason is { } season)
        {
            ZVCRaidSeasonManager.RaidSeason = season;
            ZVC_SCEN_RAID.ResetUI();
            ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
        }
    }

    /// <summary>The raid is over for this player: back to where raids are found.</summary>
    /// <param name="cityID">-1: no city had it.</param>
    public static void OnRaidReward(ZVMPacket_RAID_RESULT_ACCEPT_ACK sPacket, int cityID)
    {
        // From the two raid scenes the way back is a scene change; in any other scene the world
        // map is told directly which city lost its raid.
        if (ScenManager.GetNowScenID() is NSI_RAID or NSI_RAID_READY)
        {
            ScenManager.ScenChangeFade(NSI_WORLDMAP);
        }
        else
        {
            ZVC_SCEN_WORLDMAP.OnRecv(sPacket, cityID);
        }
    }

    static int RemoveRaidEvent(long raidUID)
    {
        // Without a user no event is looked for and the -1 stays.
        var cityID = -1;
        UserData?.m_WorldmapData.RemoveEvent(ZVM_WORLDMAP_EVENT_TYPE.WET_RAID, raidUID, out cityID);
        return cityID;
    }
}
