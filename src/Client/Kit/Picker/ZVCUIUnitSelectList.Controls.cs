namespace Veltrane.Client;

public sealed partial class ZVCUIUnitSelectList
{
    const float Edge = 32;

    bool m_bLockModeEnabled;

    /// <summary>Tabs and shortcuts. Without either the cards take its room, and so they do the footer's.</summary>
    public SceneObject m_objColumn = null!;
    public SceneObject m_objFooter = null!;
    public SceneObject m_objSummary = null!;
    public SceneObject m_objBody = null!;
    public ZVCUIComUnitSortOptions m_SortUI = null!;
    public ZVCUIComToggle m_tglSelectModeUnit = null!;
    public ZVCUIComToggle m_tglSelectModeShip = null!;
    public ZVCUIComToggle m_tglSelectModeOperator = null!;
    public ZVCUIComToggle m_tglSelectModeTrophy = null!;
    public ZVCUIComToggle m_ctgHideDeckedUnit = null!;
    public ZVCUIComToggle m_ctgLockUnit = null!;
    public ZVCUIComStateButton m_btnRemoveUnit = null!;
    public OpacityGroup m_canvasRemoveUnit = null!;
    public ZVCUIComStateButton m_btnShopShortcut = null!;
    public ZVCUIComStateButton m_btnShipBuildShortcut = null!;
    public ZVCUIComStateButton? m_ZVM_UI_UNIT_SELECT_LIST_POSSESS_ADD;
    public SceneObject m_objRootUnitCount = null!;
    public Label m_lbUnitCount = null!;
    public Label m_lbUnitCountDesc = null!;
    public Image m_imgUnitCount = null!;
    public SceneObject? m_objUnitListAddEffect;
    public SceneObject m_objLockMsg = null!;
    public Label m_txtRemoveMsg = null!;
    public SceneObject m_objBanMsg = null!;

    public void OnSelectUnitMode(bool value) => SwitchTab(value, TargetTabType.Unit, "SI_DP_UNIT_SELECT_UNIT_NO_EXIST");

    public void OnSelectShipMode(bool value) => SwitchTab(value, TargetTabType.Ship, "SI_DP_UNIT_SELECT_SHIP_NO_EXIST");

    public void OnSelectTrophyMode(bool value) => SwitchTab(value, TargetTabType.Trophy, "SI_DP_UNIT_SELECT_TROPHY_NO_EXIST");

