/*
 * Checks whether an order may be given in a warfare that is under way, and answers with NEC_OK or
 * the first error that applies. The switch arms are tried from top to bottom, so their order
 * decides which error is reported and lets later arms use what earlier ones have found not to be
 * null. HasTemplet and Missing serve several checks here, while IsAuto and Logged are shared with
 * the other rules of the class. CheckMoveCond and CheckPossibleAuto log each refusal, whereas
 * CanTryServiceUse logs none.
 */
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_WARFARE_MAP_TILE_TYPE;
using static Veltrane.Model.ZVM_WARFARE_SERVICE_TYPE;

namespace Veltrane.Model;

// Whether an order can be given in a running warfare.
public static partial class ZVCWarfareManager
{
    /// <summary>Reach is not checked here: see <see cref="MovableTileSet"/>.</summary>
    public static ZVM_ERROR_CODE CheckMoveCond(ZVMUserData? user, WarfareGameData? run, int tileIndexFrom, int tileIndexTo)
    {
        // Settled before the lookups below, which dereference the run.
        if (user is null || run is null)
        {
            return Missing(user, "CheckMoveCond");
        }

        // All three may be null at this point. The switch tests each of them before an arm reads
        // its fields, so a new arm that uses one belongs below its null test.
        var (from, to, unit) = (run.GetTileData(tileIndexFrom), run.GetTileData(tileIndexTo), run.GetUnitDataByTileIndex(tileIndexFrom));
        // Built before the unit has been tested, hence the null-conditional access.
        var mover = $"WarfareGameUnitUID at tileIndexFrom : {unit?.warfareGameUnitUID}";
        // The state is tested first, so a run that is not playing is reported as such even when
        // the tile index is bad too. The last refusal compares the unit's side with the side whose
        // turn it is: a team A unit while isTurnA is false gets the same code as a start tile
        // without a unit.
        return run switch
        {
            { warfareGameState: not NWGS_PLAYING } => Logged(
                NEC_FAIL_WARFARE_GAME_IS_NOT_PLAYING_STATE,
                "TurnFinish, game state is not playing"
            ),
            _ when !HasTemplet(run) => Refuse(NEC_FAIL_WARFARE_GAME_INVALID_WARFARE_TEMPLET_ID, "cZVMWarfareTemplet is null"),
            _ when IsAuto(user, run.warfareTempletID) => Refuse(
                NEC_FAIL_WARFARE_GAME_CANNOT_USER_CONTROL_MOVE_ON_AUTO,
                "cZVMWarfareGameData is auto status"
            ),
            _ when from is null => Refuse(
                NEC_FAIL_WARFARE_GAME_MOVE_INVALID_TILE_INDEX,
                $"tileIndexFrom is invalid, index : {tileIndexFrom}"
            ),
            _ when to is null => Refuse(NEC_FAIL_WARFARE_GAME_MOVE_INVALID_TILE_INDEX, $"tileIndexTo is invalid, index : {tileIndexTo}"),
            _ when unit is null => Refuse(
                NEC_FAIL_WARFARE_GAME_MOVE_UNIT_NOT_EXIST_ON_FROMTILE,
                "WarfareGameUnitUID at tileIndexFrom is null"
            ),
            _ when unit.isTurnEnd => Refuse(NEC_FAIL_WARFARE_GAME_MOVE_UNIT_TURN_ALREADY_END, $"Unit's turn already end, {mover}"),
            _ when from.tileType == NWMTT_DISABLE => Refuse(NEC_FAIL_WARFARE_GAME_MOVE_DISABLE_TILE_INDEX, "tileIndexFrom is disable"),
            _ when to.tileType == NWMTT_DISABLE => Refuse(NEC_FAIL_WARFARE_GAME_MOVE_DISABLE_TILE_INDEX, "tileIndexTo is disable"),
            _ when run.CheckTeamA_By_GameUnitUID(unit.warfareGameUnitUID) != run.isTurnA => Refuse(
                NEC_FAIL_WARFARE_GAME_MOVE_UNIT_NOT_EXIST_ON_FROMTILE,
                $"Can't find Unit in TeamAtThisTurn, {mover}"
            ),
            _ => NEC_OK,
        };

        // Puts the name of the check in front of the message, logs it and hands the code back as
        // the value of the arm.
        static ZVM_ERROR_CODE Refuse(ZVM_ERROR_CODE code, string why) => Logged(code, $"CheckMoveCond {why}");
    }

