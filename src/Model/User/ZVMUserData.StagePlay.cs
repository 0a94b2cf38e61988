/*
 * Keeps the play record of each stage by stage id and answers questions about counts and best
 * results from it. SetStagePlayData replaces the whole set, while UpdateStagePlayData stores one
 * record and raises the StagePlay change. Nothing is cleared when a reset passes: the getters
 * compare the reset time with the server clock on each call.
 */
namespace Veltrane.Model;

/// <remarks>Plays and restores count until the next reset, which the server names in each record.</remarks>
public sealed partial class ZVMUserData
{
    [NotWired]
    readonly Dictionary<int, ZVMStagePlayData> m_dicStagePlayData = [];

    /// <summary>
    /// Null leaves the records alone, whereas an empty list clears them. No change is raised here.
    /// </summary>
    public void SetStagePlayData(List<ZVMStagePlayData>? lstStagePlayData)
    {
        if (lstStagePlayData is null)
        {
            return;
        }

        m_dicStagePlayData.Clear();
        foreach (var stagePlayData in lstStagePlayData)
        {
            m_dicStagePlayData[stagePlayData.stageId] = stagePlayData;
        }
    }

    public void UpdateStagePlayData(ZVMStagePlayData? stagePlayData)
    {
        if (stagePlayData is null)
        {
            return;
        }

        m_dicStagePlayData[stagePlayData.stageId] = stagePlayData;
        ModelCallbacks.PlayerChanged?.Invoke(PlayerChange.StagePlay);
    }

    public ZVMStagePlayData? GetStagePlayData(int stageID) => m_dicStagePlayData.GetValueOrDefault(stageID);

    public bool IsHaveStatePlayData(int stageID) => m_dicStagePlayData.ContainsKey(stageID);

    public int GetStatePlayCnt(int stageID, bool IsServiceTime = false, bool bSkipNextResetData = false, bool bTotalCnt = false)
    {
        if (m_dicStagePlayData.GetValueOrDefault(stageID) is not { } play)
        {
            return 0;
        }

        var reset = IsServiceTime ? ServiceTime.ToUtcTime(play.nextResetDate) : play.nextResetDate;
        // With playCount 3 and a reset an hour ago this returns 0, but 3 when bSkipNextResetData
        // is set. The same test applies to the total count, so bTotalCnt alone also gives 0 after
        // the reset.
        if (!bSkipNextResetData && !IsAhead(reset))
        {
            return 0;
        }

        return (int)(bTotalCnt ? play.totalPlayCount : play.playCount);
    }

    public long GetStageKillCountBest(int stageID) => m_dicStagePlayData.GetValueOrDefault(stageID)?.bestKillCount ?? 0;

    public int GetStageRestoreCnt(int stageID) =>
        m_dicStagePlayData.GetValueOrDefault(stageID) is { } play && IsAhead(play.nextResetDate) ? (int)play.restoreCount : 0;

    /// <summary>Unlike the counts above, this is 0 while a reset lies ahead.</summary>
    public int GetStageBestClearSec(int stageID) =>
        m_dicStagePlayData.GetValueOrDefault(stageID) is { } play && !IsAhead(play.nextResetDate) ? play.bestClearTimeSec : 0;

    /// <summary>
    /// A reset due at this very moment counts as passed.
    /// </summary>
    static bool IsAhead(DateTime resetUtc) => ServerClock.TimeLeft(resetUtc) > TimeSpan.Zero;
}
