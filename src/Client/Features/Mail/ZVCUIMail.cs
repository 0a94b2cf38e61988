namespace Veltrane.Client;

/// <summary>The mailbox. It shows what the mail manager holds, and has that fetch further pages.</summary>
[ScreenLayout("ab_ui_zvm_ui_mail", "ZVM_UI_MAIL", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIMail : SingleScreen<ZVCUIMail>
{
    const float MAIL_TIMER_UPDATE_INVERVAL = 10;
    const long AllMails = 0;

    public ZVCUIMailSlot m_pfbMailSlot = null!;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIComStateButton m_cbtnRefresh = null!;
    public ZVCUIComStateButton m_cbtnReceiveAll = null!;
    public Label m_lbMailCount = null!;
    public SceneObject m_objNoMail = null!;

    readonly FrameTimer expiryCheck = new(MAIL_TIMER_UPDATE_INVERVAL);

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MAIL");
    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;
    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        [ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_QUARTZ, ZVMMain.IMI_PACKAGE_MEDAL];

    /// <summary>From anywhere: the top bar's button leads here from above the mailbox too.</summary>
    public static void OpenFromButton()
    {
        if (OpenedInstance is { } open)
        {
            ZVCUIManager.SetAsTopmost(open);
        }
        else
        {
            Instance?.Open();
        }
    }

    public void Open()
    {
        ZVCMailManager.dOnMailCountChange += OnMailCountChanged;
        Object.SetActive(true);
        TryRefreshMail();
        ShowMails();
        UIOpened();
    }

    public override void CloseInternal()
    {
        ZVCMailManager.dOnMailCountChange -= OnMailCountChanged;
        base.CloseInternal();
    }

    public override void OnCloseInstance() => ZVCMailManager.dOnMailCountChange -= OnMailCountChanged;

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIMailSlot>(
            m_LoopScrollRect,
            m_pfbMailSlot,
            static (row, index) => row.SetData(ZVCMailManager.GetMailByIndex(index), TryReceiveMail, OpenMail),
            static row => row.Init()
        );
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect, this);
        ZVCUtil.SetBindFunction(m_cbtnReceiveAll, ReceiveAll);
        ZVCUtil.SetBindFunction(m_cbtnRefresh, TryRefreshMail);
    }

    protected override void OnFrame()
    {
        m_cbtnRefresh.SetLock(!ZVCMailManager.CanRefreshMail());
        // A wheel cannot pull the list beyond its end, so the last row in view is enough.
        if (m_LoopScrollRect.CellAt(m_LoopScrollRect.TotalCount - 1) is not null)
        {
            ZVCMailManager.GetNextMail();
        }

        if (expiryCheck.IsDue())
        {
            ZVCMailManager.CheckAndRemoveExpiredMail();
            ShowMails();
        }
    }

    static void ReceiveAll() => TryReceiveMail(AllMails);

    static void TryReceiveMail(long postIndex) => ZVCPacketSender.Send_ZVMPacket_POST_RECEIVE_REQ(postIndex);

    static void OpenMail(ZVMPostData mail) => ZVCPopupMail.Instance?.Open(mail, TryReceiveMail);

    void TryRefreshMail()
    {
        m_LoopScrollRect.StopMovement();
        m_LoopScrollRect.JumpTo(0);
        ZVCMailManager.RefreshMailList();
    }

    void OnMailCountChanged(int totalCount)
    {
        ShowMails();
        ZVCPopupMail.CheckInstanceAndClose();
    }

    void ShowMails()
    {
        var total = ZVCMailManager.GetTotalMailCount();
        m_objNoMail.SetActive(total == 0);
        m_cbtnReceiveAll.SetLock(total == 0);
        m_lbMailCount.Text = ZVCStringTable.GetString("SI_DP_MAIL_HAVE_COUNT", total);
        m_LoopScrollRect.TotalCount = ZVCMailManager.GetReceivedMailCount();
        m_LoopScrollRect.Refresh(force: true);
    }
}
