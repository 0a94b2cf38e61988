/*
 * Decides whether a warfare may begin with the squads and the supporter that the request places,
 * and answers with NEC_OK or the first fault. CheckWFGameStartCond first settles nulls, the state
 * of the run, the templets and the episode lock. It then chains the fault helpers with ??, where
 * null means no fault, so each helper runs only if those before it found nothing: the squads as a
 * group, the goal, each landing, the supporter. CheckValidSpawnPoint holds the spawn rule that
 * LandingFault applies.
 */
using static Veltrane.Model.WARFARE_GAME_CONDITION;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// Whether a run may begin with the squads where the player has put them.
public static partial class ZVCWarfareManager
{
    public static ZVM_ERROR_CODE CheckWFGameStartCond(
        ZVMUserData? user,
        WarfareGameData? run,
        ZVMPacket_WARFARE_GAME_START_REQ? request,
        IEnumerable<WarfareSupporterListData> supporters
    )
    {
        if (user is null)
        {
            return Logged(NEC_FAIL_WARFARE_GAME_INVALID_USER, "StartWarfareGame cZVMUserData is null");
        }

        if (request is null)
        {
            return Logged(NEC_FAIL_WARFARE_GAME_INVALID_START_GAME_DATA, "StartWarfareGame cZVMWarfareGameStartData is null");
        }

        // The helpers below read the fields of each squad without a null test, so a null entry has
        // to be stopped here.
        if (request.unitPositionList.Exists(static squad => squad is null))
        {
            return NEC_FAIL_WARFARE_GAME_INVALID_START_GAME_DATA;
        }

        // No run at all is fine, and so is a stopped one. Any other state means that a warfare is
        // still under way.
        if (run is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP })
        {
            return NEC_FAIL_WARFARE_GAME_IS_NOT_STOP;
        }

