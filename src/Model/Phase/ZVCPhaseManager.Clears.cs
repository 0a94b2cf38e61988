/*
 * Keeps the clear records of the current player, one per stage id, and answers whether a stage or
 * phase was cleared. A phase has no record of its own: its questions are passed on to its stage.
 * The dictionary is fetched from the current user at each access, and a missing record means not
 * cleared.
 */
namespace Veltrane.Model;

public static partial class ZVCPhaseManager
{
    public static void SetPhaseClearDataList(List<ZVMPhaseClearData> clears)
    {
        // Emptied first, so that medals held before are not merged into the new list. If the list
        // names a stage twice, the later record stays, with the medals of both.
        m_dicPhaseStageClearData.Clear();
        clears.ForEach(UpdateClearData);
    }

    /// <summary>Medals of earlier runs are kept.</summary>
    public static void UpdateClearData(ZVMPhaseClearData? clear)
    {
        if (clear is null)
        {
            return;
        }

        if (m_dicPhaseStageClearData.TryGetValue(clear.stageId, out var held))
        {
            // The merge changes the object passed in, which then replaces the held one. Only these
            // two results are joined; the other values are those of the new record.
            clear.missionResult1 |= held.missionResult1;
            clear.missionResult2 |= held.missionResult2;
        }

        m_dicPhaseStageClearData[clear.stageId] = clear;
    }

    public static ZVMPhaseClearData? GetPhaseClearData(ZVMStageTemplet? stageTemplet) =>
        stageTemplet is null ? null : m_dicPhaseStageClearData.GetValueOrDefault(stageTemplet.id);

    /// <summary>
    /// Null for a null phase and for one that has no stage assigned.
    /// </summary>
    public static ZVMPhaseClearData? GetPhaseClearData(ZVMPhaseTemplet? phaseTemplet) => GetPhaseClearData(phaseTemplet?.StageTemplet);

    public static bool CheckPhaseClear(int phaseID) => CheckPhaseClear(ZVMPhaseTemplet.Find(phaseID));

    public static bool CheckPhaseClear(ZVMPhaseTemplet? phaseTemplet) => CheckPhaseStageClear(phaseTemplet);

    public static bool CheckPhaseStageClear(ZVMPhaseTemplet? phaseTemplet) => GetPhaseClearData(phaseTemplet) is not null;

    public static bool CheckPhaseStageClear(ZVMStageTemplet? stageTemplet) => GetPhaseClearData(stageTemplet) is not null;

    public static bool CheckPhaseStageClear(int stageID) => m_dicPhaseStageClearData.ContainsKey(stageID);

    /// <summary>
    /// False as well when there is no record, no list of results, or no entry at that index.
    /// </summary>
    public static bool CheckOneTimeReward(ZVMStageTemplet? stageTemplet, int index) =>
        GetPhaseClearData(stageTemplet)?.onetimeRewardResults?.ElementAtOrDefault(index) ?? false;
}
