namespace Veltrane.Model;

/// <summary>A growth goal of all playable characters of one grade, reached in steps.</summary>
public sealed partial class ZVMUnitMissionTemplet(int missionId, ZVM_MISSION_COND missionCondition, ZVM_UNIT_GRADE unitGrade) : IZVMTemplet
{
    public const string OpenTag = "TAG_COLLECTION_MISSION";

    readonly List<ZVMUnitMissionStepTemplet> steps = [];

    public int Key => missionId;

    public int MissionId => missionId;

    /// <summary>What the steps count.</summary>
    public ZVM_MISSION_COND MissionCondition => missionCondition;

    public ZVM_UNIT_GRADE UnitGrade => unitGrade;

    public IReadOnlyList<ZVMUnitMissionStepTemplet> Steps => steps;

    public static bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    public static ZVMUnitMissionTemplet? Find(int missionId) => ZVMTempletContainer<ZVMUnitMissionTemplet>.Find(missionId);

    public static IReadOnlyList<ZVMUnitMissionTemplet> OfGrade(ZVM_UNIT_GRADE unitGrade) =>
        [.. ZVMTempletContainer<ZVMUnitMissionTemplet>.Values.Where(mission => mission.UnitGrade == unitGrade)];

    public bool HasMission(int stepId) => steps.Exists(step => step.StepId == stepId);

    public void Join()
    {
        // Stable, so that steps of one value keep the order of the table.
        var sorted = steps.Order().ToList();
        steps.Clear();
        steps.AddRange(sorted);
        for (var i = 0; i < steps.Count; i++)
        {
            steps[i].StepIndex = i;
        }
    }

    /// <summary>How far the best copy of a unit is; 0 for conditions that only the server follows.</summary>
    public int Measure(ZVMArmyData? army, int unitId) =>
        army?.GetUnitListByUnitID(unitId)
            .Max(unit =>
                missionCondition switch
                {
                    ZVM_MISSION_COND.UNIT_GROWTH_LEVEL => unit.m_UnitLevel,
                    ZVM_MISSION_COND.UNIT_GROWTH_LOYALTY => unit.loyalty,
                    ZVM_MISSION_COND.UNIT_GROWTH_PERMANENT when unit.isPermanentContract => 1,
                    _ => (int?)0,
                }
            )
        ?? 0;
}
