/*
 * Applies the server's answers on building, raising and removing to the local city and inventory,
 * then tells the scene which building changed. Each handler first checks the error code and then
 * finds the city; if either fails, neither the city nor the inventory is touched.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_WORLDMAP_BUILD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && BuildingSite(sPacket.cityID) is { } city)
        {
            UserData!.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            // The answer carries only the building's ID, so the record is made here, starting at
            // level 1.
            city.AddBuild(new() { id = sPacket.buildID, level = 1 });
            ZVC_SCEN_WORLDMAP.CityBuildingChanged(city, sPacket.buildID);
        }
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_BUILD_LEVELUP_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && BuildingSite(sPacket.cityID) is { } city)
        {
            // Here the server sends the whole record, so the new level is taken over and not
            // counted up locally.
            city.UpdateBuildingData(sPacket.worldMapCityBuildingData);
            UserData!.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            ZVC_SCEN_WORLDMAP.CityBuildingChanged(city, sPacket.worldMapCityBuildingData.id);
        }
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_BUILD_EXPIRE_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && BuildingSite(sPacket.cityID) is { } city)
        {
            city.RemoveBuild(sPacket.buildID);
            UserData!.m_InventoryData.UpdateItemInfo(sPacket.itemData);
            // Passes 0 because the building is gone and there is no ID left to point to.
            ZVC_SCEN_WORLDMAP.CityBuildingChanged(city, 0);
        }
    }

    /// <summary>
    /// A missing user ends up here as a missing city. The player gets a box, the log gets an entry,
    /// and null makes the caller skip its changes. A city that is returned proves that UserData was
    /// there.
    /// </summary>
    static ZVMWorldMapCityData? BuildingSite(int cityID)
    {
        var city = UserData?.m_WorldmapData.GetCityData(cityID);
        if (city is null)
        {
            ZVCPopupOKCancel.OpenOKBox(NEC_FAIL_WORLDMAP_INVALID_CITY_ID);
            Log.Error("FATAL : City not exist. Client-Server data sync off");
        }

        return city;
    }
}
