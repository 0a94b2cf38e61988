/*
 * Turns a shortcut type and its text parameter into an open screen. MoveToShortCut closes windows
 * that may lie on top, looks up the ShortcutWay, then asks in turn whether the mode is in season,
 * whether the content is unlocked and whether the shortcut can be served without this class's own
 * travel. What is left goes to Travel, which hands base and office shortcuts to those scenes and
 * has Reserve leave word with another scene before the switch. The season and lock checks tell the
 * player themselves why they refuse, as the caller gets no result back.
 */
using static Veltrane.Client.ZVC_SCEN_HOME.RESERVE_OPEN_TYPE;
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;

namespace Veltrane.Client;

// Rows of missions, events and banners name a way into another part of the game.
public static partial class ZVCContentManager
{
    /// <summary>The parameter says what to open there, in a form of the type's own.</summary>
    public static void MoveToShortCut(ZVM_SHORTCUT_TYPE shortCutType, string shortCutParam, bool bForce = false)
    {
        // Without a scene manager there is nothing to open or travel to, so the call ends without
        // a message.
        if (ZVCScenManager.GetScenManager() is not { } scenes)
        {
            return;
        }

        // The closings come before the checks, so these windows are gone even when the shortcut is
        // refused afterwards.
        ZVCUIMail.CheckInstanceAndClose();
        if (scenes.GetNowScenID() == ZVM_SCEN_ID.NSI_BASE)
        {
            ZVCUIManager.GetOpenedUIsByType<ZVCUIInventory>().ForEach(static inventory => inventory.Close());
            ZVCUIUnitSelectList.CheckInstanceAndClose();
            ZVCUIPersonnel.CheckInstanceAndClose();
        }

        // A type without a way is logged and dropped. For the rest the order of the conditions
        // matters: && stops at the first refusal, so the player gets one message, and
        // TryOpenInPlace, which acts as well as answers, runs last, when both checks have passed.
        if (ShortcutWay.Of(shortCutType) is not { } way)
        {
            Log.Warn($"정의되지 않은 숏컷 타입 - {shortCutType}");
        }
        else if (IsInSeason(shortCutType) && Admits(way.Gate) && !TryOpenInPlace(scenes, shortCutType, shortCutParam))
        {
            Travel(scenes, way.Scene, shortCutType, shortCutParam, bForce);
        }
    }

    /// <summary>The scene to which the shortcut would lead.</summary>
    public static ZVM_SCEN_ID GetShortCutTargetSceneID(ZVM_SHORTCUT_TYPE shortCutType) =>
        ShortcutWay.Of(shortCutType)?.Home ?? ZVM_SCEN_ID.NSI_HOME;

    /// <summary>Whether the content is open. If not, tells the player.</summary>
    static bool Admits(ContentsType gate)
    {
        // Asks with content value 0, the feature as a whole. For a signed-in player a gate of
        // ContentsType.None, or one without a row, lets the shortcut pass.
        var isOpen = IsContentsUnlocked(gate);
        if (!isOpen)
        {
            ShowLockedMessagePopup(gate);
        }

        return isOpen;
    }

    /// <summary>Some modes open by a score or by the calendar. Tells the player if not.</summary>
    static bool IsInSeason(ZVM_SHORTCUT_TYPE type)
    {
        var pvp = ZVMPvpCommonConst.Instance;
        // A case matches just while its mode is shut; an open mode, like a type not named here,
        // falls through to default.
        switch (type)
        {
            case SHORTCUT_PVP_RANK when !ZVCPVPManager.IsPvpRankUnlocked():
                ZVCPopupMessageManager.AddPopupMessage(
                    string.Format(ZVCUtilString.GET_STRING_GAUNTLET_NOT_OPEN_RANK_MODE, pvp.RANK_PVP_OPEN_POINT)
                );
                return false;
            case SHORTCUT_PVP_LEAGUE when !ZVCPVPManager.IsPvpLeagueUnlocked():
                ZVCPopupMessageManager.AddPopupMessage(
                    string.Format(ZVCUtilString.GET_STRING_GAUNTLET_NOT_OPEN_LEAGUE_MODE, pvp.LEAGUE_PVP_OPEN_POINT)
                );
                return false;
            // Either of two things shuts this mode: its tag is off, or no interval row is found
            // for the present time.
            case SHORTCUT_TRIM when !ZVCUITrimUtility.OpenTagEnabled || ZVMTrimIntervalTemplet.Find(ServiceTime.Recent) is null:
                Prompts.TellText(ZVCUtilString.GET_STRING_TRIM_NOT_INTERVAL_TIME);
                return false;
            default:
                return true;
        }
    }

