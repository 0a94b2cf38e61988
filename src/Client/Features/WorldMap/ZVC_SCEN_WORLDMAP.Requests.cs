/*
 * Judges the map's requests by the player's own record before they go out; SendIf takes the
 * verdict together with the packet. Starting or cancelling a mission first looks up the city
 * through CityOf and stops when there is none. Finishing a mission has a path of its own, because
 * m_bWaitingCompleteAck has to hold back further requests until the reply, a new login or a
 * reopened map clears it.
 */
using static Veltrane.Client.ZVCPacketSender;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// What the map and its panels ask of the server. What the rules refuse is told the player, and never sent.
public sealed partial class ZVC_SCEN_WORLDMAP
{
    /// <summary>A mission is being finished; the next one waits until its result is closed.</summary>
    bool m_bWaitingCompleteAck;

    /// <summary>
    /// A player has to be logged in, as the rules read his record; the same holds for setting a
    /// leader and refreshing missions.
    /// </summary>
    public static void Send_ZVMPacket_WORLDMAP_SET_CITY_REQ(int cityID, bool bCash) =>
        SendIf(
            User!.m_WorldmapData.CanOpenCity(ZVMWorldMapManager.GetCityTemplet(cityID), User, bCash),
            new ZVMPacket_WORLDMAP_SET_CITY_REQ { cityID = cityID, isCash = bCash }
        );

    /// <param name="leaderUID">0 leaves the city without one.</param>
    public static void Send_ZVMPacket_WORLDMAP_SET_LEADER_REQ(int cityID, long leaderUID) =>
        SendIf(
            ZVMWorldMapManager.CanSetLeader(User!, leaderUID),
            new ZVMPacket_WORLDMAP_SET_LEADER_REQ { cityID = cityID, leaderUID = leaderUID }
        );

    /// <summary>
    /// A city found by CityOf also proves that User is set, so the rule can rely on it.
    /// </summary>
    public static void Send_ZVMPacket_WORLDMAP_CITY_MISSION_REQ(int cityID, int missionID, ZVMDeckIndex deckIndex)
    {
        if (CityOf(cityID) is { } city)
        {
            SendIf(
                city.CanStartMission(User!, missionID, deckIndex),
                new ZVMPacket_WORLDMAP_CITY_MISSION_REQ
                {
                    cityID = cityID,
                    missionID = missionID,
                    deckIndex = deckIndex,
                }
            );
        }
    }

    /// <summary>
    /// The city's own rule judges missionID, so the caller has to name the mission it means to
    /// stop.
    /// </summary>
    public static void Send_ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ(int cityID, int missionID)
    {
        if (CityOf(cityID) is { } city)
        {
            SendIf(
                city.CanCancelMission(missionID),
                new ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ { cityID = cityID, missionID = missionID }
            );
        }
    }

    /// <summary>
    /// The verdict rests on the price alone, counted in IMI_INFORMATION; a shortage is reported
    /// with the code for insufficient cash.
    /// </summary>
    public static void Send_ZVMPacket_WORLDMAP_MISSION_REFRESH_REQ(int cityID) =>
        SendIf(
            User!.CheckPrice(ZVMWorldMapManager.MISSION_REFRESH_REQUIRE_INFORMATION, ZVMMain.IMI_INFORMATION)
                ? NEC_OK
                : NEC_FAIL_INSUFFICIENT_CASH,
            new ZVMPacket_WORLDMAP_MISSION_REFRESH_REQ { cityID = cityID }
        );

    /// <summary>One at a time: the map and the open city both notice that a mission has ended.</summary>
    public void Send_ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ(int cityID)
    {
        // The flag is tested first, so a repeated call ends quietly, without a lookup or a message
        // to the player.
        if (m_bWaitingCompleteAck || CityOf(cityID) is not { worldMapMission: var mission })
        {
            return;
        }

        // Mission 0 means that none is running, and is ruled out before completeTime is read. A
        // running mission that ends in a minute gives NEC_FAIL_WORLDMAP_MISSION_DOING; once its
        // time has passed, NEC_OK.
        var refusal =
            mission.currentMissionID == 0 ? NEC_FAIL_WORLDMAP_MISSION_NOT_DOING
            : !ZVCSynchronizedTime.IsFinished(mission.completeTime) ? NEC_FAIL_WORLDMAP_MISSION_DOING
            : NEC_OK;
        if (refusal == NEC_OK)
        {
            // The flag takes the result of the sending: if the packet did not go out, no reply
            // will come to clear it, and the request can be made again.
            m_bWaitingCompleteAck = ZVCPacketSender.Send_ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ(cityID);
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(refusal);
        }
    }

    /// <summary>
    /// This and the next two requests hand the rule a player who may be missing, so the rule has to
    /// answer for that case too.
    /// </summary>
    public static void Send_ZVMPacket_WORLDMAP_BUILD_REQ(int cityID, int buildingID) =>
        SendIf(
            ZVMWorldMapManager.CanBuild(User, cityID, buildingID),
            new ZVMPacket_WORLDMAP_BUILD_REQ { cityID = cityID, buildID = buildingID }
        );

    public static void Send_ZVMPacket_WORLDMAP_BUILD_LEVELUP_REQ(int cityID, int buildingID) =>
        SendIf(
            ZVMWorldMapManager.CanLevelUpBuilding(User, cityID, buildingID),
            new ZVMPacket_WORLDMAP_BUILD_LEVELUP_REQ { cityID = cityID, buildID = buildingID }
        );

    public static void Send_ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ(int cityID, int buildingID) =>
        SendIf(
            ZVMWorldMapManager.CanExpireBuilding(User, cityID, buildingID),
            new ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ { cityID = cityID, buildID = buildingID }
        );

    /// <summary>
    /// Null means that no player is logged in or that his record has no such city. Either is logged
    /// here, so callers only have to stop.
    /// </summary>
    static ZVMWorldMapCityData? CityOf(int cityID)
    {
        var city = User?.m_WorldmapData.GetCityData(cityID);
        if (city is null)
        {
            Log.Error($"city data is null - {cityID}");
        }

        return city;
    }
}
