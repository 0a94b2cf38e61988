/*
 * Draws the chosen skin: its texts, its figures and the buttons for its extras. SelectSkin calls
 * ShowLook after each choice, which fills the labels, closes the figures of the previous skin and
 * opens new ones. The small figure under m_rtSDRoot and the battle figure in m_InGameUnitViewer
 * take turns, and ToggleGameUnit keeps one of them active. The cut-in opens on a button press and
 * is closed by CloseCutin, alone or as part of CloseFigures.
 */
using System.Numerics;

namespace Veltrane.Client;

// The figures and words of the chosen skin, and its extras.
public sealed partial class ZVCUIShopSkinPopup
{
    /// <summary>
    /// Both illustrations are opened here and must be closed through these fields; null means none
    /// is open.
    /// </summary>
    ZVCASUIUnitIllust? m_spineSD;
    ZVCASUIUnitIllust? m_ZVCASUIUnitCutinIllust;

    public ZVCUICharacterView m_CharacterView = null!;
    public ZVCUIComStateButton m_cbtnIllustViewMode = null!;
    public Label m_lbSkinName = null!;
    public Label m_lbSkinGrade = null!;
    public Image m_imgSkinGradeLine = null!;
    public SceneObject m_objLimited = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_objEquippableUnit = null!;
    public SceneObject m_objEquppableUnitNotOwned = null!;
    public Image m_imgEquippableUnit = null!;
    public Label m_lbEquippableUnitName = null!;
    public Label m_lbEquippableUnitTitle = null!;
    public SkinExtras m_Extras = null!;
    public SceneObject m_rtSDRoot = null!;
    public ZVCUIInGameCharacterViewer m_InGameUnitViewer = null!;
    public ZVCUIComStateButton m_sbtnIngameSD = null!;

    void InitLooks()
    {
        m_CharacterView.Init();
        ZVCUtil.SetBindFunction(m_cbtnIllustViewMode, OnBtnIllust);
        ZVCUtil.SetBindFunction(m_sbtnIngameSD, OnBtnGameUnit);
        // The extras are buttons on the same objects that SkinExtras.SetData shows or hides, so an
        // extra the skin lacks is out of reach.
        ZVCUtil.SetBindFunction(m_Extras.m_objVoice.GetComponent<ZVCUIComStateButton>(), OnUnitVoice);
        ZVCUtil.SetBindFunction(m_Extras.m_objSkillCutin.GetComponent<ZVCUIComStateButton>(), OnUnitCutin);
        ZVCUtil.SetBindFunction(m_Extras.m_objStory.GetComponent<ZVCUIComStateButton>(), OnClickStory);
    }

    /// <summary>
    /// A null skin stands for the unit's own look: the title then comes from the unit, and the
    /// grade and description both read as the base skin.
    /// </summary>
    void ShowLook(ZVMSkinTemplet? skin)
    {
        // Without a skin the grade still matters for the colours below, though its name is not
        // shown.
        var (unitID, grade) = (m_SelectedUnit.m_UnitID, skin?.m_SkinGrade ?? SKIN_GRADE.SG_VARIATION);
        m_lbSkinName.Text = skin?.GetTitle() ?? m_SelectedUnit.GetUnitTitle();
        m_lbSkinGrade.Text = skin is null ? ZVCStringTable.GetString("SI_DP_BASE_SKIN") : ZVCUtil.GetStringForGrade(grade);
        m_lbSkinGrade.Color = m_imgSkinGradeLine.Color = ZVCUtil.GetColorForGrade(grade);
        m_objLimited.SetActive(skin?.m_bLimited == true);
        m_lbDesc.Text = skin?.GetSkinDesc() ?? ZVCStringTable.GetString("SI_DP_BASE_SKIN");
        m_Extras.SetData(skin);
        m_objEquippableUnit.SetActive(m_eMode != Mode.ForUnitInfo);
        // Comparing with true makes missing user data count as not owned.
        m_objEquppableUnitNotOwned.SetActive(User?.m_ArmyData.HaveUnit(unitID, bIncludeRearm: true) != true);
        m_imgEquippableUnit.Sprite = ZVCResourceUtility.GetRewardInvenIcon(ZVM_REWARD_TYPE.RT_UNIT, unitID);
        (m_lbEquippableUnitName.Text, m_lbEquippableUnitTitle.Text) = (m_SelectedUnit.GetUnitName(), m_SelectedUnit.GetUnitTitle());

        // This must come before the opening calls: m_spineSD is overwritten below, and the old
        // figure could then no longer be closed.
        CloseFigures();
        m_CharacterView.SetCharacterIllust(unitID, m_SelectedSkinID);
        m_spineSD = ZVCResourceUtility.OpenSpineSD(unitID, m_SelectedSkinID);
        m_spineSD?.SetParent(m_rtSDRoot, worldPositionStays: false);
        m_spineSD?.SetAnchoredPosition(Vector2.Zero);
        m_spineSD?.SetDefaultAnimation(ZVCASUIUnitIllust.eAnimation.SD_IDLE);
        // Passing the present state keeps the player's choice of figure. If the battle figure was
        // showing, the root is inactive, the argument is true, and the viewer just emptied by
        // CloseFigures is loaded with the new skin.
        ToggleGameUnit(!m_rtSDRoot.ActiveSelf);
    }

