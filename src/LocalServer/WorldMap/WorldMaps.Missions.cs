using static Veltrane.Model.ZVM_CITY_BUILDING_STAT;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// A city's leader, mostly with a squad, is away for a while.
public sealed partial class WorldMaps
{
    const int Certain = 100;

    static ZVMPacket_WORLDMAP_CITY_MISSION_ACK StartMission(Player player, ZVMPacket_WORLDMAP_CITY_MISSION_REQ request)
    {
        var (user, city) = (player.User, CityOf(player, request.cityID));
        RefusedException.UnlessOk(city.CanStartMission(user, request.missionID, request.deckIndex));
        var mission = ZVMWorldMapManager.GetMissionTemplet(request.missionID)!;
        var squad = ZVMWorldMapManager.IsMissionLeaderOnly(mission.m_eMissionType) ? ZVMDeckIndex.None : request.deckIndex;
        if (squad != ZVMDeckIndex.None)
        {
            // In squads of other kinds stand people who may be away with another one.
            RefusedException.Unless(squad.m_eDeckType == ZVM_DECK_TYPE.NDT_NORMAL, NEC_FAIL_WORLDMAP_MISSION_INVALID_DECK);
            RefusedException.UnlessOk(ZVMWorldMapManager.IsValidDeckForWorldMapMission(user, squad, city.cityID));
        }

        Send(player, city, mission, squad, ServiceTime.UtcNow);
        return new()
        {
            cityID = city.cityID,
            missionID = mission.m_ID,
            completeTime = city.worldMapMission.completeTime,
            deckIndex = squad,
        };
    }

    static void Send(Player player, ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission, ZVMDeckIndex squad, DateTime start)
    {
        // No reply tells the start, so the record leaves it empty too.
        (city.worldMapMission.currentMissionID, city.missionDeckIndex) = (mission.m_ID, squad);
        city.worldMapMission.completeTime = start.AddMinutes(city.GetMissionMinutes(mission)).Ticks;
        player.User.m_ArmyData.GetDeckData(squad)?.SetState(ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION);
    }

    static ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_ACK CancelMission(Player player, ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ request)
    {
        var city = CityOf(player, request.cityID);
        RefusedException.UnlessOk(city.CanCancelMission(request.missionID));
        city.worldMapMission.Reset();
        ReturnSquad(player, city);
        return new() { cityID = city.cityID };
    }

    static ZVMPacket_WORLDMAP_MISSION_REFRESH_ACK RedrawMissions(Player player, ZVMPacket_WORLDMAP_MISSION_REFRESH_REQ request)
    {
        var city = CityOf(player, request.cityID);
        RefusedException.Unless(!city.HasMission(), NEC_FAIL_WORLDMAP_MISSION_DOING);
        var left = player.Pay(ZVMMain.IMI_INFORMATION, ZVMWorldMapManager.MISSION_REFRESH_REQUIRE_INFORMATION);
        city.worldMapMission.Reset(MissionOffers.Draw(city));
        return new()
        {
            cityID = city.cityID,
            stMissionIDList = city.worldMapMission.stMissionIDList,
            costItemData = left,
        };
    }

    ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK FinishMission(Player player, ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ request)
    {
        var city = CityOf(player, request.cityID);
        RefusedException.Unless(city.HasMission(), NEC_FAIL_WORLDMAP_MISSION_NOT_DOING);
        RefusedException.Unless(city.IsMissionFinished(ServiceTime.UtcNow), NEC_FAIL_WORLDMAP_MISSION_DOING);
        var mission = ZVMWorldMapManager.GetMissionTemplet(city.worldMapMission.currentMissionID)!;
        var isSuccess = RandomGenerator.Next(Certain) < ChanceOf(player, city, mission);
        // Room for the extra reward is checked even where there is none, or a refusal would tell how the mission went.
        Grants.CheckRoom(player.User, Extra(mission));
        var reward = player.Grant(Earn(player, city, mission, isSuccess));
        ReturnSquad(player, city);
        city.exp += mission.m_RewardCityEXP + (int)city.CalcBuildStat(CBS_MISSION_CITY_EXP_RATE, mission.m_RewardCityEXP);
        if (ZVMWorldMapManager.CanLevelup(city.level, city.exp, out _))
        {
            city.Levelup();
        }

        city.worldMapMission.Reset(MissionOffers.Draw(city));
        SearchSurroundings(player, city, mission);
        Report(player, mission, isSuccess);
        return new()
        {
            cityID = city.cityID,
            clearedMissionID = mission.m_ID,
            level = city.level,
            exp = city.exp,
            stMissionIDList = city.worldMapMission.stMissionIDList,
            rewardData = reward,
            isSuccess = isSuccess,
            worldMapEventGroup = city.worldMapEventGroup,
        };
    }

