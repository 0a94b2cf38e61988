/*
 * Carries out the server's answers on starting, cancelling, refreshing and completing a city's
 * mission. Each handler updates the city first, then its squad where one is involved, and then
 * tells the scene. The squad is found through the city's missionDeckIndex, so whatever needs the
 * squad has to run before BringSquadHome clears that index. On completion a new event is only
 * reserved by Announce, and ShowNews presents it once the result screen calls back.
 */
using static Veltrane.Client.ZVC_WORLD_MAP_WARNING_TYPE;
using static Veltrane.Model.ZVM_DECK_STATE;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

// A city's missions. A squad that is away is busy until it comes home or is called back.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_WORLDMAP_CITY_MISSION_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || CityOf(sPacket.cityID) is not { worldMapMission: var mission } city)
        {
            return;
        }

        (mission.completeTime, mission.currentMissionID, city.missionDeckIndex) = (
            sPacket.completeTime,
            sPacket.missionID,
            sPacket.deckIndex
        );
        // Has to follow the assignment above, since the squad is looked up by the deck index just
        // stored in the city.
        SetSquadState(city, DECK_STATE_WORLDMAP_MISSION);
        ZVC_SCEN_WORLDMAP.CityDataUpdated(city);
        Speak(VOICE_TYPE.VT_WORLDMAP_MISSION_START, WhoIsAway(city));
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || CityOf(sPacket.cityID) is not { } city)
        {
            return;
        }

        city.worldMapMission.Reset();
        BringSquadHome(city);
        ZVC_SCEN_WORLDMAP.CityDataUpdated(city);
        // The local notices for finished missions are worked out again, because this mission will
        // no longer finish.
        ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.WORLD_MAP_MISSION_COMPLETE, bForce: true);
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_MISSION_REFRESH_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && CityOf(sPacket.cityID) is { } city)
        {
            UserData!.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
            // Only the missions on offer are replaced; the handler leaves the current mission and
            // its completion time as they are.
            city.worldMapMission.stMissionIDList = sPacket.stMissionIDList;
            ZVC_SCEN_WORLDMAP.CityDataUpdated(city);
        }
    }

    public static void OnRecv(ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || CityOf(sPacket.cityID) is not { } city)
        {
            // An open city would ask again at once, and be refused again. From the map the player does, once there is room or time.
            ZVC_SCEN_WORLDMAP.CloseCityManageUI();
            // The scene is told of a refused answer as well, so that it can take another finish.
            AllowNextFinish();
            return;
        }

        // WhoIsAway has to be asked now: BringSquadHome clears the deck index, and the squad's
        // leader could not be found through it afterwards.
        var (user, reward, returned) = (UserData!, sPacket.rewardData ?? new(), WhoIsAway(city));
        // Built while the city still holds its old experience and level; the new values are passed
        // beside it.
        var result = ZVCUIResult.MakeCityMissionCompleteUIData(
            user.m_ArmyData,
            city,
            reward,
            sPacket.exp,
            sPacket.level,
            sPacket.isSuccess
        );
        // Has to be read before the city's event group is overwritten. An event counts as news
        // only if the city had none: going from 0 to 7 is announced, while a city that already had
        // 7 stays quiet, though its group is still updated.
        var news = city.worldMapEventGroup.worldmapEventID == 0 ? sPacket.worldMapEventGroup : null;
        city.worldMapMission.Reset(sPacket.stMissionIDList);
        (city.exp, city.level, city.worldMapEventGroup) = (sPacket.exp, sPacket.level, sPacket.worldMapEventGroup);
        user.GetReward(reward);
        BringSquadHome(city);
        ZVC_SCEN_WORLDMAP.CityDataUpdated(city);
        Speak(VOICE_TYPE.VT_WORLDMAP_MISSION_COMPLETE, returned);
        // The open box may ask something about the mission that is over.
        ZVCPopupOKCancel.ClosePopupBox();
        // With no news the result screen gets AllowNextFinish directly; with news it gets
        // ShowNews, which ends with the same call.
        var hasNews = news is not null && Announce(news, city.cityID);
        ZVCUIResult.Instance?.OpenCityMissionResult(result, hasNews ? ShowNews : AllowNextFinish);
    }

    /// <summary>The map tells of it when the result has been read.</summary>
    /// <returns>False where nothing has turned up, or nothing that the tables know.</returns>
    static bool Announce(ZVMWorldMapEventGroup news, int cityID)
    {
        if (ZVMWorldMapEventTemplet.Find(news.worldmapEventID) is not { eventType: var type })
        {
            return false;
        }

        ZVC_SCEN_WORLDMAP.CityEventSpawned(cityID);
        // Only a raid makes the client ask for a further list; a dive needs no request here.
        if (type == WET_RAID)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_RAID_LIST_REQ();
        }

        var warning = type switch
        {
            WET_RAID => NWMWT_RAID,
            WET_DIVE => NWMWT_DIVE,
            _ => NWMWT_NONE,
        };
        // City -1 goes with NWMWT_NONE, so a warning reserved earlier does not keep its city. An
        // event of another kind still returns true, and ShowNews then closes the city panel all
        // the same.
        ZVC_SCEN_WORLDMAP.SetReservedWarning(warning, warning == NWMWT_NONE ? -1 : cityID);
        return true;
    }

    static void ShowNews()
    {
        // The city panel closes first, so that the warning appears over the map.
        ZVC_SCEN_WORLDMAP.CloseCityManageUI();
        ZVC_SCEN_WORLDMAP.ShowReservedWarningUI();
        AllowNextFinish();
    }

    static void AllowNextFinish() => ScenManager.Get_ZVC_SCEN_WORLDMAP()?.OnWorldmapMissionCompleteAck();

    /// <summary>Who speaks for the mission: the squad's leader, or the city's own who went alone.</summary>
    static ZVMUnitData? WhoIsAway(ZVMWorldMapCityData city)
    {
        var army = UserData!.m_ArmyData;
        // A deck index without a deck means that no squad was sent, and the city's leader is taken
        // instead.
        return army.GetDeckData(city.missionDeckIndex) is null
            ? army.GetUnitFromUID(city.leaderUnitUID)
            : army.GetDeckLeaderUnitData(city.missionDeckIndex);
    }

    static void BringSquadHome(ZVMWorldMapCityData city)
    {
        // The state is set before the index is cleared; the other way round, the squad could not
        // be found and would stay busy.
        SetSquadState(city, DECK_STATE_NORMAL);
        city.missionDeckIndex = ZVMDeckIndex.None;
    }

    static void SetSquadState(ZVMWorldMapCityData city, ZVM_DECK_STATE state)
    {
        var army = UserData!.m_ArmyData;
        // A mission done by the leader alone has no squad, and then nothing changes. Otherwise the
        // army is told, so that the new state does not stay in the deck object alone.
        if (army.GetDeckData(city.missionDeckIndex) is { } squad)
        {
            squad.SetState(state);
            army.DeckUpdated(city.missionDeckIndex, squad);
        }
    }
}