    public void OnSelectOperatorMode(bool value)
    {
        if (!ZVCOperatorUtil.IsHide() && !ZVCOperatorUtil.IsActive())
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.OPERATOR);
            return;
        }

        SwitchTab(value, TargetTabType.Operator, "SI_PF_OPERATOR_UNIT_SELECT_OPERATOR_NO_EXIST");
        ZVCTutorialManager.TutorialRequired(TutorialPoint.OperatorList);
    }

    public void UpdateUnitCount()
    {
        var (owned, room) = (UserData?.m_ArmyData, m_currentTargetUnitType) switch
        {
            (null, _) => (0, 0),
            (var army, TargetTabType.Ship) => (army.GetCurrentShipCount(), army.m_MaxShipCount),
            (var army, TargetTabType.Operator) => (army.GetCurrentOperatorCount(), army.m_MaxOperatorCount),
            (var army, TargetTabType.Trophy) => (army.GetCurrentTrophyCount(), army.m_MaxTrophyCount),
            (var army, _) => (army.GetCurrentUnitCount(), army.m_MaxUnitCount),
        };
        m_objRootUnitCount.SetActive(m_currentOption is { m_bHideUnitCount: false, m_UnitSelectListMode: eUnitSelectListMode.Normal });
        m_lbUnitCount.Text = $"{owned:N0}/{room:N0}";
        m_lbUnitCountDesc.Text = ZVCStringTable.GetString("SI_DP_CHOICE_ALREADY_HAVE");
        (m_imgUnitCount.FillAmount, m_imgUnitCount.Color) = ((float)owned / Math.Max(room, 1), owned < room ? Palette.Info : Palette.Harm);
    }

    public override void OnInventoryExpanded(ZVM_INVENTORY_EXPAND_TYPE kind)
    {
        UpdateUnitCount();
        SetUnitListAddEffect(false);
        SetUnitListAddEffect(true);
    }

    protected override void InitUI()
    {
        InitCards();
        InitSelectionBar();
        m_SortUI.Init(OnSortChanged, bIsCollection: false);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSelectModeUnit, OnSelectUnitMode);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSelectModeShip, OnSelectShipMode);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSelectModeOperator, OnSelectOperatorMode);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSelectModeTrophy, OnSelectTrophyMode);
        ZVCUtil.SetToggleValueChangedDelegate(m_ctgLockUnit, OnLockModeButton);
        ZVCUtil.SetToggleValueChangedDelegate(m_ctgHideDeckedUnit, OnHideDecked);
        ZVCUtil.SetBindFunction(m_btnRemoveUnit, () => OnRemoveMode(true));
        ZVCUtil.SetBindFunction(m_btnShopShortcut, OnShopShortcut);
        ZVCUtil.SetBindFunction(m_btnShipBuildShortcut, OnShipBuildShortcut);
        ZVCUtil.SetBindFunction(m_ZVM_UI_UNIT_SELECT_LIST_POSSESS_ADD, OnExpandInventoryPopup);
    }

    static void OnShipBuildShortcut() => ZVCUIHangarBuild.Instance?.Open();

    void OnShopShortcut() => ZVCUIShop.ShopShortcut(m_currentOption.ShopShortcutTargetTab);

    void ChangeUI()
    {
        var wanted = m_currentOption;
        var hasShop = !string.IsNullOrEmpty(wanted.ShopShortcutTargetTab);
        m_tglSelectModeUnit.Object.SetActive(wanted.bShowUnitShipChangeMenu);
        m_tglSelectModeShip.Object.SetActive(wanted.bShowUnitShipChangeMenu);
        m_tglSelectModeTrophy.Object.SetActive(wanted.bShowUnitShipChangeMenu);
        m_tglSelectModeOperator.Object.SetActive(wanted.bShowUnitShipChangeMenu && !ZVCOperatorUtil.IsHide());
        m_tglSelectModeOperator.SetLock(!ZVCOperatorUtil.IsActive(), bForce: true);
        m_btnShopShortcut.Object.SetActive(hasShop);
        m_btnShipBuildShortcut.Object.SetActive(wanted.m_bShowShipBuildShortcut);
        m_ctgHideDeckedUnit.Object.SetActive(wanted.bShowHideDeckedUnitMenu);
        m_ctgHideDeckedUnit.Select(wanted.bHideDeckedUnit, bForce: true);
        m_ctgLockUnit.Object.SetActive(wanted.bEnableLockUnitSystem);
        m_btnRemoveUnit.Object.SetActive(wanted.bEnableRemoveUnitSystem && !IsRemoveMode);
        m_txtRemoveMsg.Object.SetActive(wanted.bShowRemoveItem);
        m_objBanMsg.SetActive(wanted.bShowBanMsg);
        ShowLockMode();
        ShowSelectionBar();
        Arrange(
            wanted.bShowUnitShipChangeMenu || hasShop || wanted.m_bShowShipBuildShortcut,
            wanted.bMultipleSelect || wanted.bEnableLockUnitSystem || wanted.bEnableRemoveUnitSystem
        );
        m_bCellPrepared = false;
    }

    void Arrange(bool hasColumn, bool hasFooter)
    {
        var (left, margin) = hasColumn ? (m_objColumn.Size.X, Gap) : (0, Edge);
        m_objColumn.SetActive(hasColumn);
        m_objFooter.SetActive(hasFooter);
        m_objFooter.OffsetMin = m_objFooter.OffsetMin with { X = left };
        m_objSummary.OffsetMin = m_objSummary.OffsetMin with { X = margin };
        m_objBody.OffsetMin = new(left + margin, hasFooter ? m_objFooter.Size.Y : 0);
    }

    void SwitchTab(bool isOn, TargetTabType tab, string emptyKey)
    {
        if (isOn)
        {
            SetUnitListAddEffect(false);
            (m_currentOption.setFilterOption, m_currentOption.strEmptyMessage) = ([], ZVCStringTable.GetString(emptyKey));
            ProcessByType(tab);
            UpdateUpsideMenu();
        }
    }

    ZVCUIComToggle ToggleOf(TargetTabType tab) =>
        tab switch
        {
            TargetTabType.Ship => m_tglSelectModeShip,
            TargetTabType.Operator => m_tglSelectModeOperator,
            TargetTabType.Trophy => m_tglSelectModeTrophy,
            _ => m_tglSelectModeUnit,
        };

    void OnHideDecked(bool value)
    {
        m_currentOption.bHideDeckedUnit = value;
        ProcessByType(m_currentTargetUnitType);
    }

    void OnLockModeButton(bool bValue)
    {
        m_bLockModeEnabled = bValue;
        ShowLockMode();
        m_scrollList.Refresh();
    }

    void ShowLockMode()
    {
        m_ctgLockUnit.Select(IsLockMode, bForce: true);
        m_objLockMsg.SetActive(IsLockMode);
        (m_canvasRemoveUnit.Alpha, m_canvasRemoveUnit.CatchesHits) = (IsLockMode ? 0.3f : 1, !IsLockMode);
    }

    void OnExpandInventoryPopup()
    {
        var kind = m_currentTargetUnitType switch
        {
            TargetTabType.Ship => ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP,
            TargetTabType.Operator => ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR,
            TargetTabType.Trophy => ZVM_INVENTORY_EXPAND_TYPE.NIET_TROPHY,
            _ => ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT,
        };
        if (!ZVCUtil.TryOfferMoreRoom(kind))
        {
            Prompts.Tell(nameof(ZVM_ERROR_CODE.NEC_FAIL_CANNOT_EXPAND_INVENTORY));
        }
    }

    void SetUnitListAddEffect(bool bActive) => m_objUnitListAddEffect?.SetActive(bActive);
}
