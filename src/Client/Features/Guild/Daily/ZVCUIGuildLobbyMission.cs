using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The week's missions. Those that a player does not like can be drawn anew.</summary>
public sealed class ZVCUIGuildLobbyMission : Component
{
    /// <summary>So long after the week's beginning the new missions may still be on their way.</summary>
    const float WEEKLY_REFRESH_WAITING_MINUTE = 5;

    readonly FrameTimer everySecond = new();
    List<ZVMMissionTemplet> m_lstUserMissions = [];
    MissionUIType m_CurrentMissionUIType;

    public ZVCUIMissionAchieveSlot m_pfbSlot = null!;
    public ZVCUIComToggle m_tglUser = null!;
    public ZVCUIComToggle m_tglUnion = null!;

    /// <summary>How many redraws are free, or what the next one costs.</summary>
    public SceneObject m_objRefreshCount = null!;
    public Image m_imgRefreshCost = null!;
    public Label m_lbRefreshCost = null!;
    public LoopingList m_loop = null!;
    public ZVCUIComStateButton m_btnCompleteAll = null!;
    public Label m_lbNextResetTime = null!;

    /// <summary>Shown when the guild has no missions.</summary>
    public SceneObject m_objDisabled = null!;
    public SceneObject m_objResetWaiting = null!;

    enum MissionUIType
    {
        User,

        /// <summary>For missions of the guild as a whole, of which there are none.</summary>
        Union,
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static bool IsRefreshPending => User?.m_MissionData.WaitingForRandomMissionRefresh() == true;

    public void InitUI()
    {
        _ = new CellPool<ZVCUIMissionAchieveSlot>(
            m_loop,
            m_pfbSlot,
            (row, index) => row.SetData(m_lstUserMissions[index], OnClickMove, OnClickComplete, OnClickRefresh)
        );
        ZVCUtil.SetScrollHotKey(m_loop);
        ZVCUtil.SetBindFunction(m_btnCompleteAll, OnClickCompleteAll);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglUser, isOn => OnTab(isOn, MissionUIType.User));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglUnion, isOn => OnTab(isOn, MissionUIType.Union));
    }

    /// <summary>Runs also after every change in the guild, so that the list stays where it is.</summary>
    public void SetData()
    {
        if (m_lstUserMissions.Count == 0 || !IsRefreshPending)
        {
            m_lstUserMissions = ZVMMissionManager.GetGuildUserMissionTemplets();
        }

        (m_CurrentMissionUIType == MissionUIType.User ? m_tglUser : m_tglUnion).Select(true, bForce: true);
        ShowList(fromFirst: false);
        SetNextResetTime();
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            SetNextResetTime();
        }
    }

    void OnTab(bool isOn, MissionUIType type)
    {
        if (isOn)
        {
            m_CurrentMissionUIType = type;
            ShowList(fromFirst: true);
        }
    }

    void ShowList(bool fromFirst)
    {
        var isMine = m_CurrentMissionUIType == MissionUIType.User;
        var count = isMine ? m_lstUserMissions.Count : 0;
        m_loop.Show(count, fromFirst);
        m_objDisabled.SetActive(count == 0);
        m_objRefreshCount.SetActive(isMine);
        if (!isMine)
        {
            m_btnCompleteAll.Lock();
        }
        else if (User is { m_MissionData: var records } user && GetTab() is { } tab)
        {
            m_btnCompleteAll.SetLock(!records.CheckCompletableMission(user, tab.m_tabID));
            ShowPrice(tab, records.GetRandomMissionRefreshCount(tab.m_tabID));
        }
    }

    static ZVMMissionTabTemplet? GetTab()
    {
        var tab = ZVMMissionManager.GetMissionTabTemplet(ZVM_MISSION_TYPE.GUILD);
        if (tab is null)
        {
            Log.Error("GuildTabTemplet is null");
        }

        return tab;
    }

    void ShowPrice(ZVMMissionTabTemplet tab, int free)
    {
        m_imgRefreshCost.Object.SetActive(free < 1);
        m_imgRefreshCost.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(tab.m_MissionRefreshReqItemID);
        m_lbRefreshCost.Text =
            free < 1 ? $"{tab.m_MissionRefreshReqItemValue}" : GetString("SI_DP_CONSORTIUM_POPUP_DONATION_REFRESH_FREE_TEXT", free);
    }

    void SetNextResetTime()
    {
        var now = ServiceTime.Recent;
        var begun = WeeklyReset.CalcLastReset(now, DayOfWeek.Monday);
        m_objResetWaiting.SetActive((now - begun).TotalMinutes < WEEKLY_REFRESH_WAITING_MINUTE);
        var left = WeeklyReset.CalcNextReset(now, DayOfWeek.Monday) - now;
        m_lbNextResetTime.Text = GetString("SI_GUILD_MISSIONS_NEXT", ZVCUtilString.GetRemainTimeString(left, 3));
    }

    /// <summary>Whether the missions in view are those of last week. If so, tells the player.</summary>
    bool SayIfPending()
    {
        if (IsRefreshPending)
        {
            ZVCPopupOKCancel.OpenOKBox(
                GetString("SI_PF_CONSORTIUM_MISSION_REFRESH_PROGRESS_TITLE_TEXT"),
                GetString("SI_PF_CONSORTIUM_MISSION_REFRESH_PROGRESS_DESC_TEXT"),
                SetData
            );
            return true;
        }

        return false;
    }

    void OnClickCompleteAll()
    {
        if (!SayIfPending() && GetTab() is { } tab)
        {
            ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(tab.m_tabID);
        }
    }

    void OnClickMove(ZVCUIMissionAchieveSlot row)
    {
        if (SayIfPending() || row.GetZVMMissionTemplet() is not { } mission)
        {
            return;
        }

        if (ZVMMissionManager.IsMissionTabExpired(mission.m_MissionTabId, User))
        {
            Prompts.Tell("SI_DP_MISSION_EXPIRED", SetData);
        }
        else
        {
            mission.Follow();
        }
    }

    void OnClickComplete(ZVCUIMissionAchieveSlot row)
    {
        if (!SayIfPending())
        {
            row.GetZVMMissionTemplet()?.Claim();
        }
    }

    void OnClickRefresh(ZVCUIMissionAchieveSlot row)
    {
        if (SayIfPending() || row.GetZVMMissionTemplet() is not { m_TabTemplet: var tab } mission || User is not { } user)
        {
            return;
        }

        var title = GetString("SI_PF_CONSORTIUM_POPUP_MISSION_REFRESH_CONFIRM_TITLE");
        var text = GetString("SI_PF_CONSORTIUM_POPUP_MISSION_REFRESH_CONFIRM_BODY");
        if (user.m_MissionData.GetRandomMissionRefreshCount(tab.m_tabID) > 0)
        {
            ZVCPopupOKCancel.OpenOKCancelBox(title, text, Redraw);
        }
        else
        {
            ZVCPopupResourceConfirmBox.Instance?.Open(title, text, tab.m_MissionRefreshReqItemID, tab.m_MissionRefreshReqItemValue, Redraw);
        }

        void Redraw() => ZVCPacketSender.Send_ZVMPacket_RANDOM_MISSION_CHANGE_REQ(mission.m_MissionTabId, mission.m_MissionID);
    }
}
