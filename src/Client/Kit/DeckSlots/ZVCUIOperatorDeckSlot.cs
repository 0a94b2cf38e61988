/*
 * Shows one operator as a card that is filled, empty, locked or hidden, and reports a click with
 * the uid it holds. Each change of state runs through SetState, which blanks the name and switches
 * the main part on or off, so UpdateCommonUI has to come after it to fill in name, pictures and
 * level. Init binds the button and sets the callback. Clear gives back the instance that
 * GetNewInstance opened.
 */
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>The small card of a deck's operator.</summary>
public sealed class ZVCUIOperatorDeckSlot : Component
{
    public delegate void OnSelectOperator(long operatorUID);

    public enum STAT
    {
        NONE,
        HIDE,
        LOCK,
        EMPTY,
        ACTIVE,
    }

    ZVCAssetInstanceData? m_Instance;
    OnSelectOperator? m_OnClick;
    long m_curOperatorUID;

    public ZVCUIComStateButton m_btnSlot = null!;
    public SceneObject m_objMain = null!;
    public Image m_imgBG = null!;
    public Image m_imgIcon = null!;
    public Label m_lbLevel = null!;

    /// <summary>Beside the card, where there is room.</summary>
    public Label? m_lbName;
    public SceneObject? m_objSelected;
    public SceneObject? m_objBan;
    public Label? m_lbBanLevel;

    public STAT m_curStat { get; private set; }

    /// <summary>Makes a hidden slot; its data or a state shows it.</summary>
    public static ZVCUIOperatorDeckSlot? GetNewInstance(SceneObject? parent)
    {
        var slot = LayoutInstances.Open<ZVCUIOperatorDeckSlot>(
            "ab_ui_zvm_ui_operator_deck",
            "ZVM_UI_OPERATOR_DECK_SLOT",
            parent,
            out var record
        );
        // Kept for Clear, which closes the instance by this record and does nothing for a slot
        // that has none.
        slot?.m_Instance = record;
        slot?.Init();
        return slot;
    }

    /// <summary>
    /// Replaces the callback and forgets the operator. GetNewInstance calls this without a
    /// callback, so its slot reports no clicks until Init is called again with one.
    /// </summary>
    public void Init(OnSelectOperator? callback = null)
    {
        ZVCUtil.SetBindFunction(m_btnSlot, OnClick);
        (m_OnClick, m_curOperatorUID) = (callback, 0);
    }

    public void Clear()
    {
        if (m_Instance is { } instance)
        {
            // Emptied before the close, so that a second Clear finds nothing to close.
            m_Instance = null;
            ZVCAssetResourceManager.CloseInstance(instance);
        }
    }

    public void SetSelectEffect(bool bActive) => m_objSelected?.SetActive(bActive);

    public void SetData(ZVMOperator? operatorData, bool bShowBan = false)
    {
        SetState(operatorData is null ? STAT.EMPTY : STAT.ACTIVE);
        // Has to be set before UpdateData, which passes over an operator whose uid differs from
        // this one.
        m_curOperatorUID = operatorData?.uid ?? 0;
        UpdateData(operatorData);
        BanMark.Show(BanMark.Of(operatorData, bShowBan), m_objBan, m_lbBanLevel);
    }

    /// <summary>For an operator that the player need not own.</summary>
    public void SetData(ZVMUnitTempletBase? unitTempletBase, int level)
    {
        SetState(unitTempletBase is null ? STAT.EMPTY : STAT.ACTIVE);
        if (unitTempletBase is null)
        {
            m_curOperatorUID = 0;
        }
        else
        {
            UpdateCommonUI(unitTempletBase, level);
        }
    }

    /// <summary>
    /// Refreshes the card only for the operator that it holds: with uid 7 held, an operator with
    /// uid 8 changes nothing.
    /// </summary>
    public void UpdateData(ZVMOperator? operatorData)
    {
        if (operatorData is not null && operatorData.uid == m_curOperatorUID)
        {
            UpdateCommonUI(ZVMUnitManager.GetUnitTempletBase(operatorData.id), operatorData.level);
        }
    }

    public void SetHide() => SetState(STAT.HIDE);

    public void SetLock() => SetState(STAT.LOCK);

    public void SetEmpty() => SetState(STAT.EMPTY);

    public void OnClick() => m_OnClick?.Invoke(m_curOperatorUID);

    void SetState(STAT state)
    {
        // A filled card gets its background by grade in UpdateCommonUI instead, and a hidden one
        // keeps what it had.
        if (state is STAT.EMPTY or STAT.LOCK)
        {
            m_imgBG.Sprite = state == STAT.EMPTY ? ZVCOperatorUtil.GetSpriteEmptySlot() : ZVCOperatorUtil.GetSpriteLockSlot();
        }

        m_lbName?.Text = "";
        m_objMain.SetActive(state == STAT.ACTIVE);
        Object.SetActive(state != STAT.HIDE);
        m_curStat = state;
    }

    /// <summary>
    /// Without a kind, name and pictures stay as they are and only the level is written.
    /// </summary>
    void UpdateCommonUI(ZVMUnitTempletBase? kind, int level)
    {
        if (kind is not null)
        {
            m_lbName?.Text = kind.GetUnitName();
            m_imgBG.Sprite = ZVCUtil.GetSpriteOperatorBG(kind.m_ZVM_UNIT_GRADE);
            // The present icon stays if none can be loaded.
            m_imgIcon.Sprite = GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, kind) ?? m_imgIcon.Sprite;
        }

        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level);
    }
}
