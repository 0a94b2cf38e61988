/*
 * Measures how far a player is in a mission whose progress isn't added up in its record.
 * IsCumulative tells the two kinds apart, and callers use it to choose between the record's times
 * and GetNonCumulativeMissionTimes. That method sums Measure over the values of the condition, or
 * uses its own short list when there are no values. Nothing is stored here, so the result can also
 * fall when the player's data changes.
 */
using static Veltrane.Model.ZVM_MISSION_COND;
using static Veltrane.Model.ZVMArmyData;

namespace Veltrane.Model;

// The server counts most conditions as they happen. The others are read off what the player has now.
public static partial class ZVMMissionManager
{
    /// <summary>
    /// Throws for NONE and for whatever is declared after it, so a mission that may lack a
    /// condition has to go through IsCumulative, which tests for that first. A condition not listed
    /// here counts as cumulative. One that is added to the list also needs a case in Measure or in
    /// GetNonCumulativeMissionTimes, or its progress stays 0.
    /// </summary>
    public static bool IsCumulativeCondition(ZVM_MISSION_COND condition) =>
        condition >= NONE
            ? throw new InvalidOperationException($"[IsCumulativeCondition] unspecified mission type, value: {condition}")
            : condition
                is not (
                    ACCOUNT_LEVEL
                    or COLLECT_UNIT_LEVEL
                    or COLLECT_EQUIP_ENCHANT_LEVEL
                    or COLLECT_SHIP_LEVEL
                    or WARFARE_CLEARED
                    or DUNGEON_CLEARED
                    or WORLDMAP_BRANCH_NUMBER
                    or JUST_OPEN
                    or COLLECT_SHIP_GET
                    or COLLECT_SHIP_GET_LEVEL
                    or COLLECT_SHIP_UPGRADE
                    or VELTRANE_CASE_OPENED
                    or PVP_HIGHEST_TIER_ASYNC
                    or ACHIEVEMENT_CLEARED
                    or DIVE_HIGHEST_CLEARED
                    or PVP_HIGHEST_TIER_CLEARED
                    or MISSION_EVENT_TAB_CLEAR
                    or MENTORING_MISSION_CLEARED
                    or UNIT_POWER_HIGHEST
                    or DUNGEON_SQUAD_UNIT_POWER_HIGHEST
                    or WARFARE_SQUAD_UNIT_POWER_HIGHEST
                );

    /// <summary>Whether the record adds up the progress. Without a condition it does, though nothing is ever added.</summary>
    public static bool IsCumulative(ZVMMissionTemplet mission) =>
        mission.m_MissionCond.mission_cond >= NONE || IsCumulativeCondition(mission.m_MissionCond.mission_cond);

    public static long GetNonCumulativeMissionTimes(ZVMMissionTemplet mission, ZVMUserData user, bool bShowErrorlog = true)
    {
        var condition = mission.m_MissionCond;
        if (condition.value1.Count > 0)
        {
            // Each value adds its own share: DUNGEON_CLEARED with three ids, two of them cleared,
            // gives 2. A value listed twice is counted twice.
            return condition.value1.Sum(value => Measure(mission, user, value));
        }

        // These conditions can do without values. Null marks one that can't, which keeps it apart
        // from a true count of 0.
        long? times = condition.mission_cond switch
        {
            ACCOUNT_LEVEL => user.m_UserLevel,
            WORLDMAP_BRANCH_NUMBER => ZVMWorldMapDataEx.GetUnlockedCityCount(user.m_WorldmapData),
            JUST_OPEN => 1,
            VELTRANE_CASE_OPENED => ZVMEpisodeMgr.GetAllVeltraneCaseTemplets().Count(user.CheckStageCleared),
            _ => null,
        };
        // Callers that only display progress can switch the log off; they get 0 either way.
        if (times is null && bShowErrorlog)
        {
            Log.Error($"[ZVMMissionManager] {condition.mission_cond} needs values. missionId:{mission.m_MissionID}");
        }

        return times ?? 0;
    }