    /// <summary>False for a shortcut that leads into a scene by a reservation of this class.</summary>
    static bool TryOpenInPlace(ZVCScenManager scenes, ZVM_SHORTCUT_TYPE type, string parameter)
    {
        // True means that the shortcut has been dealt with, not that something opened. An id that
        // is not found or a window without an instance also ends here, and MoveToShortCut then
        // does not go on to Travel.
        switch (type)
        {
            case SHORTCUT_MAINSTREAM or SHORTCUT_DUNGEON or SHORTCUT_OPERATION:
                StageShortcuts.Follow(type, parameter);
                break;
            case SHORTCUT_SHOP or SHORTCUT_SHOP_SCENE:
                ZVCUIShop.FollowShortcut(parameter, asScene: type == SHORTCUT_SHOP_SCENE);
                break;
            case SHORTCUT_MISSION or SHORTCUT_GUIDE_MISSION or SHORTCUT_RANKING:
                var screen =
                    type == SHORTCUT_MISSION ? ROT_MISSION
                    : type == SHORTCUT_RANKING ? ROT_RANKING_BOARD
                    : ROT_GUIDE_MISSION;
                // "12" is passed on as id 12; an empty parameter or a word is passed on as 0.
                scenes.Get_SCEN_HOME()?.OpenOverLobby(screen, int.TryParse(parameter, out var id) ? id : 0);
                break;
            case SHORTCUT_PT_EXCHANGE:
                ZVCUIPointExchangeLobby.OpenPtExchangePopup();
                break;
            case SHORTCUT_OFFICE:
                MoveToOffice(parameter);
                break;
            // Has to stand before the two cases below, which would otherwise hand an empty string
            // to the browser or the guide. A missing parameter is written as an empty string, not
            // as null, since Length is read.
            case SHORTCUT_URL or SHORTCUT_GUIDE when parameter.Length == 0:
                break;
            case SHORTCUT_URL:
                WebBrowser.Open(parameter);
                break;
            case SHORTCUT_GUIDE:
                ZVCUIPopUpGuide.Instance?.Open(parameter);
                break;
            case SHORTCUT_EVENT:
                // Open is called even when the id cannot be read; it then receives null.
                ZVCUIEvent.Instance?.Open(int.TryParse(parameter, out var eventID) ? ZVMEventTabTemplet.Find(eventID) : null);
                break;
            case SHORTCUT_RANKING_POPUP:
                // Unlike the event window, this popup is left alone when the number or its board
                // is missing.
                if (int.TryParse(parameter, out var boardID) && ZVMTempletContainer<ZVMLeaderBoardTemplet>.Find(boardID) is { } board)
                {
                    ZVCPopupLeaderBoardSingle.Instance?.OpenSingle(board);
                }

                break;
            default:
                return false;
        }

        return true;
    }

    static void Travel(ZVCScenManager scenes, ZVM_SCEN_ID scene, ZVM_SHORTCUT_TYPE type, string parameter, bool bForce)
    {
        // Base shortcuts go by their own reservation and ignore the scene argument. The parameter
        // is read as a unit's uid, 0 if it is no number, and SHORTCUT_BASEMAIN counts as forced
        // whatever the caller passed.
        if (ZVC_SCEN_BASE.ReserveOf(type) is { } reserve)
        {
            ZVC_SCEN_BASE.GoTo(reserve, long.TryParse(parameter, out var unitUID) ? unitUID : 0, bForce || type == SHORTCUT_BASEMAIN);
            return;
        }

        if (scene == ZVM_SCEN_ID.NSI_OFFICE)
        {
            ZVC_SCEN_OFFICE.GoTo(type, parameter);
        }
        else if (scene != ZVM_SCEN_ID.NSI_UNIT_LIST || parameter.Length == 0 || !NamesStranger(type, parameter))
        {
            // Arguments are evaluated before the call, so Reserve has told the scene what to open
            // before GoTo moves there. A unit list shortcut that names a unit or ship the player
            // lacks does not get this far and ends silently; with an empty parameter it does.
            ZVCScenManager.GoTo(scene, Reserve(scenes, scene, type, parameter, bForce));
        }
    }

