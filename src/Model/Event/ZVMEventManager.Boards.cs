namespace Veltrane.Model;

// The boards of the one player who is signed in. A server keeps each player's records and makes its own boards of them.
public static partial class ZVMEventManager
{
    static readonly Dictionary<int, EventBingo> boards = [];

    /// <summary>When the first of the events ends that ran at the sign-in. Their next dates, and what the player has in them, come with a new one.</summary>
    static DateTime firstEnd = DateTime.MaxValue;

    public static bool AreEventsOutdated => ServiceTime.Now >= firstEnd;

    [DropsPlayer]
    static void DropBoards()
    {
        boards.Clear();
        firstEnd = DateTime.MaxValue;
    }

    public static void SetEventInfo(EventInfo? eventInfo)
    {
        DropBoards();
        eventInfo?.bingoInfo.ForEach(static info => AddBingo(info.eventId, info));
        firstEnd = ZVMTempletContainer<ZVMEventTabTemplet>
            .Values.Where(static tab => tab.HasDateLimit && tab.EventIntervalTemplet.IsValidTime(ServiceTime.Now))
            .Select(static tab => tab.EventDateEnd)
            .DefaultIfEmpty(DateTime.MaxValue)
            .Min();
    }

    public static void AddBingo(int eventID, BingoInfo info)
    {
        if (GetBingoTemplet(eventID) is not { } templet)
        {
            Log.Error($"[Bingo] no such event. eventId:{eventID}");
            return;
        }

        boards.TryAdd(eventID, new(templet, info));
    }

    public static EventBingo? GetBingoData(int eventID) => boards.GetValueOrDefault(eventID);

    public static bool IsReceiveableBingoReward(int eventID, int rewardIndex) =>
        WaitingRewards(eventID).Any(reward => reward.ZeroBaseTileIndex == rewardIndex);

    public static bool CheckRedDotBingoSingle(int eventID) =>
        WaitingRewards(eventID).Any(static reward => reward.m_BingoCompletType == BingoCompleteType.LINE_SINGLE);

    public static bool CheckRedDotBingoSet(int eventID) =>
        WaitingRewards(eventID).Any(static reward => reward.m_BingoCompletType == BingoCompleteType.LINE_SET);

    public static bool CheckRedDotBingoMission(int eventID) =>
        GetBingoTemplet(eventID) is { } bingo
        && ModelCallbacks.CurrentUser?.Invoke() is { } user
        && ZVMMissionManager
            .GetMissionTempletListByType(bingo.m_BingoMissionTabId)
            .Any(mission =>
                user.m_MissionData.GetMissionData(mission) is { isComplete: false } record
                && ZVMMissionManager.CanComplete(mission, user, record) == ZVM_ERROR_CODE.NEC_OK
            );

    static IEnumerable<ZVMEventBingoRewardTemplet> WaitingRewards(int eventID) => GetBingoData(eventID)?.WaitingRewards ?? [];
}
