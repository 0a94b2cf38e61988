namespace Veltrane.LocalServer;

// What a city builds. A building stays when one that it needed is pulled down; it only rises no further.
public sealed partial class WorldMaps
{
    /// <summary>No reply tells a building's uid, so the record has none either.</summary>
    static ZVMPacket_WORLDMAP_BUILD_ACK Build(Player player, ZVMPacket_WORLDMAP_BUILD_REQ request)
    {
        RefusedException.UnlessOk(ZVMWorldMapManager.CanBuild(player.User, request.cityID, request.buildID));
        CityOf(player, request.cityID).AddBuild(new() { id = request.buildID, level = 1 });
        return new()
        {
            cityID = request.cityID,
            buildID = request.buildID,
            costItemDataList = PayFor(player, request.buildID, 1),
        };
    }

    static ZVMPacket_WORLDMAP_BUILD_LEVELUP_ACK Raise(Player player, ZVMPacket_WORLDMAP_BUILD_LEVELUP_REQ request)
    {
        RefusedException.UnlessOk(ZVMWorldMapManager.CanLevelUpBuilding(player.User, request.cityID, request.buildID));
        var building = CityOf(player, request.cityID).GetBuildingData(request.buildID)!;
        building.level++;
        return new()
        {
            cityID = request.cityID,
            worldMapCityBuildingData = building,
            costItemDataList = PayFor(player, building.id, building.level),
        };
    }

    static ZVMPacket_WORLDMAP_BUILD_EXPIRE_ACK PullDown(Player player, ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ request)
    {
        RefusedException.UnlessOk(ZVMWorldMapManager.CanExpireBuilding(player.User, request.cityID, request.buildID));
        var city = CityOf(player, request.cityID);
        var cost = ZVMWorldMapManager.GetCityBuildingTemplet(request.buildID, city.GetBuildingData(request.buildID)!.level)!.ClearCostItem;
        city.RemoveBuild(request.buildID);
        return new()
        {
            cityID = request.cityID,
            buildID = request.buildID,
            itemData = player.Pay(cost.ItemID, cost.Count),
        };
    }

    static List<ZVMItemMiscData> PayFor(Player player, int buildingID, int level) =>
        player.Pay(
            ZVMWorldMapManager
                .GetCityBuildingTemplet(buildingID, level)!
                .BuildCostItems.Select(static cost => (cost.ItemID, (long)cost.Count))
        );
}