    /// <summary>Tells the scene what to open.</summary>
    /// <returns>Whether it reads that only when it starts, so that one that runs already has to start anew.</returns>
    static bool Reserve(ZVCScenManager scenes, ZVM_SCEN_ID scene, ZVM_SHORTCUT_TYPE type, string parameter, bool bForce)
    {
        // A case whose when clause fails drops to default. An inventory shortcut with an unknown
        // tab name, for example, still travels there, but reserves nothing and returns false.
        switch (scene)
        {
            case ZVM_SCEN_ID.NSI_UNIT_LIST:
                scenes.GET_ZVC_SCEN_UNIT_LIST()?.Reserve(type, parameter, bForce);
                return true;
            case ZVM_SCEN_ID.NSI_INVENTORY when Enum.TryParse(parameter, out ZVCUIInventory.ZVC_INVENTORY_TAB tab):
                scenes.Get_SCEN_INVENTORY()?.SetReservedOpenTyp(tab);
                return true;
            case ZVM_SCEN_ID.NSI_CONTRACT when parameter.Length > 0:
                scenes.GET_SCEN_CONTRACT()?.SetReserveContractID(parameter);
                return true;
            case ZVM_SCEN_ID.NSI_COLLECTION:
                scenes.Get_ZVC_SCEN_COLLECTION()?.SetOpenReserve(ZVCUICollection.TypeOf(type), parameter);
                return true;
            case ZVM_SCEN_ID.NSI_FRIEND when Enum.TryParse(parameter, out ZVCUIFriendTopMenu.FRIEND_TOP_MENU_TYPE tab):
                scenes.Get_ZVC_SCEN_FRIEND()?.SetReservedTab(tab);
                return true;
            case ZVM_SCEN_ID.NSI_DIVE_READY:
                scenes.Get_ZVC_SCEN_DIVE_READY()?.SetTargetEventID(0, 0);
                return false;
            case ZVM_SCEN_ID.NSI_WORLDMAP when scenes.Get_ZVC_SCEN_WORLDMAP() is { } map:
                // Whoever is there already needs no film, and it would wait for the way back from a dive.
                if (scenes.GetNowScenID() != scene)
                {
                    map.SetShowIntro();
                }

                // Just the raid list is read at the start of the map; for other parameters a map
                // that runs already can stay as it is.
                if (parameter != "POPUP_RAID")
                {
                    return false;
                }

                map.SetReserveOpenEventList();
                return true;
            case ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY:
                scenes.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(ArenaTabOf(type));
                return true;
            case ZVM_SCEN_ID.NSI_GUILD_LOBBY when parameter == "TAB_POINT":
                scenes.Get_ZVC_SCEN_GUILD_LOBBY()?.SetReserveLobbyTab(ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE.Point);
                return true;
            case ZVM_SCEN_ID.NSI_GUILD_LOBBY when parameter == "TAB_SHOP":
                scenes.Get_ZVC_SCEN_GUILD_LOBBY()?.SetReserveMoveToShop(true);
                return true;
            default:
                // SHORTCUT_GUILD asks for a fresh start even with nothing reserved.
                return type == SHORTCUT_GUILD;
        }
    }

    /// <summary>
    /// Rank is the fallback, so a type that leads to this lobby without a tab of its own lands
    /// there.
    /// </summary>
    static ZVC_GAUNTLET_LOBBY_TAB ArenaTabOf(ZVM_SHORTCUT_TYPE type) =>
        type switch
        {
            SHORTCUT_PVP_ASYNC => ZVC_GAUNTLET_LOBBY_TAB.NGLT_ASYNC,
            SHORTCUT_PVP_LEAGUE => ZVC_GAUNTLET_LOBBY_TAB.NGLT_LEAGUE,
            _ => ZVC_GAUNTLET_LOBBY_TAB.NGLT_RANK,
        };

    /// <summary>The shortcut leads to a page of one unit or ship, and the player has no such one.</summary>
    static bool NamesStranger(ZVM_SHORTCUT_TYPE type, string parameter)
    {
        // A parameter that is no number becomes uid 0, and without a user the army is null. In
        // both cases a lookup that yields null counts as a stranger.
        var (army, uid) = (ZVCScenManager.CurrentUserData()?.m_ArmyData, long.TryParse(parameter, out var named) ? named : 0);
        return type switch
        {
            SHORTCUT_UNIT_TRAINING or SHORTCUT_UNIT_LIMITBREAK or SHORTCUT_UNIT_NEGOTIATE => army?.GetUnitFromUID(uid) is null,
            SHORTCUT_SHIP_UPGRADE or SHORTCUT_SHIP_LEVELUP => army?.GetShipFromUID(uid) is null,
            _ => false,
        };
    }

    /// <param name="parameter">A room's id, a kind of room, or a side of the house. All but the dormitories are open to everybody.</param>
    static void MoveToOffice(string parameter)
    {
        // Runs before Find is asked for a room, as in RoomText.
        ZVCOfficeManager.LoadBuilding();
        // Enum.TryParse accepts digits as well as names, so "12" alone would pass for a kind of
        // room. The int test keeps numbers out, and the branch below takes the type from the room
        // with that id.
        var isRoom = Enum.TryParse(parameter, out ZVMOfficeRoomTemplet.RoomType type) && !int.TryParse(parameter, out _);
        if (int.TryParse(parameter, out var id))
        {
            if (ZVMOfficeRoomTemplet.Find(id) is not { } room)
            {
                // An id without a room ends the shortcut without a message.
                return;
            }

            (isRoom, type) = (true, room.Type);
        }

        // For a room its type decides, otherwise the name of the section. Dormitories need
        // ContentsType.OFFICE, and a room needs the content of its facility as well, so a
        // dormitory room has to pass both gates. The first refusal stops the test, so one message
        // appears at most.
        var isDorm = isRoom ? type == ZVMOfficeRoomTemplet.RoomType.Dorm : parameter == nameof(ZVCUIOfficeMapFront.SectionType.Room);
        if (
            ZVCScenManager.CurrentUserData() is { } user
            && (!isDorm || Admits(ContentsType.OFFICE))
            && (!isRoom || Admits(ZVCUIOfficeMapFront.GetFacilityContentType(type)))
        )
        {
            // Reset before GoTo, so that the office is not entered with a friend's uid left over.
            user.OfficeData.ResetFriendUId();
            ZVC_SCEN_OFFICE.GoTo(SHORTCUT_OFFICE, parameter);
        }
    }
}
