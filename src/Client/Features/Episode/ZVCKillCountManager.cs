namespace Veltrane.Client;

/// <summary>The kills that the server has counted for each event, and those of the running battle.</summary>
public static class ZVCKillCountManager
{
    static List<ZVMServerKillCountData>? serverKillCountDataList;
    static List<ZVMKillCountData>? killCountDataList;

    /// <summary>Goes on through the phases of a run.</summary>
    public static long CurrentStageKillCount { get; set; }

    public static void SetServerKillCountData(List<ZVMServerKillCountData>? counts) => serverKillCountDataList = counts;

    public static void SetKillCountData(List<ZVMKillCountData>? counts) => killCountDataList = counts;

    [DropsPlayer]
    public static void DoAfterLogout() => (serverKillCountDataList, killCountDataList, CurrentStageKillCount) = (null, null, 0);

    public static ZVMServerKillCountData? GetKillCountServerData(int eventId) =>
        serverKillCountDataList?.Find(count => count.killCountId == eventId);

    public static ZVMKillCountData? GetKillCountData(int eventId) => killCountDataList?.Find(count => count.killCountId == eventId);

    public static void UpdateKillCountData(ZVMKillCountData? count)
    {
        if (count is null || killCountDataList is not { } counts)
        {
            return;
        }

        if (counts.FindIndex(held => held.killCountId == count.killCountId) is >= 0 and var index)
        {
            counts[index] = count;
        }
        else
        {
            counts.Add(count);
        }
    }

    public static bool IsKillCountDungeon(ZVMGameData gameData)
    {
        var stage =
            gameData.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PHASE
                ? ZVCPhaseManager.GetStageTemplet()
                : ZVMDungeonManager.GetDungeonTempletBase(gameData.m_DungeonID)?.StageTemplet;
        return stage?.m_STAGE_SUB_TYPE == STAGE_SUB_TYPE.SST_KILLCOUNT;
    }
}
