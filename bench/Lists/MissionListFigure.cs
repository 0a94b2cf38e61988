/*
 * Times the state of 1,000 generated missions and their sorting, the latter only reported and held
 * to no limit. Measure adds a Lua table to the shared script source, loads it into the static
 * mission manager and gives the player one mission in each ladder.
 */
namespace Veltrane.Bench;

public sealed class MissionListFigure : ListFigure
{
    /// <summary>
    /// A multiple of five, so all 200 ladders are complete.
    /// </summary>
    const int Missions = 1000;

    // Ladders of five in the game's own tabs: most of them counted, every fifth read off the player's record.
    static readonly string Table = $$"""
        m_dicZVMMissionTempletByID = {}
        for id = 1, {{Missions}} do
            local ladder, rung = (id - 1) // 5, (id - 1) % 5
            m_dicZVMMissionTempletByID[id] = { m_MissionID = id, m_MissionCounterGroupID = ladder, m_MissionRequire = rung > 0 and id - 1 or 0,
                m_MissionTabId = ({ 2, 3, 4, 101 })[ladder % 4 + 1], m_ResetInterval = ({ "DAILY", "WEEKLY", "NONE", "NONE" })[ladder % 4 + 1],
                m_MissionCond = ladder % 5 == 0 and "ACCOUNT_LEVEL" or "DUNGEON_CLEAR", m_Times = 10 * (rung + 1) }
        end
        """;

    public override void Measure(Figures figures, ZVMUserData user)
    {
        var own = ZVMLua.Source;
        ((ScriptTexts)own)["LUA_MANY_MISSIONS"] = Table;
        ZVMMissionManager.LoadFromLUA("LUA_MANY_MISSIONS", "LUA_MISSION_TAB_TEMPLET");
        var missions = ZVMMissionManager.DicMissionId.Values.ToList();
        // Fails if rows were dropped or other missions remain beside the made-up ones.
        ArgumentOutOfRangeException.ThrowIfNotEqual(missions.Count, Missions);
        foreach (var ladder in missions.GroupBy(static mission => mission.m_GroupId))
        {
            // Key % 3 stays within a ladder of five. Key 7 begins the second mission, as 7 % 3 =
            // 1, with 7 times.
            user.m_MissionData.AddMission(ZVMMissionData.Begin(ladder.ElementAt(ladder.Key % 3), times: ladder.Key % 40));
        }

        var states = Milliseconds(() => missions.ForEach(static mission => ZVMMissionManager.GetMissionStateData(mission)));
        figures.AtMost($"the state of {Missions:#,0} missions", states, "ms", 2);
        Figures.Say("the same, sorted for the list", $"{Milliseconds(() => ZVMMissionManager.Sorted(missions)):0.###} ms");
        // The manager is static, so the game's own missions are loaded again for whatever runs
        // next.
        ZVMMissionManager.LoadFromLUA("LUA_MISSION_TEMPLET", "LUA_MISSION_TAB_TEMPLET");
    }
}
