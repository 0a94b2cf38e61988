/*
 * Holds rules and lookups for a warfare: ids, supporters, auto play, services, mission progress,
 * ship styles and neighbouring tiles. The methods work on the user, run and map handed to them,
 * and many answer a missing one with 0, false, an empty text or an invalid style. Two static
 * properties carry state between calls: SetSupportList replaces SupporterList, which FindSupporter
 * searches, and UseService sets UseServiceType until ResetServiceType clears it. UseService also
 * writes the server's values into the unit of the run.
 */
using static Veltrane.Model.WARFARE_GAME_MISSION_TYPE;

namespace Veltrane.Model;

/// <summary>The rules of a warfare. Each takes the run; the client's share passes the one that it plays.</summary>
public static partial class ZVCWarfareManager
{
    /// <summary>Who may join the signed-in player's next run: guests, then friends.</summary>
    public static List<WarfareSupporterListData> SupporterList { get; set; } = [];

    /// <summary>The service that was last given, until the screen has shown it.</summary>
    public static ZVM_WARFARE_SERVICE_TYPE UseServiceType { get; set; }

    /// <summary>
    /// An unknown name gives 0, so the caller has to treat 0 as not found.
    /// </summary>
    public static int GetWarfareID(string warfareStrID) => ZVMWarfareTemplet.Find(warfareStrID)?.m_WarfareID ?? 0;

    /// <summary>
    /// The reverse of GetWarfareID, with an empty text for an unknown id.
    /// </summary>
    public static string GetWarfareStrID(int warfareID) => ZVMWarfareTemplet.Find(warfareID)?.m_WarfareStrID ?? "";

    /// <summary>
    /// Guests come first in the new list although they are the second argument. FindSupporter takes
    /// the first match, so a guest hides a friend with the same code.
    /// </summary>
    public static void SetSupportList(List<WarfareSupporterListData> friends, List<WarfareSupporterListData> guests) =>
        SupporterList = [.. guests, .. friends];

    public static WarfareSupporterListData? FindSupporter(long friendCode) =>
        SupporterList.Find(supporter => supporter.commonProfile.friendCode == friendCode);

    /// <summary>Only a warfare that has been won before plays itself.</summary>
    public static bool IsAuto(ZVMUserData? user, int warfareID) =>
        user is { m_UserOption.m_bAutoWarfare: true } && user.CheckWarfareClear(warfareID);

    /// <summary>
    /// Carries the reply over into the run. Its hp and supply are new totals and not amounts to
    /// add: a unit at 40 with a reply of 100 ends at 100.
    /// </summary>
    public static void UseService(ZVMUserData? user, WarfareGameData? run, ZVMPacket_WARFARE_GAME_USE_SERVICE_ACK reply)
    {
        // Without a user or the unit nothing changes, and UseServiceType keeps its former value as
        // well.
        if (user is null || run?.GetUnitData(reply.warfareGameUnitUID) is not { } unit)
        {
            return;
        }

        // Recorded for any service, even one that alters neither hp nor supply below.
        UseServiceType = reply.warfareServiceType;
        if (UseServiceType == ZVM_WARFARE_SERVICE_TYPE.NWST_REPAIR)
        {
            unit.hp = reply.hp;
        }
        else if (UseServiceType == ZVM_WARFARE_SERVICE_TYPE.NWST_RESUPPLY)
        {
            unit.supply = reply.supply;
        }
    }

    /// <summary>
    /// Ends what UseService has recorded; the values already written to the unit stay.
    /// </summary>
    public static void ResetServiceType() => UseServiceType = ZVM_WARFARE_SERVICE_TYPE.NWST_NONE;

    /// <summary>How far a mission has come. One that is met or not counts 1 or 0.</summary>
    public static int GetCurrentMissionValue(WarfareGameData? run, WARFARE_GAME_MISSION_TYPE missionType) =>
        missionType switch
        {
            _ when run is null => 0,
            WFMT_PHASE => run.turnCount,
            // Somebody who follows a fallen enemy takes its number, and so hides it from a count of the dead.
            WFMT_KILL => run.enemiesKillCount,
            WFMT_FIRST_ATTACK => run.firstAttackCount,
            WFMT_ASSIST => run.assistCount,
            WFMT_CONTAINER => run.containerCount,
            WFMT_CLEAR when run.isWinTeamA => 1,
            WFMT_ALLKILL when run.Enemies.All(IsDead) => 1,
            WFMT_NO_SHIPWRECK when !run.Allies.Any(IsDead) => 1,
            WFMT_NOSUPPLY_WIN when run.supplyUseCount == 0 => 1,
            WFMT_NOSUPPLY_ALLKILL when run.supplyUseCount == 0 && run.Enemies.All(IsDead) => 1,
            _ => 0,
        };

