/*
 * Fills the card of a unit, from a copy the player owns or from a kind of unit. Both SetData
 * overrides let the base class fill the common parts, then reset the marks with HideMarks and
 * write class, cost and gauge. SetClass writes the plain cost and SetBanCost or SetUpCost may
 * write over the same label, so they come after it. Marks such as those for a city leader or a
 * possible limit break are set by the caller, and only after the filling, which would clear them.
 */
using static Veltrane.Client.ZVCBanManager;

namespace Veltrane.Client;

/// <summary>The card of a unit or trophy.</summary>
public partial class ZVCUIUnitSelectListSlot : ZVCUIUnitSelectListSlotBase
{
    public Slider? m_sliderExp;
    public Label? m_lbSummonCost;
    public Label? m_lbClassMark;
    public Image? m_imgUnitRole;
    public SceneObject? m_objLevelInfo;
    public Image? m_Img_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_LEVEL_GAUGE;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_DISABLE;
    public SceneObject? m_objExpBonus;
    public SceneObject? m_objFavoured;
    public SceneObject? m_objCanLimitbreakNow;
    public SceneObject? m_objRootLimitBreak;
    public SceneObject? m_objLimitBreakCharCount;
    public Label? m_lbLimitBreakCharCount;
    public SceneObject? m_objRootTranscendence;
    public SceneObject? m_objTranscendenceCharCount;
    public Label? m_lbTranscendenceCharCount;
    public SceneObject? m_objLifetime;
    public SceneObject? m_objCityLeader;
    public SceneObject? m_objContractGainUnit;
    public SceneObject? m_objRecall;

    public static Sprite? GetUnitClassIcon(ZVMUnitTempletBase? unitTempletBase) =>
        ZVCResourceUtility.GetOrLoadUnitRoleIcon(unitTempletBase, bSmall: true);

