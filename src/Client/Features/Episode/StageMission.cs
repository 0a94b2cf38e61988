/*
 * Builds the medal list of a dungeon, a phase or a warfare from its template and the player's
 * saved clear data. Each public overload puts the medal for clearing first and the template's two
 * missions after it, then mission types that mean none are dropped and the rest get their text.
 * Dungeons and phases share the private overload, while warfares filter for themselves because
 * their missions have an enum and a text function of their own.
 */
using static Veltrane.Client.ZVCUtilString;

namespace Veltrane.Client;

/// <summary>
/// What one medal of a battle is given for, and whether the player has it. Lists of a struct of our own would have to be compiled
/// while the first stage list opens.
/// </summary>
public sealed record StageMission(string Text, bool IsDone)
{
    public static List<StageMission> Of(ZVMDungeonTempletBase dungeon)
    {
        // Null, with no user or no clear data, makes all three flags false, since
        // "clear?.missionResult1 == true" is false for null.
        var clear = Operations.User?.GetDungeonClearData(dungeon.m_DungeonID);
        return Of(
            (DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, clear is not null),
            (dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1, clear?.missionResult1 == true),
            (dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2, clear?.missionResult2 == true)
        );
    }

    public static List<StageMission> Of(ZVMPhaseTemplet phase)
    {
        var clear = ZVCPhaseManager.GetPhaseClearData(phase);
        return Of(
            (DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, clear is not null),
            (phase.m_DGMissionType_1, phase.m_DGMissionValue_1, clear?.missionResult1 == true),
            (phase.m_DGMissionType_2, phase.m_DGMissionValue_2, clear?.missionResult2 == true)
        );
    }

    public static List<StageMission> Of(ZVMWarfareTemplet warfare)
    {
        var clear = Operations.User?.GetWarfareClearData(warfare.m_WarfareID);
        (WARFARE_GAME_MISSION_TYPE Type, int Value, bool IsDone)[] missions =
        [
            (WARFARE_GAME_MISSION_TYPE.WFMT_CLEAR, 0, clear is not null),
            (warfare.m_WFMissionType_1, warfare.m_WFMissionValue_1, clear?.m_mission_result_1 == true),
            (warfare.m_WFMissionType_2, warfare.m_WFMissionValue_2, clear?.m_mission_result_2 == true),
        ];
        return
        [
            .. missions
                .Where(static one => one.Type != WARFARE_GAME_MISSION_TYPE.WFMT_NONE)
                .Select(static one => new StageMission(GetWFMissionText(one.Type, one.Value), one.IsDone)),
        ];
    }

    /// <summary>
    /// Dropped missions leave no gap: with mission 1 of type none and mission 2 set, the list has
    /// two entries and mission 2 sits at index 1.
    /// </summary>
    static List<StageMission> Of(params IEnumerable<(DUNGEON_GAME_MISSION_TYPE Type, int Value, bool IsDone)> missions) =>
        [
            .. missions
                .Where(static one => one.Type != DUNGEON_GAME_MISSION_TYPE.DGMT_NONE)
                .Select(static one => new StageMission(GetDGMissionText(one.Type, one.Value), one.IsDone)),
        ];
}