    static int ChanceOf(Player player, ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission)
    {
        var chance = ZVMWorldMapManager.GetMissionSuccessRate(mission, player.User.m_ArmyData, city);
        ZVCCompanyBuff.IncreaseMissioRateInWorldMap(CompanyBuffs.InForce(player.User), ref chance);
        return chance;
    }

    /// <summary>Success adds something; the rest is always paid.</summary>
    static ZVMRewardData Earn(Player player, ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission, bool isSuccess)
    {
        var reward = Grants.Make(player, isSuccess ? Extra(mission) : []);
        AddResource(ZVMMain.IMI_CREDIT, mission.m_RewardCredit, CBS_MISSION_CREDIT_RATE);
        AddResource(ZVMMain.IMI_ZERODUZE, mission.m_RewardZeroduze, CBS_MISSION_ZERODUZE_RATE);
        AddResource(ZVMMain.IMI_INFORMATION, mission.m_RewardInformation, CBS_MISSION_INFORMATION_RATE);
        var (exp, bonus) = (mission.m_RewardUnitExp, city.GetBuildStatRewardRate(CBS_MISSION_UNIT_EXP_RATE));
        var squad = player.User.m_ArmyData.GetDeckData(city.missionDeckIndex)?.m_listDeckUnitUID ?? [];
        foreach (var uid in squad.Append(city.leaderUnitUID).Distinct().Where(player.User.m_ArmyData.IsHaveUnitFromUID))
        {
            reward.AddUnitExp(uid, exp, exp * bonus / 100, bonus);
        }

        return reward;

        void AddResource(int itemId, int count, ZVM_CITY_BUILDING_STAT stat)
        {
            if (count > 0)
            {
                reward.Upsert(new ZVMItemMiscData(itemId, city.GetMissionPay(stat, count), 0, city.GetBuildStatRewardRate(stat)));
            }
        }
    }

    static IEnumerable<ZVMRewardInfo> Extra(ZVMWorldMapMissionTemplet mission) =>
        mission.m_CompleteRewardQuantity > 0
            ? [Grants.Of(mission.m_CompleteRewardType, mission.m_CompleteRewardID, mission.m_CompleteRewardQuantity)]
            : [];

    static void ReturnSquad(Player player, ZVMWorldMapCityData city)
    {
        player.User.m_ArmyData.GetDeckData(city.missionDeckIndex)?.SetState(ZVM_DECK_STATE.DECK_STATE_NORMAL);
        city.missionDeckIndex = ZVMDeckIndex.None;
    }

    static void Report(Player player, ZVMWorldMapMissionTemplet mission, bool isSuccess)
    {
        player.Report(ZVM_MISSION_COND.WORLDMAP_MISSION_CLEAR, 1, mission.m_ID);
        player.Report(ZVM_MISSION_COND.WORLDMAP_MISSION_TOTAL_LEVEL, mission.m_MissionLevel);
        player.Report(ZVM_MISSION_COND.WORLDMAP_MISSION_TOTAL_TIME, mission.m_MissionTimeInMinutes);
        if (isSuccess)
        {
            player.Report(ZVM_MISSION_COND.WORLDMAP_REWARD_SUCCESS);
        }
    }
}