    public override void SetData(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        base.SetData(cZVMUnitData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        ProcessBanUIForUnit();
        HideMarks();
        // While casting bans are shown the equipment is hidden. This is decided before the null
        // check, so it holds for an empty card too.
        SetEnableEquipListData(!m_bEnableShowCastingBan);
        if (cZVMUnitData is null)
        {
            return;
        }

        SetClass();
        // A ban goes before a boost, as in ProcessBanUIForUnit, so a unit in both lists shows the
        // banned cost. If neither applies, the plain cost from SetClass stays.
        if (m_bEnableShowBan && IsBanUnit(m_UnitID))
        {
            SetBanCost(BAN_DATA_TYPE.FINAL);
        }
        else if (m_bEnableShowUpUnit && IsUpUnit(m_UnitID))
        {
            SetUpCost();
        }

        SetGauge(ProgressOf(cZVMUnitData));
        m_comStarRank?.SetStarRank(cZVMUnitData);
        m_objLifetime?.SetActive(cZVMUnitData.isPermanentContract);
    }

    public override void SetData(
        ZVMUnitTempletBase? templetBase,
        int levelToDisplay,
        int skinID,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        base.SetData(templetBase, levelToDisplay, skinID, bEnableLayoutElement, onSelectThisSlot);
        HideMarks();
        // A kind of unit shows no ban by default; SetDataForBan puts the mark back after this
        // filling.
        m_objBan?.Hide();
        SetClass();
        // A kind has no experience and wears nothing, so the gauge is emptied and the pips are
        // hidden.
        SetGauge(0);
        SetEnableEquipListData(false);
    }

    public override void SetCityLeaderMark(bool value) => m_objCityLeader?.SetActive(value);

    public override void SetContractedUnitMark(bool value) => m_objContractGainUnit?.SetActive(value);

    public override void SetRecall(bool bValue) => m_objRecall?.SetActive(bValue);

    public void SetSlotDisable(bool bDisable) => m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_DISABLE?.SetActive(bDisable);

    public void SetEnableLevelInfo(bool bEnable) => m_objLevelInfo?.SetActive(bEnable);

    public void SetExpBonusMark(bool value) => m_objExpBonus?.SetActive(value);

    /// <summary>What lies over the battle helps this one. Of whoever is bound to another boss, the card says that in the same place.</summary>
    public void SetFavouredMark(bool value) =>
        m_objFavoured?.SetActive(value && m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE?.ActiveSelf != true);

    public void SetClassMark(ZVM_UNIT_STYLE_TYPE type) => m_lbClassMark?.Text = ZVCUtilString.GetUnitStyleName(type);

    /// <param name="sameCharCount">The copies that could be spent on it.</param>
    public void SetLimitPossibleMark(bool value, bool bTranscendence = false, int sameCharCount = 0)
    {
        // At most one of the two roots shows. With value and bTranscendence both true, it is the
        // one for transcendence; with value false, neither.
        m_objCanLimitbreakNow?.SetActive(value);
        m_objRootLimitBreak?.SetActive(value && !bTranscendence);
        m_objRootTranscendence?.SetActive(value && bTranscendence);
        if (value)
        {
            // Both counts are written alike, since only the one under the visible root is seen. A
            // count of 0 is hidden. When value is false this is skipped, because the roots are
            // off.
            m_objLimitBreakCharCount?.SetActive(sameCharCount > 0);
            m_objTranscendenceCharCount?.SetActive(sameCharCount > 0);
            m_lbLimitBreakCharCount?.Text = $"{sameCharCount}";
            m_lbTranscendenceCharCount?.Text = $"{sameCharCount}";
        }
    }

    /// <summary>
    /// The pips belong to the Character mode, and any other mode empties them. BeginFilling gets
    /// here through SetMode, so m_ZVMUnitData must be set before it for the pips to show the new
    /// unit.
    /// </summary>
    protected override void SetMode(eUnitSlotMode mode)
    {
        base.SetMode(mode);
        SetEquipListData(mode == eUnitSlotMode.Character ? m_ZVMUnitData : null);
    }

    /// <summary>
    /// At the highest level the gauge is simply full, and the progress to a next level is not asked
    /// for.
    /// </summary>
    static float ProgressOf(ZVMUnitData unit) =>
        unit.m_UnitLevel == ZVCExpManager.GetUnitMaxLevel(unit) ? 1 : ZVCExpManager.GetUnitNextLevelExpProgress(unit);

    /// <summary>
    /// Returns a reused card to a state without marks. New marks that depend on one unit should be
    /// hidden here too, or they would pass to the next unit shown.
    /// </summary>
    void HideMarks()
    {
        SetExpBonusMark(false);
        SetFavouredMark(false);
        SetLimitPossibleMark(false);
        SetRecall(false);
        SetCityLeaderMark(false);
        SetFierceBattleOtherBossAlreadyUsed(false);
        m_objLifetime?.Hide();
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_UNIT_HAVE_COUNT?.Hide();
        m_objUnitAchievement?.Hide();
        m_objRedDot?.Hide();
    }

    /// <summary>Style, role and the plain cost.</summary>
    void SetClass()
    {
        if (m_ZVMUnitTempletBase is { } templet)
        {
            SetClassMark(templet.m_ZVM_UNIT_STYLE_TYPE);
            // A templet without stats leaves the label empty, as the null is formatted to no text.
            m_lbSummonCost?.Text = $"{templet.StatTemplet?.GetRespawnCost(bLeader: false, null)}";
        }

        if (m_imgUnitRole is not null)
        {
            ZVCUtil.SetImageSprite(m_imgUnitRole, GetUnitClassIcon(m_ZVMUnitTempletBase), bDisableIfSpriteNull: true);
        }
    }

    void SetBanCost(BAN_DATA_TYPE list) =>
        SetCost("SI_DP_UNIT_BAN_COST", m_ZVMUnitTempletBase?.StatTemplet?.GetRespawnCost(true, false, GetBanData(list), null));

    void SetUpCost() => SetCost("SI_DP_UNIT_UP_COST", m_ZVMUnitTempletBase?.StatTemplet?.GetRespawnCost(true, false, null, m_dicZVMUpData));

    /// <summary>
    /// The cost is null if the templet or its stats are missing, and the label is then emptied so
    /// that no former cost remains.
    /// </summary>
    void SetCost(string key, int? cost) => m_lbSummonCost?.Text = cost is null ? "" : ZVCStringTable.GetString(key, cost);

    /// <summary>
    /// Progress runs from 0 for empty to 1 for full. A layout may have the slider, the picture or
    /// both.
    /// </summary>
    void SetGauge(float progress)
    {
        m_sliderExp?.Value = progress;
        m_Img_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_LEVEL_GAUGE?.FillAmount = progress;
    }
}
