using System.Collections;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Offers the core pass, alone and with some levels.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PASS", "ZVM_UI_POPUP_EVENT_PASS_BUY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupEventPassPurchase : SingleScreen<ZVCPopupEventPassPurchase>
{
    public delegate bool EventTimeCheck(bool showMessage);

    EventTimeCheck? m_dEventTimeCheck;

    public ZVCUIComEventPassBuySlot m_corePassPlan = null!;
    public ZVCUIComEventPassBuySlot m_corePassPlanPlus = null!;
    public ZVCUIComEventPassEquip m_eventPassEquip = null!;
    public ZVCUICharacterView m_characterView = null!;
    public SceneObject m_objEquipRoot = null!;
    public SceneObject m_objBuyNotice = null!;
    public Animator m_animator = null!;
    public int m_iRefundImpossibleMsgSize;
    public int m_iExpWarningMsgSize;
    public Color m_colExpOverflowMsg;
    public ZVCUIComStateButton m_csbtnClose = null!;

    public override string MenuName => GetString("SI_LOBBY_SUB_BTNS_EVENT_PASS");

    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        ZVCUIEventPass.LoadedInstance?.UpsideMenuShowResourceList ?? base.UpsideMenuShowResourceList;

    static ZVMEventPassTemplet? Pass =>
        ZVMEventPassTemplet.Find(ZVCScenManager.GetScenManager()?.GetEventPassDataManager().EventPassId ?? 0);

    /// <param name="endTimeNotice">The season ends soon, which a buyer should know.</param>
    public void Open(bool endTimeNotice, EventTimeCheck? eventTimeCheck)
    {
        if (Pass is not { } pass)
        {
            return;
        }

        m_dEventTimeCheck = eventTimeCheck;
        var level = ZVCUIEventPass.LoadedInstance?.UserPassLevel ?? 0;
        var (core, plus) = (pass.CorePassProduct, pass.CorePassPlusPrdouct);
        m_corePassPlan.Init();
        m_corePassPlan.SetData(
            GetString(core.StrId),
            GetString(core.DescStrId),
            level,
            addPassLevel: 0,
            core.PriceId,
            core.PriceCount,
            discountPercent: 0,
            core.PriceCount,
            OnClickCorePassBuy
        );
        m_corePassPlanPlus.Init();
        m_corePassPlanPlus.SetData(
            GetString(plus.StrId),
            GetString(plus.DescStrId),
            level,
            plus.PassExp / Math.Max(pass.PassLevelUpExp, 1),
            plus.PriceId,
            plus.PriceCount,
            pass.CorePassDiscountPercent,
            pass.GetCorePassPriceDiscounted(plus.PriceCount),
            OnClickCorePassPlusBuy
        );
        ZVCUIEventPass.SetMaxLevelMainRewardImage(pass, m_characterView, m_eventPassEquip, m_objEquipRoot);
        m_objBuyNotice.SetActive(endTimeNotice);
        UIOpened();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_characterView.CleanUp();
    }

    protected override void InitUI()
    {
        m_characterView.Init();
        ZVCUtil.SetBindFunction(m_csbtnClose, () => StartRoutine(IClosePopup()));
    }

    IEnumerator IClosePopup()
    {
        m_animator.SetTrigger("out");
        while (m_animator.Current is not { Name: "BUY_OUTRO", HasEnded: true })
        {
            yield return Wait.NextFrame;
        }

        Close();
    }

    bool IsSeasonOn() => m_dEventTimeCheck?.Invoke(true) != false;

    void OnClickCorePassBuy()
    {
        if (IsSeasonOn() && Pass?.CorePassProduct is { } product)
        {
            Ask(product, product.PriceCount, "", ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ);
        }
    }

    void OnClickCorePassPlusBuy()
    {
        if (!IsSeasonOn() || Pass is not { CorePassPlusPrdouct: { } product } pass)
        {
            return;
        }

        var loss = GetString("SI_DP_EVENT_PASS_CORE_PASS_PLUS_PURCHASE_EXP_LOSS");
        Ask(
            product,
            pass.GetCorePassPriceDiscounted(product.PriceCount),
            ZVCUIEventPass.IsExpOverflowed(pass, product.PassExp)
                ? $"\n<color=#{m_colExpOverflowMsg.ToHex()}><size={m_iExpWarningMsgSize}>{loss}</size></color>"
                : "",
            ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_REQ
        );
    }

    void Ask(ZVMEventPassCoreProductTemplet product, int price, string warning, Action buy)
    {
        var question = GetString("SI_DP_PURCHASE_POPUP_DESC", GetString(product.StrId));
        var refund = $"<size={m_iRefundImpossibleMsgSize}>{GetString("SI_DP_PURCHASE_REFUND_IMPOSSIBLE")}</size>";
        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCUtilString.GET_STRING_NOTICE,
            $"{question}\n{refund}{warning}",
            product.PriceId,
            price,
            () =>
            {
                if (IsSeasonOn())
                {
                    buy();
                }
            }
        );
    }
}
