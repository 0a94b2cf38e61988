/*
 * Builds unit missions from table rows and checks them. Each row goes through LoadStep, which
 * finds or creates its mission and appends a step. Steps stay in table order until Join sorts
 * them. Problems in the data are collected as templet errors, while a file that cannot be opened
 * goes to Log.ErrorAndExit.
 */
namespace Veltrane.Model;

// Reading and checking the missions. A row of the table is a step; rows with one mission id make a mission.
public sealed partial class ZVMUnitMissionTemplet
{
    const string FileName = "LUA_UNIT_MISSION_TEMPLET";

    public static void LoadFromLua()
    {
        using var lua = new ZVMLua();
        if (lua.LoadCommonPath("AB_SCRIPT", FileName, bAddCompiledLuaPostFix: true) && lua.OpenTable("UNIT_MISSION_TEMPLET"))
        {
            lua.ForEachRow(LoadStep);
        }
        else
        {
            Log.ErrorAndExit($"loading lua file failed. fileName:{FileName}");
        }
    }

    /// <summary>The two ways of rewarding a collection exclude each other.</summary>
    public static void CheckValidate()
    {
        if (ZVMCollectionTeamUpGroupTemplet.EnableByTag && EnableByTag)
        {
            ZVMTempletError.Add("[UnitMission] 팀업 태그와 유닛미션 태그가 둘다 켜졌습니다.");
        }
    }

    public void Validate()
    {
        if (steps.Count == 0)
        {
            ZVMTempletError.Add($"[UnitMission] 미션 그룹 내에 미션이 없음. groupId:{missionId}");
        }

        // Counts the steps per id and keeps the ids seen more than once: ids 5, 5 and 7 leave only
        // 5.
        var repeated = steps.CountBy(step => step.StepId).Where(count => count.Value > 1).Select(count => count.Key).ToList();
        if (repeated.Count > 0)
        {
            ZVMTempletError.Add(
                $"[UnitMission] 미션 그룹 내에 중복된 미션이 있음. groupId:{missionId} missionId:{string.Join(", ", repeated)}"
            );
        }

        steps.ForEach(step => step.Validate());
    }

    static void LoadStep(ZVMLua lua)
    {
        var id = lua.GetInt32("MissionID");
        // Only the first row of a mission sets its condition and grade; in later rows these
        // columns are not read.
        if (Find(id) is not { } mission)
        {
            mission = new(id, lua.GetEnum<ZVM_MISSION_COND>("Mission_Condition"), lua.GetEnum<ZVM_UNIT_GRADE>("Unit_Grade"));
            // Added at once, before its first step, so that the next row with this id finds it
            // instead of making a second mission.
            ZVMTempletContainer<ZVMUnitMissionTemplet>.Add(mission);
        }

        mission.steps.Add(ZVMUnitMissionStepTemplet.LoadFromLua(lua, mission));
    }
}