    /// <summary>
    /// A deck whose ship style cannot be found gives NUST_INVALID and so counts as no assault ship.
    /// </summary>
    public static bool CheckAssaultShip(ZVMUserData? user, ZVMDeckIndex deckIndex) =>
        ShipStyleOf(user, deckIndex) == ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT;

    /// <summary>
    /// The unit leads to its deck and the deck to the user's ship, so the style comes from the army
    /// and not from the run.
    /// </summary>
    public static ZVM_UNIT_STYLE_TYPE GetShipStyleTypeByGUUID(ZVMUserData? user, WarfareGameData? run, int gameUnitUID) =>
        run?.GetUnitData(gameUnitUID) is { } unit ? ShipStyleOf(user, unit.deckIndex) : ZVM_UNIT_STYLE_TYPE.NUST_INVALID;

    /// <summary>
    /// Asks the map's templet. A missing map or tile compares as unequal to any type and gives
    /// false.
    /// </summary>
    public static bool CheckOnTileType(ZVMWarfareMapTemplet? map, int tileIndex, ZVM_WARFARE_MAP_TILE_TYPE tileType) =>
        map?.GetTile(tileIndex)?.m_TileType == tileType;

    /// <summary>
    /// Asks the tile data of the run instead of the map's templet, so choose the overload by which
    /// of the two should decide.
    /// </summary>
    public static bool CheckOnTileType(WarfareGameData? run, int tileIndex, ZVM_WARFARE_MAP_TILE_TYPE tileType) =>
        run?.GetTileData(tileIndex)?.tileType == tileType;

    /// <summary>
    /// Entries are null where the run is null or has no data for a tile, and callers must expect
    /// that. An unknown tile gives an empty list. includeSelf merely keeps the tile if
    /// NeighborTiles names it; it does not add it.
    /// </summary>
    public static List<WarfareTileData?> GetNeighborTiles(
        WarfareGameData? run,
        ZVMWarfareMapTemplet map,
        int tileIndex,
        bool includeSelf
    ) =>
        [
            .. (map.GetTile(tileIndex)?.NeighborTiles ?? [])
                .Where(each => includeSelf || each != tileIndex)
                .Select(each => run?.GetTileData(each)),
        ];

    /// <summary>
    /// A null run yields only null tiles above, so the run is never dereferenced as null. OfType
    /// then drops the tiles without a team A unit.
    /// </summary>
    public static List<WarfareUnitData> GetNeighborFriends(WarfareGameData? run, ZVMWarfareMapTemplet map, int tileIndex) =>
        [
            .. GetNeighborTiles(run, map, tileIndex, includeSelf: false)
                .Select(tile => tile is null ? null : run!.GetUnitDataByTileIndex_TeamA(tile.index))
                .OfType<WarfareUnitData>(),
        ];

    /// <summary>The normal decks that went into the run and have lost their squad.</summary>
    public static List<int> GetRecoverableDeckIndexList(WarfareGameData? run, ZVMArmyData army) =>
        [
            .. Enumerable
                .Range(0, army.GetUnlockedDeckCount(ZVM_DECK_TYPE.NDT_NORMAL))
                .Where(slot => army.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, slot)?.GetState() == ZVM_DECK_STATE.DECK_STATE_WARFARE)
                .Where(slot => run?.GetUnitDataByNormalDeckIndex((byte)slot) is null or { unitType: WarfareUnitData.Type.User, hp: <= 0 }),
        ];

    /// <summary>
    /// Exactly 0 hp is already dead; missions and the ban on shipwrecks both count by this.
    /// </summary>
    static bool IsDead(WarfareUnitData unit) => unit.hp <= 0;

    /// <summary>
    /// A missing ship style ends as NUST_INVALID, so callers can compare the result without a null
    /// test.
    /// </summary>
    static ZVM_UNIT_STYLE_TYPE ShipStyleOf(ZVMUserData? user, ZVMDeckIndex deckIndex) =>
        ZVMUnitManager.GetUnitTempletBase(user?.m_ArmyData.GetDeckShip(deckIndex))?.m_ZVM_UNIT_STYLE_TYPE
        ?? ZVM_UNIT_STYLE_TYPE.NUST_INVALID;

    /// <summary>
    /// Returns the code it was given, so that a check can log and answer in a single expression.
    /// </summary>
    static ZVM_ERROR_CODE Logged(ZVM_ERROR_CODE code, string message)
    {
        Log.Error(message);
        return code;
    }
}
