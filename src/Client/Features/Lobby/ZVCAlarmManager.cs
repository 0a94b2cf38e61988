namespace Veltrane.Client;

/// <summary>
/// Tells where something waits for the player: the red dots of all menus. Nothing is remembered; whoever shows a dot asks again when he
/// refreshes it.
/// </summary>
public static partial class ZVCAlarmManager
{
    public delegate bool OnNotify(ZVMUserData? userData);

    public enum ALARM_TYPE
    {
        MAIL,
        FRIEND,
        HANGAR,
        INVENTORY,
        COLLECTION,
        FACTORY,
        WORLDMAP,
        MISSION,
        CONTRACT,
        OFFICE_DORM,
        CHAT,
        LEADERBOARD,
        BASE,
        ALL,
        Count,
        AT_END,
    }

    /// <summary>Mail has a dot of its own and does not count for the shared menu.</summary>
    static readonly Dictionary<ALARM_TYPE, OnNotify> m_dicNotify = new()
    {
        [ALARM_TYPE.FRIEND] = CheckFriendNotify,
        [ALARM_TYPE.HANGAR] = CheckHangarNotify,
        [ALARM_TYPE.INVENTORY] = CheckInventoryNotify,
        [ALARM_TYPE.COLLECTION] = CheckCollectionNotify,
        [ALARM_TYPE.FACTORY] = CheckFactoryNotify,
        [ALARM_TYPE.WORLDMAP] = CheckWorldMapNotify,
        [ALARM_TYPE.MISSION] = CheckMissionNotify,
        [ALARM_TYPE.CONTRACT] = CheckContractNotify,
        [ALARM_TYPE.OFFICE_DORM] = CheckOfficeDormNotify,
        [ALARM_TYPE.CHAT] = CheckChatNotify,
        [ALARM_TYPE.LEADERBOARD] = CheckleaderBoardNotify,
        [ALARM_TYPE.BASE] = CheckBaseNotify,
    };

    public static bool CheckNotify(ZVMUserData? userData, ALARM_TYPE alarmType) =>
        alarmType == ALARM_TYPE.ALL ? CheckAllNotify(userData) : m_dicNotify.TryGetValue(alarmType, out var check) && check(userData);

    public static bool CheckAllNotify(ZVMUserData? userData) => m_dicNotify.Values.Any(check => check(userData));

    static bool IsOpen(ContentsType contentsType) =>
        ZVCContentManager.CheckContentStatus(contentsType, out _) == ZVCContentManager.eContentStatus.Open;
}
