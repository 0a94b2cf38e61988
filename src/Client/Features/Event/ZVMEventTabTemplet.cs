namespace Veltrane.Client;

/// <summary>An event with its banner. The lobby and the event screen show it while its time lasts.</summary>
public sealed class ZVMEventTabTemplet : IZVMTempletEx
{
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
    public UnlockInfo m_UnlockInfo;
    string intervalId = "";

    public int Key => m_EventID;

    public ZVMIntervalTemplet EventIntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool HasDateLimit => EventIntervalTemplet.IsValid;

    public DateTime EventDateStartUtc => ZVMTime.LocalToUTC(EventIntervalTemplet.GetStartDate());

    public DateTime EventDateEndUtc => ZVMTime.LocalToUTC(EventIntervalTemplet.GetEndDate());

    /// <summary>New players have it when they came within its time, all others during it.</summary>
    public bool IsAvailable =>
        EnableByTag
        && ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), m_UnlockInfo)
        && (!HasDateLimit || EventIntervalTemplet.IsValidTime(ServiceTime.FromUtcTime(JudgedTime)));

    public bool HasTimeLimit => HasDateLimit || ZVMContentUnlockManager.IsTimeLimitCondition(m_UnlockInfo);

    /// <summary>In UTC; the minimum for one that stays.</summary>
    public DateTime TimeLimit =>
        ZVMContentUnlockManager.IsTimeLimitCondition(m_UnlockInfo) ? ZVMContentUnlockManager.GetConditionTimeLimit(m_UnlockInfo)
        : HasDateLimit ? EventDateEndUtc
        : DateTime.MinValue;

    DateTime JudgedTime =>
        m_UnlockInfo.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_NEWBIE_USER
            ? ZVCScenManager.CurrentUserData()!.m_ZVMUserDateData.m_RegisterTime
            : ZVCSynchronizedTime.GetServerUTCTime();

    public static ZVMEventTabTemplet? Find(int eventId) => ZVMTempletContainer<ZVMEventTabTemplet>.Find(eventId);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMEventTabTemplet>.Load("AB_SCRIPT", "LUA_EVENT_TAB_TEMPLET", "EVENT_TAB_TEMPLET", LoadFromLUA);

    public static ZVMEventTabTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMEventTabTemplet { m_UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: true) };
        lua.GetData("m_OpenTag", out templet.m_OpenTag, "");
        lua.GetData("m_DateStrID", out templet.intervalId, "");
        lua.GetData("m_LobbyBannerType", out templet.m_LobbyBannerType, "BASIC");
        lua.GetData("m_LobbyBannerText", out templet.m_LobbyBannerText, "");
        lua.GetData("m_LobbyButtonImage", out templet.m_LobbyButtonImage, "");
        lua.GetData("m_LobbyButtonString", out templet.m_LobbyButtonString, "");
        templet.m_ShortCutType = lua.GetEnum("m_ShortCutType", ZVM_SHORTCUT_TYPE.SHORTCUT_NONE);
        lua.GetData("m_ShortCut", out templet.m_ShortCut, "");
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

    public string GetTitle() => ZVCStringTable.GetString(m_EventTabDesc);

    /// <summary>The server brings the intervals with the join.</summary>
    public void PostJoin()
    {
        if (intervalId.Length == 0)
        {
            return;
        }

        EventIntervalTemplet = ZVMIntervalTemplet.Find(intervalId) ?? ZVMIntervalTemplet.Unuseable;
        if (EventIntervalTemplet == ZVMIntervalTemplet.Unuseable)
        {
            ZVMTempletError.Add($"[EventTabTemplet:{m_EventID}] 잘못된 interval id:{intervalId}");
        }
    }
}