    /// <summary>The price is the screen's business.</summary>
    public static ZVM_ERROR_CODE CanTryServiceUse(
        ZVMUserData? user,
        WarfareGameData? run,
        int gameUnitUID,
        ZVM_WARFARE_SERVICE_TYPE service
    )
    {
        // Looked up before the run is tested, so a null run simply gives a null unit.
        var unit = run?.GetUnitData(gameUnitUID);
        // A unit can only have been found in a run, which is why the run is not null on this
        // branch.
        var tile = unit is null ? null : run!.GetTileData(unit.tileIndex);
        // The null arms must stay above those for the services, which read the tile and the unit.
        // Resupply and repair each accept their own tile type or the shared NWNTT_SERVICE, and
        // refuse a unit that is already full: hp 100 of 100 fails, 99 of 100 passes. A different
        // service skips these tests. Auto play comes last, so a full unit is reported as full even
        // on auto.
        return service switch
        {
            _ when user is null => NEC_FAIL_USER_DATA_NULL,
            _ when run is null => NEC_FAIL_WARFARE_GAME_DATA_NULL,
            _ when run.warfareGameState != NWGS_PLAYING => NEC_FAIL_WARFARE_GAME_IS_NOT_PLAYING_STATE,
            _ when !run.isTurnA => NEC_FAIL_WARFARE_GAME_CAN_ONLY_USE_THIS_ITEM_ON_TURN_A,
            _ when !HasTemplet(run) => NEC_FAIL_WARFARE_GAME_INVALID_WARFARE_TEMPLET_ID,
            _ when unit is null => NEC_FAIL_WARFARE_GAME_CANNOT_FIND_UNIT,
            _ when tile is null => NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_TILE,
            NWST_RESUPPLY when tile.tileType is not (NWMTT_RESUPPLY or NWNTT_SERVICE) => NEC_FAIL_WARFARE_GAME_NOT_SERVICEABLE_TILE,
            NWST_RESUPPLY when unit.supply >= ZVMConst.Warfare.MAX_SUPPLY_COUNT => NEC_FAIL_WARFARE_GAME_UNIT_SUPPLY_IS_ALREADY_FULL,
            NWST_REPAIR when tile.tileType is not (NWMTT_REPAIR or NWNTT_SERVICE) => NEC_FAIL_WARFARE_GAME_NOT_SERVICEABLE_TILE,
            NWST_REPAIR when unit.hp >= unit.hpMax => NEC_FAIL_WARFARE_GAME_UNIT_HP_IS_ALREADY_FULL,
            _ when IsAuto(user, run.warfareTempletID) => NEC_FAIL_WARFARE_GAME_CANNOT_USE_THIS_ITEM_ON_AUTO,
            _ => NEC_OK,
        };
    }

    /// <summary>
    /// Refused only when both switches already stand as asked. With true and true stored, asking
    /// for true and false is a change and passes. The fourth argument is compared with
    /// m_bAutoWarfareRepair.
    /// </summary>
    public static ZVM_ERROR_CODE CheckPossibleAuto(ZVMUserData? user, WarfareGameData? run, bool bAuto, bool bAutoSupply) =>
        user is null || run is null ? Missing(user, "CheckPossibleAuto")
        : user.m_UserOption.m_bAutoWarfare == bAuto && user.m_UserOption.m_bAutoWarfareRepair == bAutoSupply
            ? Logged(NEC_FAIL_WARFARE_GAME_AUTO_IS_ALREADY_SET, $"WarfareGame's auto is already set as {bAuto}, {bAutoSupply}")
        : NEC_OK;

    /// <summary>The next step of the enemy's turn, or of one that plays itself.</summary>
    public static ZVM_ERROR_CODE CheckGetNextOrderCond(ZVMUserData? user, WarfareGameData? run) =>
        run switch
        {
            _ when user is null || run is null => Missing(user, "CheckGetNextOrderCond"),
            { warfareGameState: NWGS_STOP } => NEC_FAIL_WARFARE_GAME_STATE_NWGS_STOP,
            { warfareGameState: NWGS_INGAME_PLAYING } => NEC_FAIL_WARFARE_GAME_STATE_NWGS_INGAME_PLAYING,
            _ when !HasTemplet(run) => Logged(
                NEC_FAIL_WARFARE_GAME_INVALID_WARFARE_TEMPLET_ID,
                "CheckGetNextOrderCond cZVMWarfareTemplet is null"
            ),
            { warfareGameState: NWGS_PLAYING, isTurnA: true } when !user.m_UserOption.m_bAutoWarfare => Logged(
                NEC_FAIL_WARFARE_GAME_CANNOT_GET_NEXT_ORDER_AT_TURN_A,
                $"CheckGetNextOrderCond, CANNOT_GET_NEXT_ORDER_AT_TURN_A - STATE : {NWGS_PLAYING}, TurnA : True, Auto : False"
            ),
            _ => NEC_OK,
        };

    /// <summary>
    /// The run carries just the id of its templet, so an id that Find does not know makes the run
    /// unusable for the checks.
    /// </summary>
    static bool HasTemplet(WarfareGameData run) => ZVMWarfareTemplet.Find(run.warfareTempletID) is not null;

    /// <summary>
    /// To be called only when the user or the run is null: with a user present it blames the run
    /// without looking at it. When both are null, the user is reported.
    /// </summary>
    static ZVM_ERROR_CODE Missing(ZVMUserData? user, string check) =>
        user is null
            ? Logged(NEC_FAIL_WARFARE_GAME_INVALID_USER, $"{check} cZVMUserData is null")
            : Logged(NEC_FAIL_WARFARE_GAME_INVALID_WARFARE_GAME_DATA, $"{check} cZVMWarfareGameData is null");
}
