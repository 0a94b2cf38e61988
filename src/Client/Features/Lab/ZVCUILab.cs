/*
 * Controls the lab screen: which page is open, which unit it shows and what happens when the
 * server answers. Open and the shortcut tabs go through SetState, which stores the page and calls
 * SetDetailData to hand the unit to the matching panel. The panels send their requests through
 * callbacks set in InitUI, and the OnRecv methods play the result. Page and unit are shared with
 * the part that handles the choice of unit. Changes to the unit's record come in through
 * OnUnitUpdate, or through RefreshUIForReconnect after a new join.
 */
using static Veltrane.Client.ZVCUILab.LAB_DETAIL_STATE;

namespace Veltrane.Client;

/// <summary>The lab of the base: one unit at a time, beside the panel of enhancement, limit break or skill training.</summary>
[ScreenLayout("ab_ui_zvm_ui_lab", "ZVM_UI_LAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUILab : SingleScreen<ZVCUILab>
{
    /// <summary>
    /// LDS_INVALID while the screen is closed, so the first SetState after opening counts as a
    /// change of page and fills the carousel.
    /// </summary>
    LAB_DETAIL_STATE m_LAB_DETAIL_STATE;

    /// <summary>Outlives the closing of the screen.</summary>
    ZVMUnitData? m_CurrentUnitData;
    ZVCUINPCProfessorDurovi? professor;

    public ZVCUIComToggle m_cbtnShortcutEnhance = null!;
    public ZVCUIComToggle m_cbtnShortcutLimitBreak = null!;
    public ZVCUIComToggle m_cbtnShortcutTraining = null!;
    public ZVCUILabUnitEnhance m_UnitEnhance = null!;
    public ZVCUILabLimitBreak m_LimitBreak = null!;
    public ZVCUILabSkillTrain m_SkillTrain = null!;

    /// <summary>Says what the page is for, in place of its panel, while no unit is chosen.</summary>
    public SceneObject m_objEmpty = null!;

    /// <summary>The professor, who has the room until a unit steps in.</summary>
    public SceneObject m_objHost = null!;
    public Label m_lbEmpty = null!;
    public GrowthBanner m_Banner = null!;

    public override string MenuName => ZVCUtilString.GetLabMenuName(m_LAB_DETAIL_STATE);

    /// <summary>
    /// Skill training puts the information item in front of the usual resources.
    /// </summary>
    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        m_LAB_DETAIL_STATE == LDS_UNIT_SKILL_TRAIN ? [ZVMMain.IMI_INFORMATION, .. DEFAULT_RESOURCE_LIST] : DEFAULT_RESOURCE_LIST;

    public override string GuideTempletID =>
        m_LAB_DETAIL_STATE switch
        {
            LDS_UNIT_ENHANCE => "ARTICLE_UNIT_ENCHANT",
            LDS_UNIT_LIMITBREAK => "ARTICLE_UNIT_LIMITBREAK",
            LDS_UNIT_SKILL_TRAIN => "ARTICLE_UNIT_TRAINING",
            _ => "",
        };

    /// <param name="lReserveUID">A unit to begin with, even one that has nothing left to gain here.</param>
    /// <param name="npcLabProfessorDurovi">Comments on the player's choices.</param>
    public void Open(LAB_DETAIL_STATE state, long lReserveUID = 0, ZVCUINPCProfessorDurovi? npcLabProfessorDurovi = null)
    {
        Object.Show();
        professor = npcLabProfessorDurovi;
        m_cbtnShortcutTraining.Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.LAB_TRAINING));
        m_cbtnShortcutLimitBreak.Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.LAB_LIMITBREAK));
        // The unit is looked up anew by its UID, since its record may have been replaced, or the
        // unit lost, since the last visit.
        m_CurrentUnitData = Holdings.Unit(m_CurrentUnitData?.m_UnitUID ?? 0);
        SetState(state);
        // Open may be called while the screen is already showing; it then changes page without
        // being registered a second time.
        if (!IsOpen)
        {
            UIOpened();
        }

        TutorialCheck();
        // This comes after SetState, so the reserved unit replaces the candidates just put in the
        // carousel. The unit becomes current through the carousel's callback, SetCharacterInfo,
        // not by an assignment here.
        if (lReserveUID != 0 && GrowthCandidates.Picked([lReserveUID], nameof(ZVCUILab)) is { } reserved)
        {
            m_Carousel.SetUnits([reserved], lReserveUID);
            Comment(reserved);
        }
    }

    public void SetState(LAB_DETAIL_STATE state)
    {
        // Has to be compared before the field is overwritten.
        var isOtherPage = state != m_LAB_DETAIL_STATE;
        m_LAB_DETAIL_STATE = state;
        m_cbtnShortcutEnhance.Select(state == LDS_UNIT_ENHANCE, bForce: true);
        m_cbtnShortcutLimitBreak.Select(state == LDS_UNIT_LIMITBREAK, bForce: true);
        m_cbtnShortcutTraining.Select(state == LDS_UNIT_SKILL_TRAIN, bForce: true);
        m_lbEmpty.Text = ZVCStringTable.GetString($"SI_PF_LAB_ABOUT_{state}");
        m_Banner.Close();
        UpdateUpsideMenu();
        SetDetailData();
        // The carousel is rebuilt on a change of page alone. SetCharacterInfo calls SetState with
        // the same page, and a rebuild there would replace the list during a swipe.
        if (isOtherPage)
        {
            MakeDummyList();
        }
    }

    public void OnRecv(ZVMPacket_ENHANCE_UNIT_ACK sPacket)
    {
        // The reply may arrive after the player has changed page or the unit has gone; no effect
        // is played then.
        if (m_LAB_DETAIL_STATE == LDS_UNIT_ENHANCE && Holdings.Unit(sPacket.unitUID) is { } unit)
        {
            ZVCSoundManager.PlaySound("FX_UI_UNIT_ENCHANT_START", 1, 0, 0);
            // The panel supplies the power from before the enhancement, while the new value is
            // worked out from the unit's present record.
            m_Banner.Play(MenuName, isLevelUp: false, ("SI_PF_GROWTH_POWER", m_UnitEnhance.PowerBefore, GrowthFigures.PowerOf(unit)));
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_GROWTH_STATUS, unit);
        }
    }

    public void OnRecv(ZVMPacket_UNIT_SKILL_UPGRADE_ACK sPacket)
    {
        if (m_LAB_DETAIL_STATE == LDS_UNIT_SKILL_TRAIN)
        {
            m_SkillTrain.OnSkillLevelUp(sPacket, m_Banner);
        }
    }

    public void OnRecv(ZVMPacket_LIMIT_BREAK_UNIT_ACK sPacket)
    {
        if (sPacket.unitData is { } unit)
        {
            ZVCUIGameResultGetUnit.ShowUnitTranscendence(
                unit,
                ZVCGameEventManager.IsEventPlaying() ? ZVCGameEventManager.WaitFinished : TutorialCheckUnit
            );
        }
    }

    /// <summary>A new join has replaced every record.</summary>
    public void RefreshUIForReconnect()
    {
        m_CurrentUnitData = Holdings.Unit(m_CurrentUnitData?.m_UnitUID ?? 0);
        SetDetailData();
    }

    public SceneObject? GetEnhanceItemSlotRect(int index) => m_UnitEnhance.m_lstObjUnitSlot.ElementAtOrDefault(index)?.Object;

    public SceneObject? GetSkillLevelSlotRect(int index) => m_SkillTrain.GetSkillLevelSlotRect(index);

    public override void CloseInternal()
    {
        // Cleared so that reopening the same page still rebuilds its candidates. The current unit
        // is kept for the next visit.
        m_LAB_DETAIL_STATE = LDS_INVALID;
        m_LimitBreak.Cleanup();
        m_SkillTrain.Cleanup();
        m_UnitEnhance.Cleanup();
        m_Carousel.BannerCleanUp();
        Object.Hide();
    }

    public override void Hide()
    {
        m_Banner.Close();
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        TutorialCheck();
    }

    public override void RefreshPrices()
    {
        // Updates costs without calling SetData, so the duplicates chosen for a limit break
        // survive a change in the inventory.
        m_UnitEnhance.UpdateRequiredCredit();
        m_LimitBreak.OnInventoryChange();
        m_SkillTrain.OnInventoryChange();
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        // A removal prunes the carousel, whichever unit it was. Other changes matter here just for
        // the current unit.
        if (eEventType == ZVMUserData.eChangeNotifyType.Remove)
        {
            m_Carousel.Prune(m_CurrentUnitData?.m_UnitUID ?? 0);
        }
        else if (unitData is not null && uid == m_CurrentUnitData?.m_UnitUID)
        {
            m_CurrentUnitData = unitData;
            // The carousel holds records too, so it needs the new one; otherwise a later swipe
            // could bring back the old.
            m_Carousel.Replace(unitData);
            // Goes through SetData on the panels, which also empties the choice of duplicates.
            SetDetailData();
        }
    }

    protected override void InitUI()
    {
        // The lambda reads the professor when it runs, so it follows the one passed to the latest
        // Open although InitUI came earlier.
        m_UnitEnhance.Init(() => professor?.PlayAni(NPC_ACTION_TYPE.MATERIAL_AUTO_SELECT));
        m_LimitBreak.Init(ZVCPacketSender.Send_Packet_ZVMPacket_LIMIT_BREAK_UNIT_REQ);
        m_SkillTrain.Init(ZVCPacketSender.Send_Packet_ZVMPacket_UNIT_SKILL_UPGRADE_REQ);
        BindShortcut(m_cbtnShortcutEnhance, LDS_UNIT_ENHANCE);
        BindShortcut(m_cbtnShortcutLimitBreak, LDS_UNIT_LIMITBREAK);
        BindShortcut(m_cbtnShortcutTraining, LDS_UNIT_SKILL_TRAIN);
        InitUnitChoice();
    }

    void BindShortcut(ZVCUIComToggle tab, LAB_DETAIL_STATE state) =>
        tab.OnValueChanged.Add(isOn =>
        {
            // A change of page turns one tab on and another off; reacting to the latter would ask
            // for the page being left.
            if (isOn)
            {
                SetState(state);
            }
        });

    void SetDetailData()
    {
        var unit = m_CurrentUnitData;
        ShowUnit(unit);
        m_objEmpty.SetActive(unit is null);
        m_objHost.SetActive(unit is null);
        m_UnitEnhance.SetData(UnitFor(LDS_UNIT_ENHANCE, m_UnitEnhance));
        m_LimitBreak.SetData(UnitFor(LDS_UNIT_LIMITBREAK, m_LimitBreak));
        m_SkillTrain.SetData(UnitFor(LDS_UNIT_SKILL_TRAIN, m_SkillTrain));

        ZVMUnitData? UnitFor(LAB_DETAIL_STATE state, Component panel)
        {
            // The panel of the current page gets the unit, and the other two are hidden and given
            // null, which clears them. On the limit break page, enhancement and training thus
            // receive null; without a unit, all three do.
            panel.Object.SetActive(unit is not null && state == m_LAB_DETAIL_STATE);
            return panel.Object.ActiveSelf ? unit : null;
        }
    }

    void TutorialCheck()
    {
        // Skill training has no tutorial point of its own here.
        if (m_LAB_DETAIL_STATE is LDS_UNIT_LIMITBREAK or LDS_UNIT_ENHANCE)
        {
            ZVCTutorialManager.TutorialRequired(
                m_LAB_DETAIL_STATE == LDS_UNIT_ENHANCE ? TutorialPoint.LabEnhance : TutorialPoint.LabLimitBreak
            );
        }
    }

    void TutorialCheckUnit()
    {
        var status = ZVMUnitLimitBreakManager.GetUnitLimitbreakStatus(m_CurrentUnitData);
        // The "or" belongs to the pattern, so the page test applies to both statuses.
        if (
            m_LAB_DETAIL_STATE == LDS_UNIT_LIMITBREAK
            && status is UnitLimitBreakStatus.TranscendenceLevelNotEnough or UnitLimitBreakStatus.CanTranscendence
        )
        {
            ZVCTutorialManager.TutorialRequired(TutorialPoint.LabLimitBreakUnit);
        }
    }
}