        // The pattern fails for an unknown id and for a templet without a map alike. Past this
        // point both warfare and map are known not to be null.
        if (ZVMWarfareTemplet.Find(request.warfareTempletID) is not { MapTemplet: { } map } warfare)
        {
            return Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_TEMPLET,
                $"GetWarfareTempletByID null, m_WarfareTempletID: {request.warfareTempletID}"
            );
        }

        // The episode lock belongs to the stage, which is found through the string id of the
        // warfare, not through the numeric id in the request.
        if (ZVMEpisodeMgr.FindStageTempletByBattleStrID(warfare.m_WarfareStrID) is not { } stage)
        {
            return NEC_FAIL_WARFARE_GAME_CANNOT_FIND_EPISODE_TEMPLET;
        }

        // The landings are checked lazily: if the second of three squads is at fault, the third is
        // neither checked nor logged. When all can land, FirstOrDefault gives null and the chain
        // moves on to the supporter.
        return !ZVMEpisodeMgr.CheckEpisodeMission(user, stage)
            ? NEC_FAIL_LOCKED_EPISODE
            : SquadsFault(warfare, request.unitPositionList)
                ?? GoalFault(warfare, map)
                ?? request
                    .unitPositionList.Select(position => LandingFault(user, map, position))
                    .FirstOrDefault(static fault => fault is not null)
                ?? SupporterFault(warfare, map, request, supporters)
                ?? NEC_OK;
    }

    public static bool CheckValidSpawnPoint(
        ZVMWarfareMapTemplet? map,
        ZVMWarfareTileTemplet? tile,
        ZVMUserData? user,
        ZVMDeckIndex deckIndex,
        out bool bAssaultPoint
    )
    {
        // Without a map, a user or a tile the type is the default of the enumeration, which then
        // goes through the same tests as a real one.
        var type = map is null || user is null ? default : tile?.m_ZVM_WARFARE_SPAWN_POINT_TYPE ?? default;
        // Set on refusal too, so that the caller can tell a wrong ship on an assault point from a
        // tile that is no spawn point.
        bAssaultPoint = type == ZVM_WARFARE_SPAWN_POINT_TYPE.NWSPT_ASSAULT;
        // An assault point takes only an assault ship. Every other type except NWSPT_NONE takes
        // any ship.
        return bAssaultPoint ? CheckAssaultShip(user, deckIndex) : type != ZVM_WARFARE_SPAWN_POINT_TYPE.NWSPT_NONE;
    }

    static ZVM_ERROR_CODE? SquadsFault(ZVMWarfareTemplet warfare, List<ZVMPacket_WARFARE_GAME_START_REQ.UnitPosition> squads)
    {
        // Exactly m_UserTeamCount squads are still allowed.
        if (squads.Count > warfare.m_UserTeamCount)
        {
            return Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_START_BY_MAX_USER_UNIT_OVERFLOW,
                $"Warfare, MaxUserUnitCount Overflow, Request Count : {squads.Count}"
            );
        }

        // A request without squads passes the count above and is stopped here, as it has no
        // flagship.
        if (!squads.Exists(static squad => squad.isFlagShip))
        {
            return Logged(NEC_FAIL_WARFARE_GAME_NOT_EXIST_USER_FLAG_SHIP, "WarfareGame.CheckWFGameStartCond, Can't Find Flag Ship");
        }

        // Fewer distinct decks than squads means that one is used twice: decks 0, 1, 1 give 2
        // against 3.
        return squads.DistinctBy(static squad => squad.deckIndex).Count() < squads.Count
            ? Logged(NEC_FAIL_WARFARE_GAME_CANNOT_START_BY_DUPLICATE_DECK_INDEX, "WarfareGame, Duplicate Deck Index Found!")
            : null;
    }

    /// <summary>Reports a map on which the warfare could not be won.</summary>
    static ZVM_ERROR_CODE? GoalFault(ZVMWarfareTemplet warfare, ZVMWarfareMapTemplet map)
    {
        // Only tiles that both hold a dungeon and are marked as target count. For WFC_KILL_TARGET
        // the number must equal the win value exactly, so 3 targets with a win value of 2 are
        // refused.
        var targets = map.Tiles.Count(static tile => tile is { HasDungeon: true, m_bTargetUnit: true });
        // Worked out whatever the win condition is, but used only by the two conditions that are
        // won on a tile.
        var lacksTile = map.GetWinTileByWinType(warfare.m_WFWinCondition) is null;
        // A condition without an arm, such as WFC_KILL_ALL, asks nothing of the map and gives
        // null.
        return warfare.m_WFWinCondition switch
        {
            WFC_TILE_ENTER when lacksTile => Logged(
                NEC_FAIL_WARFARE_GAME_WIN_CONDITION_ENTER_TILE_NOT,
                "WarfareGame, WFWC_ENTER - Enter Tile Not Found"
            ),
            WFC_KILL_TARGET when targets != warfare.m_WFWinValue => Logged(
                NEC_FAIL_WARFARE_GAME_WIN_CONDITION_KILL_TARGET_COUNT,
                $"WarfareGame, WFWC_Kill - WinValue {warfare.m_WFWinValue} != TileTarget {targets}"
            ),
            WFC_KILL_BOSS when map.GetFlagDungeonStrID().Length == 0 => Logged(
                NEC_FAIL_WARFARE_GAME_NOT_EXIST_FLAG_DUNGEON,
                "WarfareGame, Flag Dungeon Not Found"
            ),
            WFC_PHASE_TILE_HOLD when lacksTile => Logged(
                NEC_FAIL_WARFARE_GAME_WIN_CONDITION_HOLD_TILE_NOT,
                "WarfareGame, WFWC_HOLD - Hold Tile Not Found"
            ),
            _ => null,
        };
    }

    /// <summary>
    /// Checks one squad, the deck before the tile, and gives null when it may land.
    /// </summary>
    static ZVM_ERROR_CODE? LandingFault(ZVMUserData user, ZVMWarfareMapTemplet map, ZVMPacket_WARFARE_GAME_START_REQ.UnitPosition squad)
    {
        // The request names just a slot, which is taken as one of the normal decks.
        var deck = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, squad.deckIndex);
        // The pattern binds fault only when the deck is not NEC_OK, and that code is passed on as
        // it is.
        if (ZVMMain.IsValidDeck(user.m_ArmyData, deck) is not NEC_OK and var fault)
        {
            return fault;
        }

        var at = $"tileIndex : {squad.tileIndex}";
        // A dungeon is tested before the spawn point, so a tile with both is reported for its
        // dungeon. The guard that calls CheckValidSpawnPoint also fills isAssaultPoint, which then
        // picks the error code.
        return map.GetTile(squad.tileIndex) switch
        {
            null => Logged(NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_TILE, $"cZVMWarfareTile is Null {at}"),
            { m_TileType: ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE } => Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_SET_UNIT_ON_DISABLE_TILE,
                $"cZVMWarfareTile is disable, {at}"
            ),
            { HasDungeon: true } => Refuse(NEC_FAIL_WARFARE_GAME_CANNOT_POSITION_BY_DUNGEON),
            var tile when !CheckValidSpawnPoint(map, tile, user, deck, out var isAssaultPoint) => Refuse(
                isAssaultPoint ? NEC_FAIL_WARFARE_GAME_CANNOT_ASSAULT_POSITION : NEC_FAIL_WARFARE_GAME_CANNOT_POSITION
            ),
            _ => null,
        };

        // Captures the tile text built above, so it cannot be static.
        ZVM_ERROR_CODE Refuse(ZVM_ERROR_CODE code) => Logged(code, $"{code}, {at}");
    }

    /// <summary>
    /// Friend code 0 stands for no supporter and is tested first, so the tile index does not matter
    /// then. The null tile comes after the supporter tests: an unknown friend on an unknown tile is
    /// reported as the friend. An empty supporter list makes any other code unknown.
    /// </summary>
    static ZVM_ERROR_CODE? SupporterFault(
        ZVMWarfareTemplet warfare,
        ZVMWarfareMapTemplet map,
        ZVMPacket_WARFARE_GAME_START_REQ request,
        IEnumerable<WarfareSupporterListData> supporters
    ) =>
        map.GetTile(request.friendTileIndex) switch
        {
            _ when request.friendCode == 0 => null,
            _ when !warfare.m_bFriendSummon => Logged(
                NEC_FAIL_WARFARE_FRIEND_NOT_SUPPOTABLE_MAP,
                $"you can't play with supporter : {warfare.m_WarfareStrID}"
            ),
            _ when supporters.All(one => one.commonProfile.friendCode != request.friendCode) => Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_FIND_UNIT,
                $"fail - friend code : {request.friendCode}"
            ),
            null => Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_TILE,
                $"cZVMWarfareTile is Null friend tileIndex : {request.friendTileIndex}"
            ),
            { m_ZVM_WARFARE_SPAWN_POINT_TYPE: ZVM_WARFARE_SPAWN_POINT_TYPE.NWSPT_ASSAULT } => Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_POSITION,
                "게스트/친구 소대는 강습지점에 착륙 불가"
            ),
            _ => null,
        };
}