    static long Measure(ZVMMissionTemplet mission, ZVMUserData user, int value)
    {
        var (army, records) = (user.m_ArmyData, user.m_MissionData);
        // Cases with One add at most 1 per value, others add a real count. COLLECT_SHIP_GET_LEVEL
        // and COLLECT_SHIP_UPGRADE add all of m_Times or nothing, because m_Times is an argument
        // of the ship search: with 50, the result for a value is 50 or 0, never 20.
        return mission.m_MissionCond.mission_cond switch
        {
            COLLECT_UNIT_LEVEL => army.GetUnitCountByLevel(value),
            COLLECT_EQUIP_ENCHANT_LEVEL => user.m_InventoryData.GetEquipCountByEnchantLevel(value),
            COLLECT_SHIP_LEVEL => army.GetShipCountByLevel(value),
            WARFARE_CLEARED => One(user.CheckWarfareClear(value)),
            DUNGEON_CLEARED => One(user.CheckDungeonClear(value)),
            COLLECT_SHIP_GET => One(HasShip(UNIT_SEARCH_OPTION.None)),
            COLLECT_SHIP_GET_LEVEL => HasShip(UNIT_SEARCH_OPTION.Level) ? mission.m_Times : 0,
            COLLECT_SHIP_UPGRADE => HasShip(UNIT_SEARCH_OPTION.StarGrade) ? mission.m_Times : 0,
            VELTRANE_CASE_OPENED => user.GetVeltraneCaseClearCount(value),
            PVP_HIGHEST_TIER_ASYNC => One(user.m_AsyncData.MaxLeagueTierID >= value),
            PVP_HIGHEST_TIER_CLEARED => One(user.m_PvpData.MaxLeagueTierID >= value),
            ACHIEVEMENT_CLEARED => One(IsAchieved(records, value)),
            DIVE_HIGHEST_CLEARED => One(user.CheckDiveClear(value)),
            MISSION_EVENT_TAB_CLEAR => byTab[value].Count(records.IsMissionCompleted),
            MENTORING_MISSION_CLEARED => One(records.GetMissionDataByMissionId(value) is { isComplete: true }),
            UNIT_POWER_HIGHEST => CountStrongUnits(user, value),
            DUNGEON_SQUAD_UNIT_POWER_HIGHEST => CountStrongDecks(army, ZVM_DECK_TYPE.NDT_DAILY, value),
            WARFARE_SQUAD_UNIT_POWER_HIGHEST => CountStrongDecks(army, ZVM_DECK_TYPE.NDT_NORMAL, value),
            _ => 0,
        };

        static int One(bool holds) => holds ? 1 : 0;

        bool HasShip(UNIT_SEARCH_OPTION option) => army.SearchUnitByID(ZVM_UNIT_TYPE.NUT_SHIP, value, option, (int)mission.m_Times);
    }

    /// <summary>
    /// The equipment is looked up in the inventory and goes into the power, so changing it can
    /// change the count. A unit exactly at the threshold counts.
    /// </summary>
    static int CountStrongUnits(ZVMUserData user, int power) =>
        user.m_ArmyData.m_dicMyUnit.Values.Count(unit =>
            unit.CalculateUnitOperationPower(unit.GetEquipmentSet(user.m_InventoryData)) >= power
        );

    /// <summary>
    /// Compares one figure for each deck of that type, not its units one by one.
    /// </summary>
    static int CountStrongDecks(ZVMArmyData army, ZVM_DECK_TYPE type, int power) =>
        army.GetDeckList(type).Count(deck => army.GetArmyAvarageOperationPower(deck) >= power);

    /// <summary>
    /// Being past the mission is enough: if the record of the group is on 12, mission 11 is
    /// achieved although isComplete is still false. MENTORING_MISSION_CLEARED is stricter and asks
    /// for isComplete.
    /// </summary>
    static bool IsAchieved(ZVMUserMissionData records, int missionID)
    {
        if (GetMissionTemplet(missionID) is { } mission)
        {
            return records.GetMissionData(mission)?.IsPast(missionID) ?? false;
        }

        // Only an unknown id is logged; a known mission without a record is simply not achieved.
        Log.Error($"[ZVMMissionManager] Find Templet Fail. missionId:{missionID}");
        return false;
    }
}
