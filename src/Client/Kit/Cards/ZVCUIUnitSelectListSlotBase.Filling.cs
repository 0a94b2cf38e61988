/*
 * Fills the parts common to all cards from an owned unit, an operator or a templet. Each path
 * stores its source, calls BeginFilling to reset the card, and returns there if the source is
 * null. TakeTemplet then compares kind and skin with those last shown, so that the pictures are
 * fetched only when they differ. Level, lock and favourite are written each time, since two copies
 * of one kind may differ in them. Derived cards override the SetData methods and add their own
 * parts after calling these.
 */
namespace Veltrane.Client;

public abstract partial class ZVCUIUnitSelectListSlotBase
{
    /// <summary>The stars that a unit gains by limit breaks.</summary>
    protected const int StarsByLimitBreak = 3;

    /// <summary>
    /// Kind now shown, taken from the templet, or 0 if none was found. Together with m_SkinID it is
    /// set only in TakeTemplet, and the ban lookups read it.
    /// </summary>
    protected int m_UnitID;
    protected int m_SkinID;

    public Image? m_imgBG;
    public Sprite? m_spBG_N;
    public Sprite? m_spBG_R;
    public Sprite? m_spBG_SR;
    public Sprite? m_spBG_SSR;
    public Image? m_imgRarity;
    public Sprite? m_spSSR;
    public Sprite? m_spSR;
    public Sprite? m_spR;
    public Sprite? m_spN;
    public Image m_imgUnitPortrait = null!;
    public Label? m_lbName;
    public Label? m_lbLevel;
    public Image? m_imgAttackType;
    public Image? m_imgClassType;
    public ZVCUIComStarRank? m_comStarRank;
    public SceneObject? m_objRearm;
    public SceneObject? m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_LEVEL;
    public Animator? m_animAwakenFX;

    /// <summary>0 for a kind of unit. Worked out when asked for, since scrolling never needs it.</summary>
    public int PowerCache =>
        ZVCScenManager.CurrentUserData() is { } user
            ? m_ZVMUnitData?.CalculateOperationPower(user.m_InventoryData) ?? m_OperatorData?.CalculateOperatorOperationPower() ?? 0
            : 0;

    public virtual void SetData(
        ZVMUnitData? cZVMUnitData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        (m_ZVMUnitData, m_OperatorData, dOnSelectThisSlot) = (cZVMUnitData, null, onSelectThisSlot);
        // The sources are stored before this call because SetMode runs within it, and an override
        // may read them.
        BeginFilling(cZVMUnitData?.m_UnitUID, cZVMUnitData?.m_UnitID, bEnableLayoutElement);
        if (cZVMUnitData is null)
        {
            return;
        }

        // A second copy of the same kind in the same skin skips the portrait and goes straight on
        // to its own level and lock.
        if (TakeTemplet(ZVMUnitTempletBase.Find(cZVMUnitData.m_UnitID), cZVMUnitData.m_SkinID))
        {
            SetPortrait(ZVCResourceUtility.GetorLoadUnitSprite(UseResourceType, cZVMUnitData));
        }

        SetLevel(cZVMUnitData.m_UnitLevel, ZVMUnitLimitBreakManager.IsTranscendenceUnit(cZVMUnitData));
        SetKindIcons();
        SetDeckIndex(deckIndex);
        SetLock(cZVMUnitData.m_bLock);
        SetFavorite(cZVMUnitData);
    }

