using static ClientPacket.Event.WechatCouponState;

namespace Veltrane.Client;

/// <summary>A coupon for those who follow the publisher's channel with a code. The publisher tells the server who does.</summary>
public sealed class ZVCUIEventSubUIWechatFollow : ZVCUIEventSubUIBase
{
    const float SecondsBetweenChecks = 600;

    static double s_fLastUpdateTime = double.MinValue;

    public List<ZVCUISlot> m_lstRewardSlot = [];
    public Label? m_lbCode;
    public ZVCUIComStateButton? m_csbtnCopy;
    public ZVCUIComStateButton? m_csbtnGet;
    public SceneObject? m_objComplete;

    /// <summary>As the server told it last.</summary>
    public static WechatCouponData? s_WechatCouponData { get; set; } = new();

    /// <summary>Off for the refresh that follows a check: it would check again.</summary>
    public static bool s_bSendPacketAfterRefresh { get; set; } = true;

    static bool IsCompleted => s_WechatCouponData is { state: Completed };

    public override void Init()
    {
        base.Init();
        ZVCUtil.SetBindFunction(m_csbtnCopy, OnClickCopy);
        ZVCUtil.SetBindFunction(m_csbtnGet, OnClickGet);
        m_lstRewardSlot.ForEach(static slot => slot.Init());
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        m_tabTemplet = tabTemplet;
        ShowCoupon();
        CheckCoupon(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL, isForced: true);
    }

    public override void Refresh()
    {
        ShowCoupon();
        if (s_bSendPacketAfterRefresh)
        {
            CheckCoupon(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL, isForced: true);
        }

        s_bSendPacketAfterRefresh = true;
    }

    protected override void OnFrame() => CheckCoupon(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID, isForced: false);

    [DropsPlayer]
    static void DoAfterLogout() => (s_WechatCouponData, s_fLastUpdateTime, s_bSendPacketAfterRefresh) = (null, double.MinValue, true);

    void CheckCoupon(ZVC_OPEN_WAIT_BOX_TYPE waitBox, bool isForced)
    {
        if (m_tabTemplet is { } tab && !IsCompleted && (isForced || Time.Now - s_fLastUpdateTime > SecondsBetweenChecks))
        {
            s_fLastUpdateTime = Time.Now;
            ZVCPacketSender.Send_ZVMPacket_WECHAT_COUPON_CHECK_REQ(tab.m_EventID, waitBox);
        }
    }

    void ShowCoupon()
    {
        if (m_tabTemplet is not { m_EventID: var eventID })
        {
            return;
        }

        if (ZVMEventWechatCouponTemplet.Find(eventID) is not { } coupon)
        {
            Log.Error($"WechatCouponTemplet eventID not found, ID = {eventID}");
            return;
        }

        foreach (var (slot, reward) in m_lstRewardSlot.ShowFor(coupon.RewardList))
        {
            slot.ShowReward(reward, IsCompleted);
        }

        ZVCUtil.SetLabelText(m_lbCode, ZVCPublisherModule.Marketing.MakeWechatFollowCode(coupon.PirrekActivityInstanceId));
        ZVCUtil.SetGameobjectActive(m_csbtnGet, s_WechatCouponData is { state: Initialized or Registered });
        m_csbtnGet?.SetLock(s_WechatCouponData is not { state: Registered });
        ZVCUtil.SetGameobjectActive(m_objComplete, IsCompleted);
    }

    void OnClickGet()
    {
        if (m_tabTemplet is { } tab)
        {
            ZVCPacketSender.Send_ZVMPacket_WECHAT_COUPON_REWARD_REQ(tab.m_EventID);
        }
    }

    void OnClickCopy()
    {
        if (m_lbCode is { Text: var code })
        {
            App.SetClipboard(code);
            Prompts.Report("SI_PF_COPY_COMPLETE");
        }
    }
}