    void ToggleGameUnit(bool showsBattleFigure)
    {
        m_rtSDRoot.SetActive(!showsBattleFigure);
        m_InGameUnitViewer.Object.SetActive(showsBattleFigure);
        if (showsBattleFigure)
        {
            m_InGameUnitViewer.SetPreviewBattleUnit(m_SelectedUnit.m_UnitID, m_SelectedSkinID);
        }
    }

    void CloseFigures()
    {
        m_CharacterView.CloseImmediatelyIllust();
        m_InGameUnitViewer.CleanUp();
        ZVCResourceUtility.CloseSpineIllust(m_spineSD);
        m_spineSD = null;
        CloseCutin();
    }

    void CloseCutin()
    {
        ZVCResourceUtility.CloseSpineIllust(m_ZVCASUIUnitCutinIllust);
        m_ZVCASUIUnitCutinIllust = null;
    }

    /// <summary>
    /// The opposite of the call in ShowLook: an active small figure gives true, which switches to
    /// the battle figure.
    /// </summary>
    void OnBtnGameUnit() => ToggleGameUnit(m_rtSDRoot.ActiveSelf);

    void OnBtnIllust()
    {
        if (Skin is { } skin)
        {
            ZVCUIPopupIllustView.Instance?.Open(skin);
        }
        else
        {
            ZVCUIPopupIllustView.Instance?.Open(m_SelectedUnit);
        }
    }

    void OnUnitVoice() =>
        ZVCUIPopupVoice.Instance?.Open(
            m_SelectedUnit.m_UnitID,
            m_SelectedSkinID,
            User?.m_ArmyData.SearchUnitByID(ZVM_UNIT_TYPE.NUT_NORMAL, m_SelectedUnit.m_UnitID, ZVMArmyData.UNIT_SEARCH_OPTION.Devotion, 0)
                == true
        );

    void OnUnitCutin()
    {
        if (Skin is { m_HyperSkillCutin.Length: > 0 } skin)
        {
            // A second press starts the cut-in afresh instead of laying another over it.
            CloseCutin();
            m_ZVCASUIUnitCutinIllust = ZVCResourceUtility.OpenSpineIllust(skin.m_HyperSkillCutin, skin.m_HyperSkillCutin);
            m_ZVCASUIUnitCutinIllust?.SetVFX(false);
            // It hangs on the popup itself, not on m_rtSDRoot, so switching figures does not hide
            // it.
            m_ZVCASUIUnitCutinIllust?.SetParent(Object, worldPositionStays: false);
            m_ZVCASUIUnitCutinIllust?.SetAnimation("BASE", loop: false);
        }
    }

    void OnClickStory()
    {
        // The replay is for an owned skin on the unit's page; elsewhere the button just explains
        // the story.
        if (m_eMode == Mode.ForUnitInfo && IsOwned)
        {
            Prompts.Ask("SI_DP_SKIN_STORY_REPLAY_CONFIRM", () => PlayCutScene(m_SelectedSkinID));
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_SHOP_SKIN_STORY_MSG);
        }
    }
}
