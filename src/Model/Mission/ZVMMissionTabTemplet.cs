namespace Veltrane.Model;

/// <summary>A list of missions of one kind, and for whom and how long it is open.</summary>
public sealed class ZVMMissionTabTemplet : IZVMTemplet
{
    public int m_tabID;
    public ZVM_MISSION_TYPE m_MissionType;
    public string m_OpenTag = "";
    public string m_MissionTabDesc = "";
    public string m_MissionTabIconName = "";
    public string m_MainUnitStrID = "";
    public string m_SlotBannerName = "";
    public bool m_LobbyIconDisplayBool;
    public string m_LobbyIconName = "";
    public string m_LobbyIconDesc = "";
    public bool m_MissionTotalPointBool;
    public int m_MissionTotalPointID;
    public bool m_Visible = true;
    public bool m_VisibleWhenLocked;

    /// <summary>The first mission of a chain, and below it the one whose completion completes the tab.</summary>
    public int m_firstMissionID;

    public int m_completeMissionID;

    /// <summary>Days after registration for which it runs; 0 for a tab that is not for new players.</summary>
    public int m_NewbieDate;

    public ReturningUserType m_ReturningUserType;

    /// <summary>The pool from which the tab's random missions are drawn; 0 for none.</summary>
    public int m_MissionPoolID;

    public int m_MissionDisplayCount;
    public int m_MissionRefreshFreeCount;
    public int m_MissionRefreshReqItemID;
    public int m_MissionRefreshReqItemValue;
    public string intervalId = "";
    public string m_MissionBannerImage = "";
    public List<UnlockInfo> m_UnlockInfo = [];
    public ZVMIntervalTemplet intervalTemplet = ZVMIntervalTemplet.Invalid;

    public int Key => m_tabID;

    public DateTime m_startTime => intervalTemplet.StartDate;

    public DateTime m_endTime => intervalTemplet.EndDate;

    public DateTime m_startTimeUtc => ServiceTime.ToUtcTime(m_startTime);

    public DateTime m_endTimeUtc => ServiceTime.ToUtcTime(m_endTime);

    public bool HasDateLimit => intervalTemplet.IsValid;

    public bool IsReturningMission => m_ReturningUserType != ReturningUserType.None;

    public bool IsNewbieMission => m_NewbieDate > 0;

    public bool IsGuide => m_MissionType == ZVM_MISSION_TYPE.COMBINE_GUIDE_MISSION;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVMMissionTabTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var tab = new ZVMMissionTabTemplet
        {
            m_OpenTag = lua.GetText("m_OpenTag"),
            m_MissionTabDesc = lua.GetText("m_MissionTabDesc"),
            m_MissionTabIconName = lua.GetText("m_MissionTabIconName"),
            m_MainUnitStrID = lua.GetText("m_MainUnitStrID"),
            m_SlotBannerName = lua.GetText("m_SlotBannerName"),
            m_LobbyIconDisplayBool = lua.GetBoolean("m_LobbyIconDisplayBool", false),
            m_LobbyIconName = lua.GetText("m_LobbyIconName"),
            m_LobbyIconDesc = lua.GetText("m_LobbyIconDesc"),
            m_MissionTotalPointBool = lua.GetBoolean("m_MissionTotalPointBool", false),
            m_MissionTotalPointID = lua.GetInt32("m_MissionTotalPointID", 0),
            m_Visible = lua.GetBoolean("m_Visible", true),
            m_VisibleWhenLocked = lua.GetBoolean("m_VisibleWhenLocked", false),
            m_firstMissionID = lua.GetInt32("m_firstMissionID", 0),
            m_completeMissionID = lua.GetInt32("m_completeMissionID", 0),
            m_NewbieDate = lua.GetInt32("m_NewbieDate", 0),
            m_ReturningUserType = lua.GetEnum("m_ReturningUserType", ReturningUserType.None),
            m_MissionPoolID = lua.GetInt32("m_MissionPoolID", 0),
            m_MissionDisplayCount = lua.GetInt32("m_MissionDisplayCount", 0),
            m_MissionRefreshFreeCount = lua.GetInt32("m_MissionRefreshFreeCount", 0),
            m_MissionRefreshReqItemID = lua.GetInt32("m_MissionRefreshReqItemID", 0),
            m_MissionRefreshReqItemValue = lua.GetInt32("m_MissionRefreshReqItemValue", 0),
            intervalId = lua.GetText("m_DateStrID"),
            m_MissionBannerImage = lua.GetText("m_MissionBannerImage"),
            m_UnlockInfo = UnlockInfo.LoadFromLua2(lua),
        };
        if (lua.GetData("m_TabID", ref tab.m_tabID) & lua.GetData("m_MissionTab", out tab.m_MissionType))
        {
            return tab;
        }

        Log.Error($"ZVMMissionTabTemplet Load - {tab.m_tabID} filename:{lua.Place}");
        return null;
    }

    public void PostJoin() => JoinIntervalTemplet();

    void JoinIntervalTemplet()
    {
        if (intervalId.Length == 0)
        {
            return;
        }

        intervalTemplet = ZVMIntervalTemplet.Find(intervalId) ?? ZVMIntervalTemplet.Unuseable;
        ZVMTempletError.Require(intervalTemplet != ZVMIntervalTemplet.Unuseable, $"[Mission:{m_tabID}] unknown interval id:{intervalId}");
        ZVMTempletError.Require(
            !intervalTemplet.IsRepeatDate,
            $"[Mission:{m_tabID}] a period that repeats cannot limit a tab. id:{intervalId}"
        );
    }
}
