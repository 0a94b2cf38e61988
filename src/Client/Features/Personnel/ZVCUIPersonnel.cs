/*
 * Shows one unit with its loyalty and the price of a lifetime contract, and opens ZVCUILifetime
 * when every condition is met. A unit arrives through ReserveUnitData, the carousel or the
 * selection list, and all of them end in SetData, which stores it and calls UpdateUI. UpdateUI
 * redraws the whole tab from m_targetUnit, while ShowPrice redraws only the cost and the button's
 * lock. CanLifetime is the one rule behind both the lock and the answer to a press.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>The personnel office's tab of lifetime contracts: whom to sign, and what it takes.</summary>
[ScreenLayout(ASSET_BUNDLE_NAME, "ZVM_UI_PERSONNEL_LIFETIME", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPersonnel : SingleScreen<ZVCUIPersonnel>
{
    public const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_personnel";
    const int LIFETIME_ITEM_REQUIRE_COUNT = 1;
    const int Document = ZVMConst.Unit.PermanentContractDocumentId;

    /// <summary>
    /// UpdateUI replaces it with the record now held under the same UID, so it turns null when the
    /// unit is gone.
    /// </summary>
    ZVMUnitData? m_targetUnit;

    public ZVCUIPersonnelShortCutMenu m_ShortCutMenu = null!;
    public ZVCUIUnitInfoSummary m_UICharInfo = null!;
    public UnitCarousel m_Carousel = null!;
    public ZVCComUITalkBox m_TalkBox = null!;
    public ZVCUIUnitSelect m_ZVCUIUnitSelect = null!;
    public ZVCUIItemCostSlot m_CostSlot = null!;
    public ZVCUIComStateButton m_btnLifetime = null!;
    public ZVCUIComStateButton m_btnInfo = null!;

    /// <summary>The clerk, who has the room until a unit steps in.</summary>
    public SceneObject m_objHost = null!;
    public SceneObject m_objDefault = null!;
    public SceneObject m_objReady = null!;
    public Label m_lbLoyalty = null!;
    public Slider m_sliderLoyalty = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_LIFETIME");

    public override string GuideTempletID => "ARTICLE_UNIT_WEDDING_CONTRACT";

    /// <summary>
    /// The order decides which refusal the player sees. With no document, a unit whose templet does
    /// not sign for life gets the invalid condition, but one that fails only
    /// IsPermanentContractEnable is first told of the missing item.
    /// </summary>
    public static ZVM_ERROR_CODE CanLifetime(ZVMUnitData? unit) =>
        unit is null || ZVMUnitManager.GetUnitTempletBase(unit) is not { CollectionUnitTemplet: not null } templet ? NEC_FAIL_UNIT_NOT_EXIST
        : !templet.SignsForLife ? NEC_FAIL_PERMANENT_CONTRACT_INVALID_CONDITION
        : Holdings.Count(Document) < LIFETIME_ITEM_REQUIRE_COUNT ? NEC_FAIL_INSUFFICIENT_ITEM
        : !unit.IsPermanentContractEnable() ? NEC_FAIL_PERMANENT_CONTRACT_INVALID_CONDITION
        : NEC_OK;

    public void Open()
    {
        Object.Show();
        UpdateUI();
        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Lifetime);
    }

    /// <summary>
    /// Narrows the carousel to this single unit; a null unit clears the target and leaves the
    /// carousel's units alone.
    /// </summary>
    public void ReserveUnitData(ZVMUnitData? unit)
    {
        SetData(unit);
        if (unit is not null)
        {
            m_Carousel.SetUnits([unit], unit.m_UnitUID);
        }
    }

    public void SetData(ZVMUnitData? unit)
    {
        // Compared before m_targetUnit is overwritten, so choosing the same unit again does not
        // repeat its voice line.
        if (unit is not null && unit.m_UnitUID != m_targetUnit?.m_UnitUID)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_NEGOTITATE_READY, unit);
        }

        m_targetUnit = unit;
        UpdateUI();
    }

    public override void UnHide()
    {
        base.UnHide();
        // The unit or the documents may have changed while another screen was in front, for
        // instance through a signing.
        UpdateUI();
    }

    public override void RefreshPrices() => ShowPrice();

    public override void CloseInternal()
    {
        Object.Hide();
        m_Carousel.BannerCleanUp();
        m_targetUnit = null;
    }

    protected override void InitUI()
    {
        m_UICharInfo.InitUI();
        m_Carousel.Init(SetData);
        m_ZVCUIUnitSelect.Init(OnSelectUnit);
        // A locked button still reports presses, so OnTouchLifetime can say what is lacking.
        m_btnLifetime.m_bGetCallbackWhileLocked = true;
        m_UICharInfo.LinkLab(OnSelectUnit);
        ZVCUtil.SetBindFunction(m_btnLifetime, OnTouchLifetime);
        ZVCUtil.SetBindFunction(
            m_btnInfo,
            static () => ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_INFORMATION", "SI_DP_LIFETIME_REWARD_INFO")
        );
    }

    /// <summary>
    /// Filters the selection list. The document count is left out on purpose of the list: units
    /// that could sign are offered even when no document is held.
    /// </summary>
    static bool CheckUnitCanLifetime(ZVMUnitData unit) =>
        unit.IsPermanentContractEnable() && ZVMUnitManager.GetUnitTempletBase(unit) is { SignsForLife: true };

    public void UpdateUI()
    {
        // Reads the record again by UID, with 0 when there is no target. Everything below uses
        // this result, and a null unit brings back the clerk and the selection button.
        var unit = m_targetUnit = Holdings.Unit(m_targetUnit?.m_UnitUID ?? 0);
        m_ZVCUIUnitSelect.Object.SetActive(unit is null);
        m_Carousel.Object.SetActive(unit is not null);
        m_UICharInfo.SetData(unit);

        var speech = ZVCNegotiateManager.GetSpeech(unit, SpeechType.Ready);
        m_TalkBox.Object.SetActive(speech.Length > 0);
        m_TalkBox.SetText(speech);

        var loyalty = unit?.loyalty ?? 0;
        m_objHost.SetActive(unit is null);
        m_objDefault.SetActive(unit is null);
        m_objReady.SetActive(unit is not null);
        // Whole points only, since both divisions are of integers: if a point were 100, a loyalty
        // of 5250 would read as 52.
        m_lbLoyalty.Text = $"{loyalty / ZVMConst.Unit.LoyaltyPerPoint}/{ZVMConst.Unit.LoyaltyMax / ZVMConst.Unit.LoyaltyPerPoint}";
        // The cast comes before the division; dividing integers would leave the slider at 0 until
        // the maximum is reached.
        m_sliderLoyalty.Value = (float)loyalty / ZVMConst.Unit.LoyaltyMax;
        ShowPrice();
        m_ShortCutMenu.SetData(ZVC_SCEN_BASE.eUIOpenReserve.Personnel_Lifetime);
    }

    void ShowPrice()
    {
        m_CostSlot.SetData(Document, LIFETIME_ITEM_REQUIRE_COUNT);
        m_btnLifetime.SetLock(CanLifetime(m_targetUnit) != NEC_OK);
    }

    void OnTouchLifetime()
    {
        if (m_targetUnit is null)
        {
            return;
        }

        // Asks again instead of relying on the lock. Only a missing document leads to the shop;
        // other refusals are shown as a message.
        switch (CanLifetime(m_targetUnit))
        {
            case NEC_OK:
                ZVCUILifetime.Instance?.Open(m_targetUnit, replay: false);
                break;

            case NEC_FAIL_INSUFFICIENT_ITEM:
                ZVCShopManager.OpenItemLackPopup(Document, LIFETIME_ITEM_REQUIRE_COUNT);
                break;

            case var refusal:
                ZVCPopupOKCancel.OpenOKBox(refusal);
                break;
        }
    }

    void OnSelectUnit()
    {
        m_ZVCUIUnitSelect.Outro();
        var options = GrowthCandidates.InsteadOf(null, CheckUnitCanLifetime);
        options.strUpsideMenuName = MenuName;
        options.strEmptyMessage = ZVCStringTable.GetString("SI_DP_LIFETIME_NO_EXIST_UNIT");
        // The list has two callbacks: OnUnitSelected takes the choice, and the second gives the
        // carousel the units to page through, with the given UID as the current one.
        ZVCUIUnitSelectList.Instance?.Open(options, OnUnitSelected, (uid, units) => m_Carousel.SetUnits(units, uid));
    }

    void OnUnitSelected(List<long> uids)
    {
        // Takes the first UID only; an empty selection leaves the list open and the target
        // unchanged.
        if (uids is [var uid, ..])
        {
            ZVCUIUnitSelectList.CheckInstanceAndClose();
            SetData(Holdings.Unit(uid));
        }
    }
}
