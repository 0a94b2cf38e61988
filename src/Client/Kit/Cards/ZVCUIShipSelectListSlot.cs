/*
 * Fills the card of a ship, either from a ship the player owns or from a kind of ship. Both
 * SetData overrides run the base filling first and then hand a templet to ShowShip, which writes
 * the title, class, way of moving and skills and clears the marks of the former ship. The fillings
 * for bans, the collection and the fierce battle go through SetData and then overwrite parts of
 * its result, so their own steps have to come after it. Labels and pictures that a layout lacks
 * are null and are skipped.
 */
namespace Veltrane.Client;

/// <summary>The card of a ship, with its skills.</summary>
public sealed class ZVCUIShipSelectListSlot : ZVCUIUnitSelectListSlotBase
{
    public Label? m_lbTitle;
    public Label? m_lbShipClass;
    public Image? m_imgShipClass;
    public Image? m_imgShipMove;
    public SceneObject? m_objRootMainUnitMark;
    public Label? m_lbMainUnitMark;
    public Image? m_imgMainUnitMark;
    public Color m_colMainUnitMark = Palette.Info;
    public List<ZVCUIShipSkillSlot> m_lstSkillSlot = [];
    public SceneObject? m_ZVM_UI_SHIP_SELECT_LIST_SHIP_SLOT_CARD_COLLECITON_DENIED;
    public Label? m_ZVM_UI_SHIP_SELECT_LIST_SHIP_SLOT_FIERCE_BATTLE_TEXT;
    public SceneObject? m_objRecall;

    public static Sprite? GetClassIcon(ZVM_UNIT_STYLE_TYPE classType) => ZVCResourceUtility.GetOrLoadUnitStyleIcon(classType, bSmall: true);

