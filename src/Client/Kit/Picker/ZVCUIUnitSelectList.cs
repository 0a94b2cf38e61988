namespace Veltrane.Client;

/// <summary>
/// The one screen on which units, ships, operators and trophies are chosen. It hands back uids and stays open: what a choice means, and
/// when it is over, is the business of whoever opened it.
/// </summary>
[ScreenLayout("ab_ui_zvm_ui_unit_select_list", "ZVM_UI_UNIT_SELECT_LIST", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIUnitSelectList : SingleScreen<ZVCUIUnitSelectList>
{
    /// <summary>What dismissals bring.</summary>
    static readonly int[] DismissalResources = [ZVMMain.IMI_INFORMATION, ZVMMain.IMI_CREDIT, ZVMMain.IMI_QUARTZ];

    IReadOnlyList<int> RESOURCE_LIST = [];
    UnitSelectListOptions m_currentOption;
    OnUnitSelectCommand? m_dOnUnitSelectCommand;
    OnUnitSortList? m_dOnUnitSortList;
    OnOperatorSortList? m_dOnOperatorSortList;
    OnUnitSortOption? m_dOnUnitSortOption;
    bool m_bWillCloseUnderPopupOnOpen = true;

    public static bool IsInstanceLoaded => HasInstance;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode =>
        m_currentOption.m_UnitSelectListMode is eUnitSelectListMode.ALLUNIT_DEV or eUnitSelectListMode.ALLSKIN_DEV
            ? ZVCUIUpsideMenu.eMode.Disable
            : ZVCUIUpsideMenu.eMode.Normal;

    public override bool WillCloseUnderPopupOnOpen => m_bWillCloseUnderPopupOnOpen;

    public override string MenuName =>
        m_currentOption.bNamedByTab && NameOfTab is { } key ? ZVCStringTable.GetString(key)
        : string.IsNullOrEmpty(m_currentOption.strUpsideMenuName) ? ZVCStringTable.GetString("SI_DP_UNIT_SELECT")
        : m_currentOption.strUpsideMenuName;

    string? NameOfTab =>
        m_currentTargetUnitType switch
        {
            TargetTabType.Ship => "SI_PICKER_SHIPS",
            TargetTabType.Operator => "SI_PICKER_OPERATORS",
            TargetTabType.Trophy => "SI_PICKER_TROPHIES",
            _ => null,
        };

    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        IsRemoveMode && m_currentTargetUnitType == TargetTabType.Unit ? DismissalResources : RESOURCE_LIST;

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;

    public override string GuideTempletID => IsInRosterScene ? "ARTICLE_SYSTEM_UNIT_LIST" : "";

    public bool IsRemoveMode => m_currentOption is { bEnableRemoveUnitSystem: true, bShowRemoveItem: true };

    public bool IsLockMode => m_currentOption.bEnableLockUnitSystem && m_bLockModeEnabled;

    public bool IsBanMode => m_currentOption.bShowBanMsg;

    public bool IsOpendAtRearmExtract => m_currentOption.bOpenedAtRearmExtract;

    static ZVMUserData? UserData => ZVCScenManager.CurrentUserData();

    static bool IsInRosterScene => ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_UNIT_LIST;

    /// <summary>A picker of the caller's own, for screens that may themselves lie on the shared one.</summary>
    public static ZVCUIUnitSelectList? OpenNewInstance(bool bWillCloseUnderPopupOnOpen = true)
    {
        // Closed screens are handed out again by their layout's name; under another name this one can never be the shared one.
        var picker = MakeAnother("ZVM_UI_UNIT_SELECT_LIST_OWN");
        picker?.m_bWillCloseUnderPopupOnOpen = bWillCloseUnderPopupOnOpen;
        return picker;
    }

    public void Open(
        UnitSelectListOptions options,
        OnUnitSelectCommand? onUnitSelectCommand,
        OnUnitSortList? OnUnitSortList = null,
        OnOperatorSortList? OnOperatorSortList = null,
        OnUnitSortOption? OnUnitSortOption = null,
        IReadOnlyList<int>? lstUpsideMenuResource = null
    )
    {
        ForgetLists();
        m_bKeepSortFilterOptions =
            !string.IsNullOrEmpty(options.m_strCachingUIName)
            && (options.m_strCachingUIName, options.eTargetUnitType)
                == (m_currentOption.m_strCachingUIName, m_currentOption.eTargetUnitType);
        (m_currentOption, m_dOnUnitSelectCommand) = (options, onUnitSelectCommand);
        (m_dOnUnitSortList, m_dOnOperatorSortList, m_dOnUnitSortOption) = (OnUnitSortList, OnOperatorSortList, OnUnitSortOption);
        RESOURCE_LIST = lstUpsideMenuResource ?? DEFAULT_RESOURCE_LIST;
        m_bLockModeEnabled = false;
        m_listSelectedUnit.Clear();
        m_listSelectedUnit.AddRange(options.setSelectedUnitUID ?? []);
        m_popupSmartSelect.Close();
        ChangeUI();
        ProcessByType(options.eTargetUnitType);
        ShowSelection();
        UIOpened();
        UpdateUpsideMenu();
    }

    /// <summary>The next opening starts with a fresh order and filter.</summary>
    public void ClearCachOption() => m_currentOption.m_strCachingUIName = "";

    public override void OnBackButton()
    {
        if (m_popupSmartSelect.IsOpen)
        {
            m_popupSmartSelect.Close();
        }
        else if (IsRemoveMode)
        {
            OnRemoveMode(false);
        }
        else
        {
            base.OnBackButton();
            m_currentOption.dOnClose?.Invoke();
        }
    }

    public override void UnHide()
    {
        base.UnHide();
        SetUnitListAddEffect(false);
        if (!m_bDataValid)
        {
            ProcessByType(m_currentTargetUnitType, bForceRebuildList: true);
        }
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        ForgetLists();
    }
}
