/*
 * Holds the selected unit, ship or operator and fills the menu beside its picture. SetUnitData and
 * SetOperatorData both go through Show, which stores the data, finds the template, writes the
 * shared texts and buttons and lets SetObject change the picture; they then add level, power and
 * experience. m_UnitTempletBase decides whether anybody counts as selected, and at most one of the
 * unit and operator fields is set. Init binds the buttons and has to come before they are used,
 * while Close drops the selection.
 */
using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

/// <summary>The selected unit, ship or operator at full size, with a menu of what can be done with it.</summary>
public sealed partial class ZVCDeckViewSideUnitIllust : Component
{
    /// <summary>Whether the deck can be changed, or where it is away to.</summary>
    public enum eUnitChangePossible
    {
        OK,
        WORLDMAP_MISSION,
        WARFARE,
        DIVE,
    }

    const float ExpSeconds = 0.8f;

    Action<ZVMUnitData?>? dOnUnitInfoClick;
    Action<ZVM_UNIT_TYPE, long>? dOnUnitChangeClick;
    Animator? m_LoadingAnimator;
    ZVMUnitData? m_UnitData;
    ZVMOperator? m_OperatorData;
    ZVMUnitTempletBase? m_UnitTempletBase;
    DeckViewerMode m_eMode;
    /// <summary>
    /// Kept with m_bLeader so that UpdateUnit and UpdateOperator can redraw without being told the
    /// state again.
    /// </summary>
    eUnitChangePossible m_eCurrentUnitChangeBtnState;
    bool m_bOpen;
    bool m_bLeader;
    bool m_bShipOnlyMode;
    bool m_bEnableControlLeaderBtn = true;
    bool m_bShowLoadingAnimWhenEmpty = true;

    public ZVCUIComStateButton m_csbtnInfo = null!;
    public ZVCUIComStateButton m_csbtnChange = null!;
    public ZVCUIComStateButton m_csbtnLeader = null!;
    public Label m_lbChangeBlocked = null!;
    public Label m_lbName = null!;
    public ZVCUIComTextUnitLevel m_lbLevel = null!;
    public ZVCUIComStarRank m_StarRank = null!;
    public Image m_imgExp = null!;
    public Label m_lbPower = null!;
    public Image m_imgMoveType = null!;

    public void Init(
        Action<ZVMUnitData?> onUnitInfo,
        Action<ZVM_UNIT_TYPE, long> onUnitChange,
        Action<ZVMUnitData?> onLeaderChange,
        Animator? LoadingAnimator
    )
    {
        (dOnUnitInfoClick, dOnUnitChangeClick, m_LoadingAnimator) = (onUnitInfo, onUnitChange, LoadingAnimator);
        ZVCUtil.SetBindFunction(m_csbtnInfo, OnUnitInfoClicked);
        ZVCUtil.SetBindFunction(m_csbtnChange, OnUnitChangeClicked);
        // Reads the unit at the click, so the binding needs no renewal when the selection changes.
        ZVCUtil.SetBindFunction(m_csbtnLeader, () => onLeaderChange(m_UnitData));
        ResetObj();
    }

    public void Open(DeckViewerMode mode, bool bInit)
    {
        // The mode is taken over even when the view is already open; all that follows happens only
        // on the first Open after a Close.
        m_eMode = mode;
        if (m_bOpen)
        {
            return;
        }

        (m_bOpen, m_bShowLoadingAnimWhenEmpty) = (true, !IsRaidMode(mode));
        Object.Show();
        if (bInit)
        {
            ResetObj();
        }
        else
        {
            // Keeps a selection made before opening and brings its picture in.
            SetObject();
        }
    }

    public void Close()
    {
        m_bOpen = false;
        ResetObj();
    }

    public void ResetObj()
    {
        (m_UnitData, m_OperatorData, m_UnitTempletBase) = (null, null, null);
        // Drops pictures and running motions at once, without sliding out, and needs SetObject to
        // be called before anything appears again.
        ClearPictures();
        SetSubMenuPosition(bIn: false, bAnimate: false);
    }

    /// <summary>
    /// An id without a template counts as nobody, even though the data itself is held.
    /// </summary>
    public bool hasUnitData() => m_UnitTempletBase is not null;

    public ZVMUnitData? GetUnitData() => m_UnitData;

    public bool IsMatchedSideIllustToUnitType(ZVM_UNIT_TYPE targetType) => m_UnitTempletBase?.m_ZVM_UNIT_TYPE == targetType;

    public void SetEnableControlLeaderBtn(bool bSet) => m_bEnableControlLeaderBtn = bSet;

    public void SetShowLoadingAnimWhenEmpty(bool bSet) => m_bShowLoadingAnimWhenEmpty = bSet;

    /// <summary>While a list covers it: only a ship is still shown.</summary>
    public void SetShipOnlyMode(bool value)
    {
        if (m_bShipOnlyMode != value)
        {
            // Redraws at once, because a person has to leave or return while the selection stays
            // the same.
            m_bShipOnlyMode = value;
            SetObject();
        }
    }

    public void SetLeader(bool bLeader)
    {
        m_bLeader = bLeader;
        m_csbtnLeader.Select(bLeader);
    }

