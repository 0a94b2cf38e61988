namespace Veltrane.Client;

/// <summary>The player's own business card and those that visitors have left. From here one also calls on somebody.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_POPUP_OFFICE_INTERACT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupOfficeInteract : Popup<ZVCUIPopupOfficeInteract>
{
    const int Columns = 2;

    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnRefresh = null!;
    public ZVCUIComStateButton m_csbtnSendBizCardAll = null!;
    public SceneObject m_objSendBizAllNormal = null!;
    public SceneObject m_objSendBizAllLocked = null!;
    public SceneObject m_objSendBizAllReddot = null!;
    public ZVCUIComStateButton m_csbtnGetBizCardAll = null!;
    public SceneObject m_objGetBizCardAllReddot = null!;
    public ZVCUIComStateButton m_csbtnRandomvisit = null!;
    public Label m_lbItemReceiveLimit = null!;
    public ZVCUIComOfficeBizCard m_MyBizCard = null!;
    public ZVCUIComOfficeBizCard m_pfbBizCard = null!;
    public LoopingList m_srBizCard = null!;
    public SceneObject m_objBizCardNone = null!;

    static ZVCOfficeData? Office => ZVCScenManager.CurrentUserData()?.OfficeData;

    static bool CanSendBizCardAll => Office?.CanSendBizcardBroadcast == true;

    public void Open()
    {
        UIOpened();
        UpdateMyBizCard();
        UpdateBizCardList();
        UpdateSendBizCardAllState();
        TryRefresh();
    }

    public void UpdateMyBizCard()
    {
        var profile = ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData;
        m_MyBizCard.Object.SetActive(profile is not null);
        if (profile is not null)
        {
            m_MyBizCard.SetData(profile, null);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
        }
    }

    public void UpdateBizCardList()
    {
        if (Office is not { } office)
        {
            return;
        }

        var hasCards = office.BizcardCount > 0;
        m_srBizCard.Show(office.BizcardCount, fromFirst: true);
        m_csbtnGetBizCardAll.SetLock(!hasCards);
        m_objBizCardNone.SetActive(!hasCards);
        m_objGetBizCardAllReddot.SetActive(hasCards && office.CanReceiveBizcard);
        m_lbItemReceiveLimit.Text = $"{office.RecvCountLeft}/{ZVMCommonConst.Office.NameCard.DailyLimit}";
    }

    public void UpdateSendBizCardAllState()
    {
        var canSend = CanSendBizCardAll;
        m_objSendBizAllNormal.SetActive(canSend);
        m_objSendBizAllLocked.SetActive(!canSend);
        m_objSendBizAllReddot.SetActive(canSend && ZVCFriendManager.GetFriendCount() > 0);
    }

    protected override void InitUI()
    {
        m_MyBizCard.Init();
        m_srBizCard.MinColumns = Columns;
        _ = new CellPool<ZVCUIComOfficeBizCard>(
            m_srBizCard,
            m_pfbBizCard,
            static (card, index) => card.SetData(Office?.GetBizCard(index), OnClickCard),
            static card => card.Init()
        );
        m_srBizCard.PrepareCells();
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnRefresh, TryRefresh);
        Bind(m_csbtnSendBizCardAll, OnSendBizCardAll);
        Bind(m_csbtnGetBizCardAll, ZVCPacketSender.Send_ZVMPacket_OFFICE_POST_RECV_REQ, HotkeyEventType.Confirm);
        Bind(m_csbtnRandomvisit, ZVCPacketSender.Send_ZVMPacket_OFFICE_RANDOM_VISIT_REQ);
    }

    protected override void OnFrame()
    {
        m_csbtnRefresh.SetLock(Office?.CanRefreshOfficePost != true);
        // A new day may have begun.
        if (m_objSendBizAllLocked.ActiveSelf)
        {
            UpdateSendBizCardAllState();
        }
    }

    static void OnClickCard(long uid) => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(uid, ZVM_DECK_TYPE.NDT_NORMAL);

    static void OnSendBizCardAll()
    {
        if (CanSendBizCardAll)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_POST_BROADCAST_REQ();
        }
        else
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_POST_SEND_DAILY_LIMIT);
        }
    }

    void TryRefresh()
    {
        Office?.TryRefreshOfficePost(bForce: false);
        m_csbtnRefresh.Lock();
    }
}
