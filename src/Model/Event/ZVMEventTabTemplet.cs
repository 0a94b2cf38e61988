/*
 * Reads the event rows of a Lua table and decides for which player an event is open, and when.
 * LoadFromLua fills the container through LoadFromLUA, which keeps the interval only as an id.
 * PostJoin later turns that id into EventIntervalTemplet, on which the date members and IsOpenFor
 * depend. IsOpenFor combines the tag, the unlock condition and the interval, so PostJoin has to
 * run before its answer can take the dates into account.
 */
namespace Veltrane.Model;

/// <summary>An event with its banner. The lobby and the event screen show it while its time lasts.</summary>
public sealed class ZVMEventTabTemplet : IZVMTempletEx
{
    const int ResourceColumns = 5;

    public int m_EventID;
    public ZVM_EVENT_TYPE m_EventType;
    public int m_OrderList;
    public string m_EventTabImage = "";
    public string m_EventTabDesc = "";
    public string m_EventHelpDesc = "";
    public string m_EventBannerPrefabName = "";
    public string m_OpenTag = "";
    public string m_LobbyBannerType = "BASIC";
    public string m_LobbyBannerText = "";
    public string m_LobbyButtonImage = "";
    public string m_LobbyButtonString = "";
    public ZVM_SHORTCUT_TYPE m_ShortCutType;
    public string m_ShortCut = "";
    /// <summary>
    /// Holds the ids above 0 from columns 1 to 5 in column order with the gaps closed: 0, 101, 0,
    /// 102, 0 gives [101, 102], so a position here does not tell the column.
    /// </summary>
    public List<int> m_lstResourceTypeID = [];
    public UnlockInfo m_UnlockInfo;
    string intervalId = "";

    public int Key => m_EventID;

    /// <summary>
    /// Stays Invalid until PostJoin, and after it too when the row names no interval.
    /// </summary>
    public ZVMIntervalTemplet EventIntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool HasDateLimit => EventIntervalTemplet.IsValid;

    /// <summary>
    /// In service time, as is the end; the two Utc members are for comparison with UTC times.
    /// </summary>
    public DateTime EventDateStart => EventIntervalTemplet.GetStartDate();

    public DateTime EventDateEnd => EventIntervalTemplet.GetEndDate();

    public DateTime EventDateStartUtc => EventIntervalTemplet.GetStartDateUtc();

    public DateTime EventDateEndUtc => EventIntervalTemplet.GetEndDateUtc();

    /// <summary>
    /// True for either kind of limit. Where both apply, TimeLimit takes the unlock condition's and
    /// leaves the interval's end aside.
    /// </summary>
    public bool HasTimeLimit => HasDateLimit || ZVMContentUnlockManager.IsTimeLimitCondition(m_UnlockInfo);

    /// <summary>When the event ends, in UTC; the smallest date for one that stays.</summary>
    public DateTime TimeLimit =>
        ZVMContentUnlockManager.IsTimeLimitCondition(m_UnlockInfo) ? ZVMContentUnlockManager.GetConditionTimeLimit(m_UnlockInfo)
        : HasDateLimit ? EventDateEndUtc
        : DateTime.MinValue;

    public static ZVMEventTabTemplet? Find(int eventId) => ZVMTempletContainer<ZVMEventTabTemplet>.Find(eventId);

    /// <summary>
    /// Hands over LoadFromLUA, which differs from this name only in case and reads a single row.
    /// </summary>
    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMEventTabTemplet>.Load("AB_SCRIPT", "LUA_EVENT_TAB_TEMPLET", "EVENT_TAB_TEMPLET", LoadFromLUA);

