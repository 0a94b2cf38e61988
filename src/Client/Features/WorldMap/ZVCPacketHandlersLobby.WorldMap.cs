/*
 * Applies the server's answers about opening branches and setting their leaders to the user's
 * data, then tells the world map. Each handler passes the error code to Check first and changes
 * nothing if that fails. The data is updated before the scene is told, so the scene finds the new
 * state.
 */
namespace Veltrane.Client;

// Branches and their leaders.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_WORLDMAP_SET_CITY_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        var city = sPacket.worldMapCityData;
        // A city that is already known keeps its old data, and the scene is not told; the cost
        // above has been booked either way.
        if (user.m_WorldmapData.worldMapCityDataMap.TryAdd(city.cityID, city))
        {
            ZVC_SCEN_WORLDMAP.OnWorldManCitySet(city.cityID, city);
        }
        else
        {
            Log.Error("FATAL : City already opened, Client-server data sync off");
        }
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_SET_LEADER_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || CityOf(sPacket.cityID) is not { } city)
        {
            return;
        }

        // A unit leads one city at most, so the city it led before gives it up: when unit 77 moves
        // from city 2 to city 5, city 2 is set to 0. The clearing comes first because both can be
        // the same city, which would otherwise end up without a leader.
        var before = UserData!.m_WorldmapData.worldMapCityDataMap.Values.FirstOrDefault(other =>
            other.leaderUnitUID != 0 && other.leaderUnitUID == sPacket.leaderUID
        );
        before?.leaderUnitUID = 0;
        city.leaderUnitUID = sPacket.leaderUID;
        ZVC_SCEN_WORLDMAP.OnCityLeaderChanged(city);
        Speak(VOICE_TYPE.VT_WORLDMAP_CHECK, UserData.m_ArmyData.GetUnitFromUID(sPacket.leaderUID));
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_COLLECT_ACK sPacket) => Check(sPacket.errorCode);

    /// <summary>Null, with an error in the log, for one without a branch.</summary>
    static ZVMWorldMapCityData? CityOf(int cityID)
    {
        // A missing user ends in the same null and the same log entry as an unknown city.
        var city = UserData?.m_WorldmapData.GetCityData(cityID);
        if (city is null)
        {
            Log.Error("FATAL : City/Area Does not exist, Cilent-Server Templet info sync off");
        }

        return city;
    }

    static void Speak(VOICE_TYPE occasion, ZVMUnitData? unit)
    {
        // There is no unit when the answer takes the leader away, and then nothing is said.
        if (unit is not null)
        {
            ZVCUIVoiceManager.PlayVoice(occasion, unit, bIgnoreShowNormalAfterLifeTimeOption: false, bShowCaption: true);
        }
    }
}