    public virtual void SetData(
        ZVMOperator? operatorData,
        ZVMDeckIndex deckIndex,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        (m_ZVMUnitData, m_OperatorData, dOnSelectThisOperatorSlot) = (null, operatorData, onSelectThisSlot);
        BeginFilling(operatorData?.uid, operatorData?.id, bEnableLayoutElement);
        // Hides the mark left by an earlier filling; a card that shows bans of operators has to
        // process them after this.
        m_objBan?.Hide();
        if (operatorData is null)
        {
            return;
        }

        // Operators are always taken with skin 0, so only a change of kind fetches a new portrait.
        if (TakeTemplet(ZVMUnitTempletBase.Find(operatorData.id), skinID: 0))
        {
            SetPortrait(ZVCResourceUtility.GetorLoadUnitSprite(UseResourceType, operatorData));
        }

        SetLevel(operatorData.level, bTranscendence: false);
        SetDeckIndex(deckIndex);
        SetLock(operatorData.bLock);
        SetFavorite(operatorData);
    }

    public virtual void SetData(
        ZVMUnitTempletBase? templetBase,
        int levelToDisplay,
        int skinID,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    )
    {
        // The two kinds of callback live in separate fields, so this overload and the next store
        // their own and share the rest of the filling.
        dOnSelectThisSlot = onSelectThisSlot;
        SetData(templetBase, levelToDisplay, skinID, bEnableLayoutElement);
    }

    public virtual void SetData(
        ZVMUnitTempletBase? templetBase,
        int levelToDisplay,
        int skinID,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    )
    {
        dOnSelectThisOperatorSlot = onSelectThisSlot;
        SetData(templetBase, levelToDisplay, skinID, bEnableLayoutElement);
    }

    /// <summary>A kind of unit, which nobody need own. Level 0 shows no level.</summary>
    public void SetData(
        ZVMUnitTempletBase? templetBase,
        int levelToDisplay,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot
    ) => SetData(templetBase, levelToDisplay, 0, bEnableLayoutElement, onSelectThisSlot);

    public void SetOperatorData(
        ZVMUnitTempletBase? templetBase,
        int levelToDisplay,
        bool bEnableLayoutElement,
        OnSelectThisOperatorSlot? onSelectThisSlot
    ) => SetData(templetBase, levelToDisplay, 0, bEnableLayoutElement, onSelectThisSlot);

    public Sprite? GetBGSprite(ZVM_UNIT_GRADE unitGrade) => ByGrade(unitGrade, m_spBG_N, m_spBG_R, m_spBG_SR, m_spBG_SSR);

    public Sprite? GetRaritySprite(ZVM_UNIT_GRADE unitGrade) => ByGrade(unitGrade, m_spN, m_spR, m_spSR, m_spSSR);

    protected void SetData(ZVMUnitTempletBase? templetBase, int levelToDisplay, int skinID, bool bEnableLayoutElement)
    {
        (m_ZVMUnitData, m_OperatorData) = (null, null);
        // There is a kind but no single copy, so the uid is null.
        BeginFilling(null, templetBase?.m_UnitID, bEnableLayoutElement);
        // Cleared before the null check, so that an empty card does not keep the lock or favourite
        // of the last unit.
        SetLock(false);
        SetFavorite(false);
        if (templetBase is null)
        {
            return;
        }

        if (TakeTemplet(templetBase, skinID))
        {
            SetPortrait(ZVCResourceUtility.GetorLoadUnitSprite(UseResourceType, templetBase, skinID));
        }

        SetLevel(levelToDisplay, bTranscendence: false);
        SetKindIcons();
        // Shows a copy without limit breaks: with 6 stars at most, 6 - 3 = 3 are lit.
        m_comStarRank?.SetStarRank(templetBase.m_StarGradeMax - StarsByLimitBreak, templetBase.m_StarGradeMax, false);
        SetDeckIndex(ZVMDeckIndex.None);
    }

    /// <summary>
    /// Runs only when the kind or skin changes. An override may set what depends on the templet,
    /// but not what differs between copies, which would go stale.
    /// </summary>
    protected virtual void SetTempletData(ZVMUnitTempletBase templetBase)
    {
        m_imgBG?.Sprite = GetBGSprite(templetBase.m_ZVM_UNIT_GRADE);
        ZVCUtil.SetImageSprite(m_imgRarity, GetRaritySprite(templetBase.m_ZVM_UNIT_GRADE), bDisableIfSpriteNull: true);
        m_objRearm?.SetActive(templetBase.IsRearmUnit);
        m_lbName?.Text = templetBase.GetUnitName();
    }