    public static ZVMEventTabTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMEventTabTemplet
        {
            m_UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: true),
            m_OpenTag = lua.GetText("m_OpenTag"),
            intervalId = lua.GetText("m_DateStrID"),
            m_LobbyBannerType = lua.GetString("m_LobbyBannerType", "BASIC"),
            m_LobbyBannerText = lua.GetText("m_LobbyBannerText"),
            m_LobbyButtonImage = lua.GetText("m_LobbyButtonImage"),
            m_LobbyButtonString = lua.GetText("m_LobbyButtonString"),
            m_ShortCutType = lua.GetEnum("m_ShortCutType", ZVM_SHORTCUT_TYPE.SHORTCUT_NONE),
            m_ShortCut = lua.GetText("m_ShortCut"),
            m_lstResourceTypeID =
            [
                .. Enumerable
                    .Range(1, ResourceColumns)
                    .Select(number => lua.GetInt32($"m_ResourceTypeID_{number}", 0))
                    .Where(static id => id > 0),
            ],
        };
        // The single & reads each column even after one has failed; one failure is enough to give
        // null.
        return
            lua.GetData("m_EventID", ref templet.m_EventID)
            & lua.GetData("m_EventType", out templet.m_EventType)
            & lua.GetData("m_OrderList", ref templet.m_OrderList)
            & lua.GetData("m_EventTabImage", ref templet.m_EventTabImage)
            & lua.GetData("m_EventTabDesc", ref templet.m_EventTabDesc)
            & lua.GetData("m_EventHelpDesc", ref templet.m_EventHelpDesc)
            & lua.GetData("m_EventBannerPrefabName", ref templet.m_EventBannerPrefabName)
            ? templet
            : null;
    }

    /// <summary>New and returning players have it when they came within its time, all others during it.</summary>
    public bool IsOpenFor(ZVMUserData? user)
    {
        // New and returning players need both gates as well; a matching interval does not make up
        // for a closed one.
        if (!EnableByTag || !ZVMContentUnlockManager.IsContentUnlocked(user, m_UnlockInfo))
        {
            return false;
        }

        // The unlock type picks the moment that is held against the interval. If that runs from
        // day 1 to day 10, a newcomer registered on day 5 still passes here on day 20, while the
        // default case tests the present and fails.
        return !HasDateLimit
            || m_UnlockInfo.eReqType switch
            {
                STAGE_UNLOCK_REQ_TYPE.SURT_RETURN_USER => user is not null && HasReturnedInTime(user),
                STAGE_UNLOCK_REQ_TYPE.SURT_NEWBIE_USER => user is not null && Covers(user.m_ZVMUserDateData.m_RegisterTime),
                _ => Covers(ServerClock.UtcNow),
            };
    }

    /// <summary>Finds the event's interval, which the server only sends with the join.</summary>
    public void PostJoin()
    {
        if (intervalId.Length == 0)
        {
            ZVMTempletError.Add($"[EventTabTemplet:{m_EventID}] intervalId는 생략할 수 없음.");
            return;
        }

        EventIntervalTemplet = ZVMIntervalTemplet.Named(intervalId);
        // Unuseable marks an id that led to no interval, whereas Invalid is only the value before
        // the lookup.
        ZVMTempletError.Require(
            EventIntervalTemplet != ZVMIntervalTemplet.Unuseable,
            $"[EventTabTemplet:{m_EventID}] 잘못된 interval id:{intervalId}"
        );
        ZVMTempletError.Require(
            !EventIntervalTemplet.IsRepeatDate,
            $"[EventTabTemplet:{m_EventID}] 반복 기간설정 사용 불가. id:{intervalId}"
        );
    }

    /// <summary>
    /// With no type named, a return of any type within the interval will do. Otherwise the value
    /// must parse as a type, and that type's start date counts.
    /// </summary>
    bool HasReturnedInTime(ZVMUserData user) =>
        string.IsNullOrEmpty(m_UnlockInfo.reqValueStr)
            ? Enum.GetValues<ReturningUserType>().Any(type => user.IsReturnUser(type) && Covers(user.GetReturnStartDate(type)))
            : Enum.TryParse<ReturningUserType>(m_UnlockInfo.reqValueStr, out var named) && Covers(user.GetReturnStartDate(named));

    /// <summary>
    /// An unset date is refused before the conversion to service time, in which the interval is
    /// checked.
    /// </summary>
    bool Covers(DateTime utc) => utc != default && EventIntervalTemplet.IsValidTime(ServiceTime.FromUtcTime(utc));
}
