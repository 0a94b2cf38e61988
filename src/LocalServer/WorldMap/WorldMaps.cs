using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The branches that a company opens in other cities: their leaders, and the missions that earn something meanwhile.</summary>
public sealed partial class WorldMaps : Feature
{
    public WorldMaps(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_WORLDMAP_SET_CITY_REQ>(OpenCity);
        Change<ZVMPacket_WORLDMAP_SET_LEADER_REQ>(SetLeader);
        Change<ZVMPacket_WORLDMAP_CITY_MISSION_REQ>(StartMission);
        Change<ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ>(CancelMission);
        Change<ZVMPacket_WORLDMAP_MISSION_REFRESH_REQ>(RedrawMissions);
        Change<ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ>(FinishMission);
        Change<ZVMPacket_WORLDMAP_BUILD_REQ>(Build);
        Change<ZVMPacket_WORLDMAP_BUILD_LEVELUP_REQ>(Raise);
        Change<ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ>(PullDown);
        Change<ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ>(GiveUpEvent);
        Change<ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ>(ClearAwayDive);
    }

    /// <summary>The player's branch there.</summary>
    static ZVMWorldMapCityData CityOf(Player player, int cityID) =>
        player.User.m_WorldmapData.GetCityData(cityID) ?? throw new RefusedException(NEC_FAIL_WORLDMAP_INVALID_CITY_ID);

    /// <summary>Without its command post nothing could ever be built there.</summary>
    internal static ZVMWorldMapCityData Found(ZVMUserData user, int cityID)
    {
        var city = new ZVMWorldMapCityData
        {
            cityID = cityID,
            level = 1,
            missionDeckIndex = ZVMDeckIndex.None,
        };
        city.AddBuild(new() { id = ZVMWorldMapManager.CITY_COMMAND_BUILDING_ID, level = 1 });
        city.worldMapMission.Reset(MissionOffers.Draw(city));
        user.m_WorldmapData.worldMapCityDataMap.Add(cityID, city);
        return city;
    }

    static ZVMPacket_WORLDMAP_SET_CITY_ACK OpenCity(Player player, ZVMPacket_WORLDMAP_SET_CITY_REQ request)
    {
        var (user, cities) = (player.User, player.User.m_WorldmapData);
        RefusedException.UnlessOk(cities.CanOpenCity(ZVMWorldMapManager.GetCityTemplet(request.cityID), user, request.isCash));
        var price = ZVMWorldMapManager.GetCityOpenCost(cities, request.isCash);
        var left = player.Pay(request.isCash ? ZVMMain.IMI_QUARTZ : ZVMMain.IMI_CREDIT, price);
        var city = Found(user, request.cityID);
        player.Report(ZVM_MISSION_COND.WORLDMAP_BRANCH_NUMBER);
        return new() { worldMapCityData = city, costItemData = left };
    }

    static ZVMPacket_WORLDMAP_SET_LEADER_ACK SetLeader(Player player, ZVMPacket_WORLDMAP_SET_LEADER_REQ request)
    {
        var city = CityOf(player, request.cityID);
        RefusedException.UnlessOk(ZVMWorldMapManager.CanSetLeader(player.User, request.leaderUID));
        RefusedException.Unless(!city.HasMission(), NEC_FAIL_WORLDMAP_MISSION_DOING);
        city.leaderUnitUID = request.leaderUID;
        return new() { cityID = city.cityID, leaderUID = request.leaderUID };
    }
}