    /// <summary>How a ship of the style moves on the warfare map.</summary>
    public static Sprite? GetSpriteMoveType(ZVM_UNIT_STYLE_TYPE type)
    {
        var asset = type switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT => "ZVM_UI_SHIP_SELECT_LIST_SHIP_MOVETYPE_1",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER => "ZVM_UI_SHIP_SELECT_LIST_SHIP_MOVETYPE_2",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_SPECIAL => "ZVM_UI_SHIP_SELECT_LIST_SHIP_MOVETYPE_3",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY => "ZVM_UI_SHIP_SELECT_LIST_SHIP_MOVETYPE_4",
            _ => null,
        };
        // A style outside the four above gives null instead of a failed load, and ShowShip then
        // has the picture disabled.
        return asset is null ? null : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_SHIP_SLOT_CARD_SPRITE", asset);
    }

    public override void SetData(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        base.SetData(cZVMUnitData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        ProcessBanUI();
        m_comStarRank?.SetStarRank(cZVMUnitData);
        // For a null ship the base filling returns before it takes a templet, so the field may
        // still hold the former ship. Passing null here keeps that ship's skills off the empty
        // card.
        ShowShip(cZVMUnitData is null ? null : m_ZVMUnitTempletBase);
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
        // Overwrites the stars of the base filling, which leave room for limit breaks. With
        // m_StarGradeMax 6 the base shows 3 of 6, while this shows 6 out of ShipStars. A null
        // templet gives 0 stars.
        m_comStarRank?.SetStarRank(templetBase?.m_StarGradeMax ?? 0, ZVCUIComStarRank.ShipStars, false);
        ShowShip(templetBase);
    }

    public override void SetDataForBan(
        ZVMUnitTempletBase? templetBase,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        bool bUp = false,
        bool bSetOriginalCost = false
    )
    {
        // Level 0 makes the base filling hide the level.
        SetData(templetBase, 0, bEnableLayoutElement, onSelectThisSlot);
        // Has to follow SetData, since the ban is looked up through the templet that SetData
        // stores.
        ProcessBanUI();
    }

    public override void SetDataForCollection(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        OnSelectThisSlot? onSelectThisSlot,
        bool bEnable
    )
    {
        SetData(cZVMUnitData, deckIndex, bEnableLayoutElement: true, onSelectThisSlot);
        // Replaces the ship's own stars, set by SetData, with a full row, so the collection shows
        // the same rank whatever the ship has reached.
        m_comStarRank?.SetStarRank(ZVCUIComStarRank.ShipStars, ZVCUIComStarRank.ShipStars, false);
        m_objDisableSelectSlot?.SetActive(!bEnable);
        m_ZVM_UI_SHIP_SELECT_LIST_SHIP_SLOT_CARD_COLLECITON_DENIED?.SetActive(!bEnable);
    }

    public override void SetDataForFierce(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        SetData(cZVMUnitData, deckIndex, bEnableLayoutElement, onSelectThisSlot);
        // A null ship is passed on as uid 0. SetData has just switched the fierce battle mark off
        // through ShowShip, so this call must stay last.
        ShowFierceUseOfUnit(cZVMUnitData?.m_UnitUID ?? 0, m_ZVM_UI_SHIP_SELECT_LIST_SHIP_SLOT_FIERCE_BATTLE_TEXT);
    }

    public override void SetRecall(bool bValue) => m_objRecall?.SetActive(bValue);

    /// <summary>A ban is on all grades of a ship.</summary>
    public void ProcessBanUI()
    {
        // Hidden first so that a reused card loses the former ship's mark. It comes back only if
        // the switch is on, a templet is held and its group is in the list that m_eBanDataType
        // selects.
        m_objBan?.Hide();
        if (m_bEnableShowBan && m_ZVMUnitTempletBase is { m_ShipGroupID: var group } && ZVCBanManager.IsBanShip(group, m_eBanDataType))
        {
            var level = ZVCBanManager.GetShipBanLevel(group, m_eBanDataType);
            ShowBan(level);
            m_lbBanApplyDesc?.Text = ZVCStringTable.GetString(
                "SI_DP_GAUNTLET_BAN_DEBUFF_SHIP",
                ZVMUnitStatManager.GetNerfPercentByShipBanLevel((byte)level)
            );
        }
    }

    public void SetSkillSlot(ZVMUnitTempletBase? cZVMShipTemplet)
    {
        // Runs over the slots of the layout and not over the skills, so a slot without a skill is
        // switched off and emptied too. A null templet does this to all slots.
        for (var i = 0; i < m_lstSkillSlot.Count; i++)
        {
            var skill = cZVMShipTemplet is null ? null : ZVMShipSkillManager.GetShipSkillTempletByIndex(cZVMShipTemplet, i);
            m_lstSkillSlot[i].Object.SetActive(skill is not null);
            m_lstSkillSlot[i].SetData(skill);
        }
    }

    /// <summary>
    /// Call this after filling the card, because ShowShip hides the mark again.
    /// </summary>
    public void SetMainShipMark()
    {
        m_objRootMainUnitMark?.Show();
        m_lbMainUnitMark?.Text = ZVCStringTable.GetString("SI_DP_MAIN_SHIP");
        m_imgMainUnitMark?.Color = m_colMainUnitMark;
    }

    /// <summary>
    /// BeginFilling calls this before the rarity picture is chosen. Pictures set in the layout are
    /// kept, and those loaded once are not asked for again at the next filling.
    /// </summary>
    protected override void RestoreSprite()
    {
        m_spN ??= ZVCUtil.GetShipGradeSprite(ZVM_UNIT_GRADE.NUG_N);
        m_spR ??= ZVCUtil.GetShipGradeSprite(ZVM_UNIT_GRADE.NUG_R);
        m_spSR ??= ZVCUtil.GetShipGradeSprite(ZVM_UNIT_GRADE.NUG_SR);
        m_spSSR ??= ZVCUtil.GetShipGradeSprite(ZVM_UNIT_GRADE.NUG_SSR);
    }

    /// <summary>
    /// Common end of both SetData overrides. With null, the title, class and move pictures are left
    /// as they are, while the skills and marks are still cleared.
    /// </summary>
    void ShowShip(ZVMUnitTempletBase? ship)
    {
        if (ship is { m_ZVM_UNIT_STYLE_TYPE: var style })
        {
            m_lbTitle?.Text = ship.GetUnitTitle();
            m_lbShipClass?.Text = ZVCUtilString.GetUnitStyleName(style);
            ZVCUtil.SetImageSprite(m_imgShipClass, GetClassIcon(style), bDisableIfSpriteNull: true);
            ZVCUtil.SetImageSprite(m_imgShipMove, GetSpriteMoveType(style), bDisableIfSpriteNull: true);
        }

        SetSkillSlot(ship);
        // A reused card may carry these from its last ship. Whoever wants them sets them after the
        // filling.
        m_objRootMainUnitMark?.Hide();
        SetFierceBattleOtherBossAlreadyUsed(false);
    }
}
