/*
 * Fills the card with a unit, an empty place, a hidden place or an enemy. SetData and SetEnemyData
 * both begin with ShowKind, which draws what follows from the kind and takes away the old marks;
 * ShowUnit or the enemy code then adds the rest. So leader, city tag and the bans of a past match
 * have to be set after the filling. The switches for showing bans and boosts are read while it
 * runs, and have to be set before.
 */
using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Model.ZVMWorldMapManager;

namespace Veltrane.Client;

public sealed partial class ZVCDeckViewUnitSlot
{
    public void SetData(ZVMUnitData? unitData, bool bEnableButton = true)
    {
        SetCityLeaderTag(WorldMapLeaderState.None);
        m_ZVCUIComButton?.Enabled = bEnableButton;
        m_ZVMUnitData = unitData;
        // A unit with ID 0 is drawn as an empty place, though m_ZVMUnitData still holds it.
        var unit = unitData is { m_UnitID: not 0 } ? unitData : null;
        ShowKind(unit is null ? null : ZVMUnitManager.GetUnitTempletBase(unit.m_UnitID), isOwnGrade: true);
        // Only a place that can be pressed invites to fill it; with the button off an empty place
        // stays bare.
        m_objEmpty?.SetActive(unit is null && bEnableButton);
        if (unit is not null)
        {
            ShowUnit(unit);
        }

        // Also brings the body home, so a card filled anew does not go on with an old slide.
        InitTransform(unit?.ExpGauge() ?? 0);
        ButtonDeSelect();
    }

    /// <summary>Changes the cost too: a leader comes cheaper.</summary>
    public void SetLeader(bool bLeader, bool bEffect)
    {
        m_bLeader = bLeader;
        m_objLeader?.SetActive(bLeader);
        // Works on the kind that the last filling left; without one the cost stays as it is. Only
        // the text changes, as leading does not alter the ban or boost mark.
        if (m_ZVMUnitTempletBase is { } kind && DeployCost.Now(kind.m_UnitID, bLeader, m_bEnableShowBan, m_bEnableShowUpUnit) is { } cost)
        {
            m_textCardCost?.Text = cost.Text;
        }

        if (bLeader && bEffect)
        {
            PlayEffect();
        }
    }

    /// <summary>Takes the bans from the lists of a past match, not from those of today.</summary>
    public void SetUpBanData(
        ZVMUnitData? unitData,
        Dictionary<int, ZVMBanData>? dicBbanData,
        Dictionary<int, ZVMUnitUpData>? dicUpData,
        bool bLeader
    )
    {
        // Without a level above 0 in either list there is no mark, and the card keeps the cost
        // that SetData wrote.
        if (unitData is not null && DeployCost.By(unitData.m_UnitID, bLeader, dicBbanData, dicUpData) is { Mark: not null } cost)
        {
            ShowCost(cost);
        }
    }

    /// <summary>Shows a place that its owner keeps hidden.</summary>
    public void SetPrivate()
    {
        SetData(null, bEnableButton: false);
        SetLeader(false, false);
        // Has to come last, as SetData has just put the empty panel here.
        m_imgBGPanel.Sprite = Panel("FACE_DECK_BG_ASYNC_PRIVATE");
    }

