namespace Veltrane.Client;

/// <summary>Carries a running trim from stage to stage. The state is the server's: the client never changes it.</summary>
public static class ZVCTrimManager
{
    public static TrimModeState? TrimModeState { get; private set; }

    /// <summary>The player has given up a battle of this run; its end notice then ends the run.</summary>
    public static bool GiveUpState { get; private set; }

    public static void SetTrimModeState(TrimModeState? state) => TrimModeState = state;

    public static void SetGiveUpState(bool value) => GiveUpState = value;

    [DropsPlayer]
    public static void ClearTrimModeState() => (TrimModeState, GiveUpState) = (null, false);

    public static void OnGameEnd(TrimModeState? state) => (TrimModeState, GiveUpState) = (GiveUpState ? null : state, false);

    public static ZVMTrimTemplet? GetTrimTemplet() => TrimModeState is { } run ? ZVMTrimTemplet.Find(run.trimId) : null;

    public static ZVMTrimStageData? GetFinishedTrimStageData(int index) =>
        TrimModeState?.lastClearStage is { } last && last.index == index
            ? last
            : TrimModeState?.stageList?.Find(stage => stage.index == index);

    /// <summary>-1 before the first stage has ended.</summary>
    public static int GetLastClearedTrimIndex(TrimModeState state) =>
        state.lastClearStage?.index ?? state.stageList?.Max(static stage => (int?)stage.index) ?? -1;

    /// <summary>Asks for the next stage or for the run's end. False without a run.</summary>
    public static bool ProcessTrim()
    {
        if (TrimModeState is not { } run)
        {
            return false;
        }

        if (ShouldPlayNextTrim())
        {
            // The squads went to the server with the start of the run.
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(0, 0, 0, run.nextDungeonId, 0, bLocal: false, multiplyReward: 1, 0);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_TRIM_END_REQ(run.trimId);
        }

        return true;
    }

    /// <summary>A lost stage does not end the run by itself.</summary>
    public static bool ShouldPlayNextTrim()
    {
        if (TrimModeState is not { trimId: not 0 } run)
        {
            Log.Error("TrimModeState trimid 0?");
            return false;
        }

        return run.lastClearStage is null || (run.lastClearStage.index + 1 < ZVMTrimTemplet.TrimDungeonCount && run.nextDungeonId > 0);
    }
}