    /// <summary>A unit or a ship; none empties the picture.</summary>
    public void SetUnitData(ZVMUnitData? unitData, bool bLeader, eUnitChangePossible unitchangePossible, bool bForce = false)
    {
        // Null always gets past this check, so it can empty the picture; the same uid is redrawn
        // only by force.
        if (unitData is not null && unitData.m_UnitUID == m_UnitData?.m_UnitUID && !bForce)
        {
            return;
        }

        Show(unitData, null, bLeader, unitchangePossible);
        if (unitData is not null)
        {
            var shipBans = ZVCUtil.CheckPossibleShowBan(m_eMode) ? ZVCBanManager.GetBanDataShip() : null;
            m_lbLevel.SetLevel(unitData, 0);
            // Added to the name that Show has just written, so Show must run first; otherwise the
            // suffix would pile up on old text.
            m_lbName.Text += ZVCUtilString.GetRespawnCountText(unitData.m_UnitID);
            m_lbPower.Text = $"{unitData.CalculateOperationPower(ZVCScenManager.CurrentUserData()?.m_InventoryData, 0, shipBans):N0}";
            // A ship's bar is kept at 0.
            SetExp(IsMatchedSideIllustToUnitType(NUT_SHIP) ? 0 : unitData.ExpGauge());
        }
    }

    public void SetOperatorData(ZVMOperator? operatorData, eUnitChangePossible unitchangePossible, bool bForce = false)
    {
        // Null while no operator is held also returns here, so it does not clear a unit that is
        // shown.
        if (operatorData == m_OperatorData && !bForce)
        {
            return;
        }

        Show(null, operatorData, bLeader: false, unitchangePossible);
        if (operatorData is not null)
        {
            m_lbLevel.SetLevel(operatorData);
            m_lbPower.Text = $"{operatorData.CalculateOperatorOperationPower():N0}";
            SetExp(operatorData.ExpGauge());
        }
    }

    public void UpdateUnit(ZVMUnitData unitData)
    {
        if (unitData.m_UnitUID == m_UnitData?.m_UnitUID)
        {
            // The uid is unchanged by definition, so without the force SetUnitData would return
            // and the new values would not appear.
            SetUnitData(unitData, m_bLeader, m_eCurrentUnitChangeBtnState, bForce: true);
        }
    }

    public void UpdateOperator(ZVMOperator operatorData)
    {
        if (operatorData.uid == m_OperatorData?.uid)
        {
            SetOperatorData(operatorData, m_eCurrentUnitChangeBtnState, bForce: true);
        }
    }

    public void PlayLoadingAnim(string name)
    {
        // In ship-only mode the loading animation is left alone, as it is when its object is
        // inactive.
        if (!m_bShipOnlyMode && m_LoadingAnimator is { Object.IsActive: true })
        {
            m_LoadingAnimator.Play(name);
        }
    }

    /// <summary>With nobody to show, the menu keeps its words while it slides away.</summary>
    void Show(ZVMUnitData? unit, ZVMOperator? one, bool bLeader, eUnitChangePossible state)
    {
        (m_UnitData, m_OperatorData, m_eCurrentUnitChangeBtnState) = (unit, one, state);
        // The unit's id goes before the operator's, and 0 stands for neither.
        m_UnitTempletBase = ZVMUnitManager.GetUnitTempletBase(unit?.m_UnitID ?? one?.id ?? 0);
        SetLeader(bLeader);
        if (m_UnitTempletBase is { } kind)
        {
            m_lbName.Text = kind.GetUnitName();
            m_StarRank.SetStarRank(unit);
            ZVCUtil.SetImageSprite(m_imgMoveType, ZVCDeckViewShip.GetSpriteMoveType(kind), bDisableIfSpriteNull: true);
            // A change through SetEnableControlLeaderBtn becomes visible only here, at the next
            // Show with somebody selected. Ships and operators do not get the button.
            m_csbtnLeader.Object.SetActive(m_bEnableControlLeaderBtn && kind.m_ZVM_UNIT_TYPE == NUT_NORMAL);
            m_csbtnChange.Object.SetActive(state == eUnitChangePossible.OK);
            m_lbChangeBlocked.Object.SetActive(state != eUnitChangePossible.OK);
            // WARFARE and DIVE share the general text; for OK it is written as well, but the label
            // is hidden.
            m_lbChangeBlocked.Text = ZVCStringTable.GetString(
                state == eUnitChangePossible.WORLDMAP_MISSION ? "SI_DP_DECK_UNIT_STATE_DOING_MISSION" : "SI_DP_DECK_UNIT_STATE_DOING"
            );
        }

        // Last, because it compares the template and skin stored above with the picture now shown;
        // it also runs for nobody, to send the old picture away.
        SetObject();
    }

    void SetExp(float percent)
    {
        Tweens.Stop(m_imgExp);
        // The bar fills from empty each time, even when the same unit is only updated.
        m_imgExp.FillAmount = 0;
        m_imgExp.TweenFill(percent, ExpSeconds).Eased(Ease.OutCubic);
    }

    void OnUnitInfoClicked()
    {
        // An operator's window is opened directly, while a unit or ship is handed to the callback
        // from Init.
        if (m_OperatorData is not null)
        {
            ZVCUIOperatorInfo.Instance?.Open(m_OperatorData);
        }
        else
        {
            dOnUnitInfoClick?.Invoke(m_UnitData);
        }
    }

    void OnUnitChangeClicked()
    {
        if (m_UnitTempletBase is { } kind)
        {
            // The kind and uid say who is to be replaced; at most one of the two uids exists. With
            // nobody selected the click does nothing.
            dOnUnitChangeClick?.Invoke(kind.m_ZVM_UNIT_TYPE, m_OperatorData?.uid ?? m_UnitData?.m_UnitUID ?? 0);
        }
    }
}