    public void SetEnemyData(ZVMUnitTempletBase? cZVMUnitTempletBase, ZVCEnemyData? cZVMEnemyData)
    {
        // The pattern fails only for null, and then the card stays untouched.
        if (cZVMEnemyData is not { m_ZVM_BOSS_TYPE: var boss } enemy)
        {
            return;
        }

        SetCityLeaderTag(WorldMapLeaderState.None);
        ShowKind(cZVMUnitTempletBase, isOwnGrade: false);
        m_objEmpty?.Hide();
        // Replaces the empty panel that ShowKind has set for want of a grade; an enemy whose kind
        // is unknown keeps this one too.
        m_imgBGPanel.Sprite = GradePanel(ZVM_UNIT_GRADE.NUG_N);
        if (cZVMUnitTempletBase is null)
        {
            return;
        }

        m_imgUnitPanel.Sprite = GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, cZVMUnitTempletBase);
        m_textLevel?.SetText($"{enemy.m_Level}", bTranscendence: false);
        m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS?.SetActive(boss > 0);
        if (boss is ZVM_BOSS_TYPE.NBT_WARFARE_BOSS or ZVM_BOSS_TYPE.NBT_DUNGEON_BOSS)
        {
            m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS_img?.Sprite = GetOrLoadAssetResource<Sprite>(
                "AB_UI_ZVM_UI_OPERATION_SPRITE",
                boss == ZVM_BOSS_TYPE.NBT_WARFARE_BOSS ? "ZVM_UI_OPERATION_POPUP_ENEMY_BOSS_ICON" : "ZVM_UI_OPERATION_POPUP_ENEMY_ICON"
            );
        }
    }

    static Sprite? Panel(string name) => GetOrLoadAssetResource<Sprite>(DECK_SPRITE_BUNDLE_NAME, name);

    static Sprite? GradePanel(ZVM_UNIT_GRADE grade) => ZVCUtil.GradeLetters(grade) is { } letters ? Panel("FACE_DECK_BG_" + letters) : null;

    /// <summary>All that depends on the kind alone; every mark of the last unit goes.</summary>
    /// <param name="isOwnGrade">False for enemies, which have no grade, cost or experience to show.</param>
    void ShowKind(ZVMUnitTempletBase? kind, bool isOwnGrade)
    {
        m_ZVMUnitTempletBase = kind;
        // Null for an empty place and for an enemy alike, so one test turns off grade, cost, stars
        // and the awakening effect for both.
        var graded = isOwnGrade ? kind : null;
        var color = graded is null ? Palette.Line : Palette.OfGrade((int)graded.m_ZVM_UNIT_GRADE);
        m_imgBGPanel.Sprite = graded is null ? Panel("FACE_DECK_EMPTY") : GradePanel(graded.m_ZVM_UNIT_GRADE);
        m_imgFrame?.Color = color;
        m_lbGrade?.Color = color;
        m_lbGrade?.Text = graded is null ? "" : ZVCUtil.GradeLetters(graded.m_ZVM_UNIT_GRADE) ?? "";
        m_lbName?.Text = kind?.GetUnitName() ?? "";
        m_objUnitMain.SetActive(kind is not null);
        m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_COST_BG_Panel?.SetActive(graded is { m_bMonster: false });
        ZVCUtil.SetGameobjectActive(m_comStarRank, graded is { m_bMonster: false });
        ZVCUtil.SetGameobjectActive(m_sliderExp, isOwnGrade);
        ZVCUtil.SetAwakenFX(m_animAwakenFX, graded);
        m_objRearm?.SetActive(kind is { IsRearmUnit: true });
        // The leader mark is hidden but m_bLeader is not reset, so SetLeader has to follow for the
        // two to agree.
        foreach (var mark in (ReadOnlySpan<SceneObject?>)[m_objLeader, m_objBan, m_objSeized, m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS])
        {
            mark?.Hide();
        }

        ResetEffect();
        if (kind is not null)
        {
            // Turns the level on again, so a screen that wants it hidden has to say so after each
            // filling.
            SetEnableShowLevelText(true);
            ZVCUtil.SetImageSprite(m_imgClassType, GetOrLoadUnitRoleIcon(kind, bSmall: true), bDisableIfSpriteNull: true);
            ZVCUtil.SetImageSprite(m_imgAttackType, GetOrLoadUnitAttackTypeIcon(kind, bSmall: true), bDisableIfSpriteNull: true);
        }
    }

    void ShowUnit(ZVMUnitData unit)
    {
        m_imgUnitPanel.Sprite = GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, unit);
        m_comStarRank?.SetStarRank(unit);
        m_textLevel?.SetLevel(unit, 0);
        m_objSeized?.SetActive(unit.isSeized);
        // Reckoned as for a unit that does not lead; SetLeader writes the leader's cost over it.
        if (DeployCost.Now(unit.m_UnitID, isLeader: false, m_bEnableShowBan, m_bEnableShowUpUnit) is { } cost)
        {
            ShowCost(cost);
        }
    }

    void ShowCost(DeployCost cost)
    {
        m_textCardCost?.Text = cost.Text;
        BanMark.Show(cost.Mark, m_objBan, m_lbBanLevel);
    }
}
