using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>The achievements of each unit. All units of a grade have the same steps; the server says which are reached.</summary>
public static class ZVCUnitMissionManager
{
    static List<ZVMUnitMissionData> completedUnitMissionList = [];
    static List<ZVMUnitMissionData> rewardEnableUnitMissionList = [];
    static Dictionary<ZVM_UNIT_GRADE, List<ZVMUnitMissionStepTemplet>> unitMissionStepTempletDic = [];

    public static void Init() =>
        unitMissionStepTempletDic = ZVMTempletContainer<ZVMUnitMissionTemplet>
            .Values.SelectMany(static mission => mission.Steps)
            .OrderBy(static step => step.StepId)
            .GroupBy(static step => step.Owner.UnitGrade)
            .ToDictionary(static grade => grade.Key, static grade => grade.ToList());

    public static bool GetOpenTagCollectionMission() => ZVMUnitMissionTemplet.EnableByTag;

    public static bool GetOpenTagCollectionTeamUp() => ZVMCollectionTeamUpGroupTemplet.EnableByTag;

    public static void SetCompletedUnitMissionData(List<ZVMUnitMissionData>? completedUnitMissions) =>
        completedUnitMissionList = completedUnitMissions ?? [];

    public static void SetRewardUnitMissionData(List<ZVMUnitMissionData>? rewardEnableUnitMissions) =>
        rewardEnableUnitMissionList = rewardEnableUnitMissions ?? [];

    [DropsPlayer]
    public static void DoAfterLogout() => (completedUnitMissionList, rewardEnableUnitMissionList) = ([], []);

    public static void UpdateCompletedUnitMissionData(ZVMUnitMissionData? completedMissionData)
    {
        if (completedMissionData is { } step)
        {
            AddOnce(completedUnitMissionList, step);
            rewardEnableUnitMissionList.RemoveAll(Is(step.unitId, step.missionId, step.stepId));
        }
    }

    public static void UpdateCompletedUnitMissionData(List<ZVMUnitMissionData> missionDataList) =>
        missionDataList.ForEach(UpdateCompletedUnitMissionData);

    public static void UpdateRewardEnableMissionData(List<ZVMUnitMissionData> missionDataList) =>
        missionDataList.ForEach(static step => AddOnce(rewardEnableUnitMissionList, step));

    public static ZVMUnitMissionData? GetCompletedUnitMissionData(int unitId, int missionId, int stepId) =>
        completedUnitMissionList.Find(Is(unitId, missionId, stepId));

    public static ZVMUnitMissionData? GetRewardEnableUnitMissionData(int unitId, int missionId, int stepId) =>
        rewardEnableUnitMissionList.Find(Is(unitId, missionId, stepId));

    /// <summary>Nobody is asked for a lifetime contract who cannot have one.</summary>
    public static IReadOnlyList<ZVMUnitMissionStepTemplet> GetUnitMissionStepTempletList(int unitId)
    {
        var unit = ZVMUnitManager.GetUnitTempletBase(unitId);
        var steps = unit is null ? [] : unitMissionStepTempletDic.GetValueOrDefault(unit.m_ZVM_UNIT_GRADE, []);
        return unit is { SignsForLife: false }
            ? steps.FindAll(static step => step.Owner.MissionCondition != ZVM_MISSION_COND.UNIT_GROWTH_PERMANENT)
            : steps;
    }

    /// <summary>Adds to running totals.</summary>
    public static void GetUnitMissionAchievedCount(int unitId, ref int total, ref int achieved)
    {
        var steps = GetUnitMissionStepTempletList(unitId);
        total += steps.Count;
        achieved += steps.Count(step => IsCompleted(unitId, step));
    }

    /// <inheritdoc cref="GetUnitMissionAchievedCount"/>
    public static void GetUnitMissionRewardEnableCount(int unitId, ref int total, ref int completed, ref int rewardEnable)
    {
        GetUnitMissionAchievedCount(unitId, ref total, ref completed);
        rewardEnable += GetUnitMissionStepTempletList(unitId).Count(step => IsClaimable(unitId, step));
    }

    public static bool HasRewardEnableMission() => GetOpenTagCollectionMission() && rewardEnableUnitMissionList.Count > 0;

    public static bool HasRewardEnableMission(int unitId) =>
        rewardEnableUnitMissionList.Count > 0 && GetUnitMissionStepTempletList(unitId).Any(step => IsClaimable(unitId, step));

    /// <summary>The first step whose reward waits; 0 for none.</summary>
    public static int GetRewardEnableStepId(int unitId, int missionId) =>
        rewardEnableUnitMissionList
            .Where(step => step.unitId == unitId && step.missionId == missionId)
            .Min(static step => (int?)step.stepId)
        ?? 0;

    public static MissionStateData GetMissionState(int unitId, ZVMUnitMissionStepTemplet? unitMissionStepTemplet) =>
        unitMissionStepTemplet is not { } step ? new(MissionState.LOCKED)
        : IsCompleted(unitId, step) ? new(MissionState.COMPLETED, step.MissionValue)
        : IsClaimable(unitId, step) ? new(MissionState.CAN_COMPLETE, step.MissionValue)
        : new(MissionState.ONGOING, Math.Min(step.Owner.Measure(ZVCScenManager.CurrentUserData()?.m_ArmyData, unitId), step.MissionValue));

    static bool IsCompleted(int unitId, ZVMUnitMissionStepTemplet step) =>
        GetCompletedUnitMissionData(unitId, step.Owner.MissionId, step.StepId) is not null;

    static bool IsClaimable(int unitId, ZVMUnitMissionStepTemplet step) =>
        GetRewardEnableUnitMissionData(unitId, step.Owner.MissionId, step.StepId) is not null;

    static void AddOnce(List<ZVMUnitMissionData> steps, ZVMUnitMissionData step)
    {
        if (!steps.Exists(Is(step.unitId, step.missionId, step.stepId)))
        {
            steps.Add(step);
        }
    }

    static Predicate<ZVMUnitMissionData> Is(int unitId, int missionId, int stepId) =>
        step => step.unitId == unitId && step.missionId == missionId && step.stepId == stepId;

    [DropsTables]
    static void Drop() => unitMissionStepTempletDic = [];
}
