/*
 * Measures how far a dungeon mission has come and decides whether it is met.
 * GetCurrentMissionValue turns a mission type into a whole number, taken from the runtime data,
 * from team A's deck or from the health of its ship. IsMissionMet compares such a number with the
 * wanted one; one overload measures it in a running game, the other takes it from the caller.
 * Nothing is stored, so each call measures again.
 */
namespace Veltrane.Model;

public static partial class ZVMDungeonManager
{
    /// <summary>How far the player is with a mission while the battle runs.</summary>
    public static int GetCurrentMissionValue(ZVMGame game, DUNGEON_GAME_MISSION_TYPE missionType)
    {
        if (game.GetGameData() is not { } data)
        {
            return 0;
        }

        var (runtime, team) = (game.GetGameRuntimeData(), game.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA);
        // The casts cut off the fraction: a play time of 59.9 counts as 59, so a limit of 59 holds
        // until the value reaches 60. A type without an arm counts as 0.
        return missionType switch
        {
            DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR => ZVMGame.IsATeamStaticFunc(runtime.m_WinTeam) ? 1 : 0,
            DUNGEON_GAME_MISSION_TYPE.DGMT_TIME => (int)runtime.GetGamePlayTime(),
            DUNGEON_GAME_MISSION_TYPE.DGMT_COST => (int)team.m_fUsedRespawnCost,
            DUNGEON_GAME_MISSION_TYPE.DGMT_RESPAWN => team.m_respawn_count,
            DUNGEON_GAME_MISSION_TYPE.DGMT_SHIP_HP_DAMAGE => GetLostShipPercent(game, data),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_SOLDIER => DeckUnitTypeCount(data, ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_MECHANIC => DeckUnitTypeCount(data, ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_COUNTER => DeckUnitTypeCount(data, ZVM_UNIT_STYLE_TYPE.NUST_COUNTER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_DEFENDER => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_STRIKER => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_STRIKER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_RANGER => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_RANGER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_SNIPER => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_SNIPER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_TOWER => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_TOWER),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_SIEGE => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_SIEGE),
            DUNGEON_GAME_MISSION_TYPE.DGMT_DECKCOUNT_SUPPORTER => DeckUnitTypeCount(data, ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER),
            _ => 0,
        };
    }

    /// <summary>If the battle were won now. Time, cost, deployments and damage are limits; the others are to be reached.</summary>
    public static bool IsMissionMet(ZVMGame game, DUNGEON_GAME_MISSION_TYPE missionType, int missionValue) =>
        IsMissionMet(missionType, missionValue, GetCurrentMissionValue(game, missionType));

    /// <summary>
    /// The "&lt;=" pattern relies on the numeric order of the enum: what stands up to
    /// DGMT_SHIP_HP_DAMAGE is a limit, what follows is a goal. A new mission type must be placed on
    /// the right side of it. A time limit of 120 with 90 reached is met, while a goal of 3 soldiers
    /// with 2 in the deck is not.
    /// </summary>
    public static bool IsMissionMet(DUNGEON_GAME_MISSION_TYPE missionType, int missionValue, int reached) =>
        missionType switch
        {
            DUNGEON_GAME_MISSION_TYPE.DGMT_NONE or DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR => true,
            <= DUNGEON_GAME_MISSION_TYPE.DGMT_SHIP_HP_DAMAGE => reached <= missionValue,
            _ => reached >= missionValue,
        };

    /// <summary>
    /// Comparing with true leaves out a unit without a templet, for which the call gives null.
    /// </summary>
    public static int DeckUnitTypeCount(ZVMGameData gameData, ZVM_UNIT_STYLE_TYPE unitType) =>
        gameData.m_ZVMGameTeamDataA.m_listUnitData.Count(unit =>
            ZVMUnitManager.GetUnitTempletBase(unit)?.HasUnitStyleType(unitType) == true
        );

    /// <summary>
    /// A unit without a templet gives null, which equals no role, so it is not counted.
    /// </summary>
    public static int DeckUnitTypeCount(ZVMGameData gameData, ZVM_UNIT_ROLE_TYPE unitRole) =>
        gameData.m_ZVMGameTeamDataA.m_listUnitData.Count(unit => ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_ROLE_TYPE == unitRole);

    /// <summary>Of team A's ship since the battle began. A phase run counts from a whole ship.</summary>
    static int GetLostShipPercent(ZVMGame game, ZVMGameData data)
    {
        if (data.m_ZVMGameTeamDataA is not { m_MainShip: { } ship } team)
        {
            return 0;
        }

        var full = ZVMUnitStatManager.MakeFinalStat(ship, null, team.m_Operator).GetStatFinal(ZVM_STAT_TYPE.NST_HP);
        // The share of full health the ship began with, 1 being a whole ship. An m_fInitHP of 0
        // counts as whole, and the test of full keeps the division from a zero. With 7500 of 10000
        // it is 0.75.
        var start = data.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PHASE || team.m_fInitHP == 0 || full <= 0 ? 1 : team.m_fInitHP / full;
        var now = game.GetLiveShipHPRate(ZVM_TEAM_TYPE.NTT_A1);
        // A ship that is not on the field yet has lost nothing.
        return now == 0 ? 0 : (int)MathF.Floor((start - now) * 100);
    }
}
