namespace Veltrane.Model;

/// <summary>The player's phase runs: several dungeons fought one after another.</summary>
public static partial class ZVCPhaseManager
{
    /// <summary>By stage id.</summary>
    static readonly Dictionary<int, ZVMPhaseClearData> m_dicPhaseStageClearData = [];

    /// <summary>The running run, as the server last reported it.</summary>
    public static PhaseModeState? PhaseModeState { get; private set; }

    public static void Reset()
    {
        PhaseModeState = null;
        m_dicPhaseStageClearData.Clear();
    }

    public static void SetPhaseModeState(PhaseModeState? state) => PhaseModeState = state;

    public static void SetPhaseClearDataList(List<ZVMPhaseClearData> clears)
    {
        m_dicPhaseStageClearData.Clear();
        clears.ForEach(UpdateClearData);
    }

    public static void UpdateClearData(ZVMPhaseClearData? clear)
    {
        if (clear is not null)
        {
            m_dicPhaseStageClearData[clear.stageId] = clear;
        }
    }

    public static ZVMStageTemplet? GetStageTemplet() => PhaseModeState is null ? null : ZVMStageTemplet.Find(PhaseModeState.stageId);

    public static ZVMPhaseTemplet? GetPhaseTemplet() => GetStageTemplet()?.PhaseTemplet;

    public static bool IsFirstStage(int dungeonID) => GetPhaseTemplet()?.Dungeons.FirstOrDefault()?.m_DungeonID == dungeonID;

    /// <summary>Without a run, every dungeon is the last one.</summary>
    public static bool IsLastStage(int dungeonID) =>
        GetPhaseTemplet() is not { } phase || phase.Dungeons.LastOrDefault()?.m_DungeonID == dungeonID;

    public static bool CheckPhaseStageClear(int stageID) => m_dicPhaseStageClearData.ContainsKey(stageID);

    public static bool CheckPhaseStageClear(ZVMStageTemplet? stageTemplet) =>
        stageTemplet is not null && CheckPhaseStageClear(stageTemplet.m_StageID);

    public static bool IsCurrentPhaseDungeon(int dungeonID) => GetPhaseTemplet()?.HasDungeon(dungeonID) ?? false;
}
