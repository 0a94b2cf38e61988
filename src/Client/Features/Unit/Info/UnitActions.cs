/*
 * Shows one unit's state as marks, locks and toggles, and turns taps into requests, popups or
 * moves to other screens. Init binds the handlers; SetData then has to be called for each unit
 * shown. The handlers read the unit field when they are tapped, so they act on the unit that was
 * set last. Practice, skins and the lifetime contract pass through IsSeizedUnit, which explains a
 * refusal to the player before anything else happens.
 */
namespace Veltrane.Client;

/// <summary>The marks and buttons around a unit's picture.</summary>
public sealed class UnitActions : Component
{
    /// <summary>
    /// An empty unit until SetData brings a real one, so the handlers need no null check.
    /// </summary>
    ZVMUnitData unit = new();

    public SceneObject m_objCityLeader = null!;
    public SceneObject m_objSeized = null!;
    public ZVCUIComUnitLoyalty m_Loyalty = null!;
    public ZVCUIComStateButton m_btnLoyalty = null!;
    public ZVCUIComToggle m_ctglLock = null!;
    public ZVCUIComToggle m_ctglFavorite = null!;
    public ZVCUIComStateButton m_btnPractice = null!;
    public ZVCUIComStateButton m_cbtnChangeIllust = null!;
    public ZVCUIComStateButton m_cbtnReview = null!;
    public ZVCUIComStateButton m_cbtnSkinMode = null!;
    public ZVCUIComStateButton m_cbtnCollection = null!;
    public SceneObject m_objCollectionReward = null!;
    public ZVCUIComStateButton m_cbtnVoicePopup = null!;
    public Label m_lbVoiceActor = null!;

    public void Init()
    {
        m_ctglLock.OnValueChanged.Add(OnLockToggle);
        m_ctglFavorite.OnValueChanged.Add(OnFavoriteToggle);
        ZVCUtil.SetBindFunction(m_btnLoyalty, OnTouchLoyalty);
        ZVCUtil.SetBindFunction(m_btnPractice, OnClickPractice);
        ZVCUtil.SetBindFunction(m_cbtnSkinMode, OnClickSkin);
        ZVCUtil.SetBindFunction(m_cbtnCollection, OnClickCollection);
        // The lambda captures this component and not the unit, so one binding serves each unit
        // that is shown later.
        ZVCUtil.SetBindFunction(m_cbtnChangeIllust, () => ZVCUIPopupIllustView.Instance?.Open(unit));
        ZVCUtil.SetBindFunction(m_cbtnReview, () => ZVCUIUnitReview.Instance?.OpenUI(unit.m_UnitID));
        ZVCUtil.SetBindFunction(m_cbtnVoicePopup, () => ZVCUIPopupVoice.Instance?.Open(unit));
        // Decided here and not in SetData, because it depends on the system being open and not on
        // the unit.
        m_cbtnReview.Object.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.UNIT_REVIEW_SYSTEM));
    }

    public void SetData(ZVMUnitData unitData)
    {
        unit = unitData;
        var cities = ZVCScenManager.CurrentUserData()?.m_WorldmapData.worldMapCityDataMap.Values;
        // Without a user the comparison with true gives false, and the mark is hidden.
        m_objCityLeader.SetActive(cities?.Any(city => city.leaderUnitUID == unit.m_UnitUID) == true);
        m_objSeized.SetActive(unit.isSeized);
        m_Loyalty.SetLoyalty(unit);
        ShowMarks();
        m_btnPractice.SetLock(ZVCScenManager.IsAwaited || GrowthCandidates.IsTrainer(unit));
        m_cbtnSkinMode.SetLock(ZVCScenManager.IsAwaited || !ZVMSkinManager.IsCharacterHasSkin(unit.m_UnitID));
        m_cbtnVoicePopup.SetLock(!ZVCUIVoiceManager.UnitHasVoice(ZVMUnitManager.GetUnitTempletBase(unit)));
        m_lbVoiceActor.Text = ZVCVoiceActorNameTemplet.FindActorName(unit);
        m_cbtnCollection.Object.SetActive(!ZVCScenManager.IsAwaited && ZVCCollectionManager.GetUnitTemplet(unit.m_UnitID) is not null);
        m_objCollectionReward.SetActive(ZVCUnitMissionManager.HasRewardEnableMission(unit.m_UnitID));
    }

    /// <summary>The toggles follow the record, so that a refused request leaves them right.</summary>
    void ShowMarks()
    {
        // Forced, because the tap has already moved the toggle away from what the record says.
        m_ctglLock.Select(unit.m_bLock, bForce: true, bImmediate: true);
        m_ctglFavorite.Select(unit.isFavorite, bForce: true, bImmediate: true);
    }

    void OnLockToggle(bool bValue)
    {
        // The tap is only a request. ShowMarks turns the toggle back to the record at once, and
        // the new state appears when the marks are drawn again from a changed record.
        ZVCPacketSender.Send_ZVMPacket_LOCK_UNIT_REQ(unit.m_UnitUID, bValue);
        ShowMarks();
    }

    void OnFavoriteToggle(bool bValue)
    {
        ZVCPacketSender.Send_ZVMPacket_FAVORITE_UNIT_REQ(unit.m_UnitUID, bValue);
        ShowMarks();
    }

    /// <summary>Whether the unit is seized. If so, tells the player.</summary>
    bool IsSeizedUnit()
    {
        // Callers go on only when this returns false, so they need no message of their own.
        if (unit.isSeized)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED);
        }

        return unit.isSeized;
    }

    void OnClickPractice()
    {
        if (!IsSeizedUnit())
        {
            Prompts.Ask("SI_DP_MOVE_TO_TEST_MODE", () => ZVCScenManager.GetScenManager()?.Get_SCEN_GAME()?.PlayPracticeGame(unit));
        }
    }

    void OnClickSkin()
    {
        if (!IsSeizedUnit())
        {
            ZVCUIShopSkinPopup.Instance?.OpenForUnitInfo(unit);
        }
    }

    void OnClickCollection()
    {
        // The shortcut needs the templet's string ID, so a unit without a templet gets no
        // question.
        if (ZVMUnitManager.GetUnitTempletBase(unit) is { } templet)
        {
            Prompts.Ask(
                "SI_DP_MOVE_TO_COLLECTION",
                () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_UNIT, templet.m_UnitStrID)
            );
        }
    }

    void OnTouchLoyalty()
    {
        // The order of the cases matters. A unit that cannot sign is told so whatever its loyalty;
        // one that has signed is offered a replay; one below LoyaltyMax is told what is lacking.
        // Only a unit at LoyaltyMax without a contract reaches the seizure check and then the
        // offer to go and sign.
        if (ZVMUnitManager.GetUnitTempletBase(unit) is { SignsForLife: false })
        {
            ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_INFORMATION", "SI_POPUP_UNIT_INFO_LOYALTY_YOUNG");
        }
        else if (unit.isPermanentContract)
        {
            Prompts.Ask("SI_DP_LOYALTY_LIFETIME_RECALL", () => ZVCUILifetime.Instance?.Open(unit, replay: true));
        }
        else if (unit.loyalty < ZVMConst.Unit.LoyaltyMax)
        {
            ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_INFORMATION", "SI_POPUP_UNIT_INFO_LOYALTY");
        }
        else if (!IsSeizedUnit())
        {
            Prompts.Ask(
                "SI_POPUP_UNIT_INFO_LOYALTY_100",
                () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_LIFETIME, $"{unit.m_UnitUID}")
            );
        }
    }
}