    /// <summary>For cards that fetch the pictures which their layout lacks.</summary>
    protected virtual void RestoreSprite() { }

    /// <summary>
    /// A grade other than R, SR or SSR falls back to the N picture.
    /// </summary>
    static Sprite? ByGrade(ZVM_UNIT_GRADE grade, Sprite? n, Sprite? r, Sprite? sr, Sprite? ssr) =>
        grade switch
        {
            ZVM_UNIT_GRADE.NUG_R => r,
            ZVM_UNIT_GRADE.NUG_SR => sr,
            ZVM_UNIT_GRADE.NUG_SSR => ssr,
            _ => n,
        };

    /// <summary>
    /// Common start of the fillings, which wipes what the last unit left on a reused card. It runs
    /// for null sources too, so an empty card is also reset.
    /// </summary>
    void BeginFilling(long? uid, int? kind, bool bEnableLayoutElement)
    {
        // Must come before TakeTemplet, whose SetTempletData picks among these pictures.
        RestoreSprite();
        SetMode(eUnitSlotMode.Character);
        BeginShowing(eUnitSlotMode.Character, uid, kind);
        m_cbtnSlot.Select(false, bImmediate: true);
        m_layoutElement?.Enabled = bEnableLayoutElement;
        ClearStates();
        SetNewMark(false);
        SetContractedUnitMark(false);
    }

    /// <summary>False where the card already shows this kind in this skin, and needs no new pictures.</summary>
    bool TakeTemplet(ZVMUnitTempletBase? templet, int skinID)
    {
        // Has to be worked out before the next line overwrites the fields it compares with.
        var isShown = templet == m_ZVMUnitTempletBase && skinID == m_SkinID;
        (m_ZVMUnitTempletBase, m_UnitID, m_SkinID) = (templet, templet?.m_UnitID ?? 0, skinID);
        // Done even for an unchanged kind, outside the check below.
        ZVCUtil.SetAwakenFX(m_animAwakenFX, templet);
        if (!isShown && templet is not null)
        {
            SetTempletData(templet);
        }

        return !isShown;
    }

    /// <summary>
    /// Without a portrait the image is disabled, so it does not draw an empty frame.
    /// </summary>
    void SetPortrait(Sprite? portrait) => (m_imgUnitPortrait.Sprite, m_imgUnitPortrait.Enabled) = (portrait, portrait is not null);

    /// <summary>
    /// For level 0 the parent of the label is hidden, and with it whatever else stands there. The
    /// text is written all the same.
    /// </summary>
    void SetLevel(int level, bool bTranscendence)
    {
        m_lbLevel?.Object.Parent?.SetActive(level > 0);
        // A label with this component is also told of transcendence; a plain label gets the number
        // alone.
        if (m_lbLevel?.GetComponent<ZVCUIComTextUnitLevel>() is { } coloured)
        {
            coloured.SetText($"{level}", bTranscendence);
        }
        else
        {
            m_lbLevel?.Text = $"{level}";
        }
    }

    /// <summary>
    /// Reads m_ZVMUnitTempletBase, so it has to follow TakeTemplet. The operator filling does not
    /// call it.
    /// </summary>
    void SetKindIcons()
    {
        if (m_imgAttackType is not null)
        {
            ZVCUtil.SetImageSprite(m_imgAttackType, ZVCResourceUtility.GetOrLoadUnitAttackTypeIcon(m_ZVMUnitTempletBase, true), true);
        }

        if (m_imgClassType is not null)
        {
            ZVCUtil.SetImageSprite(m_imgClassType, ZVCResourceUtility.GetOrLoadUnitRoleIcon(m_ZVMUnitTempletBase, true), true);
        }
    }
}
