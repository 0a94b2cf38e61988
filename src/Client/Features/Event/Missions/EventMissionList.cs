namespace Veltrane.Client;

/// <summary>What the pages with an event's missions share.</summary>
public abstract class EventMissionList : ZVCUIEventSubUIBase
{
    public ZVCUIComStateButton m_csbtnCompleteAll = null!;
    public ZVCUIComStateButton? m_csbtnEventShop;

    /// <summary>The time until the special mission begins anew.</summary>
    public SceneObject? m_objResetRemainTime;
    public Label? m_lbResetRemainTime;

    protected static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    protected ZVCEventMissionTemplet? m_EventMissionTemplet { get; private set; }

    /// <summary>The tab of missions in view.</summary>
    protected abstract int ShownTabID { get; }

    public override void Init()
    {
        base.Init();
        m_csbtnCompleteAll.Object.Show();
        ZVCUtil.SetBindFunction(m_csbtnCompleteAll, () => ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(ShownTabID));
        ZVCUtil.SetBindFunction(m_csbtnEventShop, OnMovetoShop);
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        m_tabTemplet = tabTemplet;
        if (ZVCEventMissionTemplet.Find(tabTemplet.m_EventID) is { } missions)
        {
            m_EventMissionTemplet = missions;
            SetDateLimit();
            ZVCUtil.SetGameobjectActive(m_csbtnEventShop, missions.m_ShortCutShopTabID != ZVCEventMissionTemplet.NoShopTab);
            ShowMissions(missions);
        }
    }

    protected abstract void ShowMissions(ZVCEventMissionTemplet missions);

    protected void SetData(ZVCUIMissionAchieveSlot row, ZVMMissionTemplet mission) => row.SetData(mission, OnClickMove, OnClickComplete);

    protected void ShowCompleteAll() =>
        m_csbtnCompleteAll.SetLock(User is not { } user || !user.m_MissionData.CheckCompletableMission(user, ShownTabID));

    void OnMovetoShop()
    {
        if (m_EventMissionTemplet is { } missions)
        {
            ZVCUIShop.ShopShortcut(missions.m_ShortCutShopTabID, missions.m_ShortCutShopIndex);
        }
    }

    void OnClickMove(ZVCUIMissionAchieveSlot row)
    {
        if (row.GetZVMMissionTemplet() is { } mission && !SayIfExpired(mission))
        {
            mission.Follow();
        }
    }

    void OnClickComplete(ZVCUIMissionAchieveSlot row)
    {
        if (row.GetZVMMissionTemplet() is { } mission && !SayIfExpired(mission, IsOfEarlierPeriod(row, mission)))
        {
            mission.Claim();
        }
    }

    bool IsOfEarlierPeriod(ZVCUIMissionAchieveSlot row, ZVMMissionTemplet mission) =>
        m_tabTemplet?.m_EventType == ZVM_EVENT_TYPE.ONTIME
        && row.GetZVMMissionData() is { } record
        && ZVMMissionManager.CheckCanReset(mission.m_ResetInterval, record);

    bool SayIfExpired(ZVMMissionTemplet mission, bool isExpired = false)
    {
        isExpired |= ZVMMissionManager.IsMissionTabExpired(mission.m_MissionTabId, User);
        if (isExpired)
        {
            Prompts.Tell("SI_DP_MISSION_EXPIRED", Refresh);
        }

        return isExpired;
    }
}
