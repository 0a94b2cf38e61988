/*
 * Checks that collection tables, that is unit missions, team-ups and stories, are read, grouped
 * and validated as expected. Each test writes its rows as Lua text, loads them and looks at the
 * records and the logged errors. SmallWorld is built first and supplies the units and the log;
 * replacing ZVMLua.Source later does not take away the units it has loaded.
 */
namespace Veltrane.Model.Tests;

public sealed class CollectionTests : IDisposable
{
    readonly SmallWorld tables = new();

    public void Dispose()
    {
        // The containers are static and would carry their records into the next test.
        ZVMTempletContainer<ZVMUnitMissionTemplet>.Drop();
        ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Drop();
        ZVMUnitMissionStepTemplet.Drop();
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    [Fact]
    public void The_steps_of_a_mission_follow_their_values()
    {
        // Sorted by value the steps are 10, 30 and 50, hence the ids 2, 3, 1. The differing grade
        // of the second row neither changes the mission's grade nor logs an error.
        LoadMissions((10, "NUG_R", 1, 50), (10, "NUG_SR", 2, 10), (10, "NUG_R", 3, 30));
        var mission = ZVMUnitMissionTemplet.Find(10)!;
        Assert.Equal([(2, 0), (3, 1), (1, 2)], mission.Steps.Select(step => (step.StepId, step.StepIndex)));
        Assert.Equal((3, null), (mission.Steps[0].GetNextStep()?.StepId, mission.Steps[2].GetNextStep()?.StepId));
        Assert.Equal(ZVM_UNIT_GRADE.NUG_R, mission.UnitGrade);
        // HasMission asks for a step id, so the mission's own id 10 is not found.
        Assert.True(mission.HasMission(3) && !mission.HasMission(10));
        Assert.Empty(tables.Log.Errors);
    }

    [Fact]
    public void A_step_id_that_repeats_stays_with_its_first_owner()
    {
        // Mission 11 keeps the step in its own list, but a lookup by id still leads to mission 10.
        // The index in the error counts from one.
        LoadMissions((10, "NUG_R", 1, 50), (11, "NUG_R", 1, 10));
        Assert.Equal(10, ZVMUnitMissionStepTemplet.Find(1)?.Owner.MissionId);
        Assert.Single(ZVMUnitMissionTemplet.Find(11)!.Steps);
        Assert.Equal(["[UnitMission] StepId 중복:1 filename:LUA_UNIT_MISSION_TEMPLET UNIT_MISSION_TEMPLET[2]"], tables.Log.Errors);
    }

    [Fact]
    public void A_team_takes_its_reward_from_its_first_row()
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_COLLECTION_TEAMUP_TEMPLET"] = """
                local function row(unit, needed, id)
                    return { m_TeamID = 5, m_TeamName = "T", m_UnitID = unit, m_UnitStrID = "U" .. unit, m_RewardCriteria = needed,
                        m_RewardType = "RT_USER_EXP", m_RewardID = id, m_RewardValue = 1 }
                end
                COLLECTION_TEAMUP_TEMPLET = { row(1001, 2, 1), row(7, 3, 2) }
                """,
        };
        // Loading accepts the unknown unit 7 and keeps it in the list; Validate is what reports
        // it. The second row's criteria of 3 and reward of 2 are passed over.
        ZVMCollectionTeamUpGroupTemplet.LoadFromLua();
        var team = ZVMCollectionTeamUpGroupTemplet.Find(5)!;
        Assert.Equal([1001, 7], team.UnitIDList);
        Assert.Equal((2, 1), (team.RewardCriteria, team.RewardID));
        team.Validate();
        Assert.Equal(["[ZVMCollectionTeamUpGroupTemplet] 유닛 정보가 존재하지 않음 teamID:5, unitID:7"], tables.Log.Errors);
    }

    [Theory]
    [InlineData("m_UnlockReqType='SURT_CLEAR_STAGE', m_UnlockReqValue=1, m_UnlockReqType_2='SURT_CLEAR_STAGE'", 1)]
    [InlineData("m_UnlockReqType='SURT_CLEAR_STAGE', m_UnlockReqType_2='SURT_CLEAR_STAGE', m_UnlockReqValue_2=1", 0)]
    public void A_story_needs_its_first_condition(string conditions, int count)
    {
        using var lua = new ZVMLua();
        lua.DoString($"T = {{ m_StageID=1, m_EPCategory='EC_DAILY', m_EpisodeID=1, m_actID=1, {conditions} }}");
        lua.OpenTable("T");
        // A missing value closes a condition. If that is the second one, the first remains and the
        // count is 1; if it is the first, nothing is kept, whether the loader returns null or an
        // empty list.
        Assert.Equal(count, ZVMCollectionStoryTemplet.LoadFromLUA(lua)?.m_UnlockReqList.Count ?? 0);
    }

    /// <summary>
    /// Builds one table row per tuple and takes the templates through loading, joining and
    /// validation, so an error logged at any of these stages reaches the test.
    /// </summary>
    static void LoadMissions(params (int Mission, string Grade, int Step, int Value)[] rows)
    {
        var table = rows.Select(row =>
            $"{{ MissionID={row.Mission}, Unit_Grade='{row.Grade}', Mission_Condition='UNIT_GROWTH_LEVEL', StepID={row.Step},"
            + $" Mission_Desc='D', Mission_Value={row.Value}, m_RewardType='RT_USER_EXP', m_RewardID=0, m_RewardValue=1 }}"
        );
        ZVMLua.Source = new ScriptTexts { ["LUA_UNIT_MISSION_TEMPLET"] = $"UNIT_MISSION_TEMPLET = {{ {string.Join(", ", table)} }}" };
        ZVMUnitMissionTemplet.LoadFromLua();
        ZVMTempletContainer<ZVMUnitMissionTemplet>.Join();
        ZVMTempletContainer<ZVMUnitMissionTemplet>.Validate();
    }
}
