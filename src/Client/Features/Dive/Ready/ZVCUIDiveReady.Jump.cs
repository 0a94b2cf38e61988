/*
 * Offers the jump for the selected dive and shows what it costs. The toggle and the popup's close
 * button both end in OnValueChangedJump, which settles whether the jump applies and then sets
 * popup and toggle alike. UpdateDiveCost reads those two controls back to choose the price, so
 * they hold the jump state and must be set before it runs. InitUI calls InitJump to bind the
 * controls.
 */
namespace Veltrane.Client;

// Straight to a boss that has been beaten before, and what that costs.
public sealed partial class ZVCUIDiveReady
{
    public SceneObject m_objJumpToggle = null!;
    public ZVCUIComToggle m_tglJump = null!;
    public SceneObject m_objJumpPopup = null!;
    public ZVCUIComStateButton m_csbtnJumpInfo = null!;
    public ZVCUIComStateButton m_csbtnJumpClose = null!;
    public ZVCUIComStateButton m_csbtnJumpPlusInfo = null!;
    public ZVCUIComStateButton m_csbtnJumpDiscountInfo = null!;
    public ZVCUIItemCostSlot m_slotJumpBasic = null!;
    public ZVCUIItemCostSlot m_slotJumpPlus = null!;
    public ZVCUIItemCostSlot m_slotJumpDiscount = null!;

    /// <summary>Only rifts have a city near them that could make them cheaper.</summary>
    public SceneObject m_objJumpDiscount = null!;

    void InitJump()
    {
        m_tglJump.OnValueChanged.Add(OnValueChangedJump);
        // Closing the popup counts as switching the jump off, so toggle and price go back with it.
        ZVCUtil.SetBindFunction(m_csbtnJumpClose, () => OnValueChangedJump(false));
        m_csbtnJumpInfo.PointerDown.Add(static _ => ZVCUIPopUpGuide.Instance?.Open("ARTICLE_DIVE_SEARCH", 1));
        m_csbtnJumpPlusInfo.PointerDown.Add(static data => Explain("SI_PF_DIVE_JUMP_DESC01", data));
        m_csbtnJumpDiscountInfo.PointerDown.Add(static data => Explain("SI_PF_DIVE_JUMP_DESC02", data));
    }

    static void Explain(string key, PointerEventData data) =>
        ZVCUITooltip.Instance?.Open(new ZVCUITooltip.TextData(ZVCStringTable.GetString(key)), data.Position);

    void OnValueChangedJump(bool bSet)
    {
        if (m_tglJump.m_bLock)
        {
            Prompts.Say("SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_SURT_CLEAR_STAGE");
            return;
        }

        // A jump needs a selected dive that is not cleared at present. Without user data the
        // comparison with false fails too, and the jump stays off.
        var jumps = bSet && GetSelectedDiveTemplet() is { } dive && User?.CheckDiveClear(dive.StageID) == false;
        m_objJumpPopup.SetActive(jumps);
        // The player may have switched the toggle on where no jump applies, so it is set to the
        // outcome and not to bSet.
        m_tglJump.Select(jumps, bForce: true);
        UpdateDiveCost();
    }

    void UpdateDiveCost()
    {
        if (GetSelectedDiveTemplet() is not { } dive)
        {
            return;
        }

        m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_ICON.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(dive.StageReqItemId);
        m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_COUNT.Text = $"{ZVCDiveManager.GetDiveCost(dive, m_cityID, m_tglJump.m_bChecked)}";
        if (m_objJumpPopup.ActiveSelf)
        {
            var plus = dive.GetDiveJumpPlusCost();
            m_slotJumpBasic.SetData(dive.StageReqItemId, dive.StageReqItemCount);
            m_slotJumpPlus.SetData(ZVMDiveTemplet.DiveStormCostMiscId, plus);
            // The discount is reckoned on both parts together: with 10 required and 4 more for the
            // jump, GetDiveDiscountCost gets 14. At 0 its slot is hidden.
            var discount = ZVCDiveManager.GetDiveDiscountCost(m_cityID, dive.StageReqItemCount + plus);
            m_objJumpDiscount.SetActive(discount > 0);
            m_slotJumpDiscount.SetData(dive.StageReqItemId, discount);
        }
    }
}
