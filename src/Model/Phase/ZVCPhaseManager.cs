namespace Veltrane.Model;

/// <summary>The signed-in player's phase runs: several dungeons fought one after another.</summary>
public static partial class ZVCPhaseManager
{
    /// <summary>Units of the finished phases of the run, for the statistics at its end.</summary>
    static readonly Dictionary<(ZVM_TEAM_TYPE, int, bool, bool), ZVMUnitData> s_dicTempUnitData = [];

    static int LastStageID;

    /// <summary>The running run, as the server last reported it.</summary>
    public static PhaseModeState? PhaseModeState { get; set; }

    // The records are the player's own, so that a server can ask the same rules about each of its accounts.
    static Dictionary<int, ZVMPhaseClearData> m_dicPhaseStageClearData => ModelCallbacks.CurrentUser?.Invoke()?.PhaseClears ?? [];

    public static void SetPhaseModeState(PhaseModeState? state)
    {
        if (state is null or { stageId: 0 })
        {
            LastStageID = PhaseModeState?.stageId ?? 0;
        }

        PhaseModeState = state;
    }

    [DropsPlayer]
    public static void Reset()
    {
        (PhaseModeState, LastStageID) = (null, 0);
        m_dicPhaseStageClearData.Clear();
        ClearTempUnitData();
    }

    public static bool IsPhaseOnGoing() => PhaseModeState is { stageId: not 0 };

    public static int GetLastStageID() => IsPhaseOnGoing() ? PhaseModeState!.stageId : LastStageID;

    public static ZVMStageTemplet? GetStageTemplet() => PhaseModeState is null ? null : ZVMStageTemplet.Find(PhaseModeState.stageId);

    public static ZVMPhaseTemplet? GetPhaseTemplet() => GetStageTemplet()?.PhaseTemplet;

    public static ZVMPhaseOrderTemplet? GetPhaseOrderTemplet() => GetPhaseTemplet()?.GetPhase(PhaseModeState!.phaseIndex);

    public static bool IsCurrentPhaseDungeon(int dungeonID) => GetPhaseTemplet()?.HasDungeon(dungeonID) ?? false;

    public static bool IsFirstStage(int dungeonID) => GetPhaseTemplet()?.GetPhase(0)?.Dungeon?.m_DungeonID == dungeonID;

    /// <summary>Without a run, every dungeon is the last one.</summary>
    public static bool IsLastStage(int dungeonID) =>
        GetPhaseTemplet()?.IsLastPhase(ZVMDungeonManager.GetDungeonTempletBase(dungeonID)) ?? true;

    public static bool ShouldPlayNextPhase()
    {
        if (PhaseModeState is not { stageId: not 0 } state)
        {
            return false;
        }

        var missing =
            GetStageTemplet() is null ? $"ZVMStageTemplet not found! Stage ID : {state.stageId}"
            : GetPhaseTemplet() is not { } phase ? $"ZVMPhaseTemplet not found! Stage ID : {state.stageId}"
            : GetPhaseOrderTemplet() is null ? $"ZVMPhaseOrderTemplet not found! Phase ID : {phase.Id}, index : {state.phaseIndex}"
            : ZVMDungeonManager.GetDungeonTempletBase(state.dungeonId) is null ? $"Dungeon templet not found! ID : {state.dungeonId}"
            : null;
        if (missing is not null)
        {
            Log.Error(missing);
        }

        return missing is null;
    }

    /// <summary>Of a unit that fights in several phases, the first stays.</summary>
    public static void SaveTempUnitData(ZVMGame? game, ZVMGameRecord? gameRecord)
    {
        if (game is null || gameRecord is null)
        {
            return;
        }

        foreach (var (gameUnitUID, record) in gameRecord.unitRecords)
        {
            if (game.GetUnit(gameUnitUID, true, true)?.GetUnitData() is { } unitData)
            {
                s_dicTempUnitData.TryAdd(KeyOf(record), unitData);
            }
        }
    }

    public static ZVMUnitData? GetTempUnitData(ZVMGameRecordUnitData? record) =>
        record is null ? null : s_dicTempUnitData.GetValueOrDefault(KeyOf(record));

    public static void ClearTempUnitData() => s_dicTempUnitData.Clear();

    static (ZVM_TEAM_TYPE, int, bool, bool) KeyOf(ZVMGameRecordUnitData unit) =>
        (unit.teamType, unit.unitId, unit.isSummonee, unit.isAssistUnit);
}
