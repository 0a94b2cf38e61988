/*
 * Runs the inventory screen: its tabs, what it is opened for, and when its lists are rebuilt. Open
 * takes over an option and picks a tab; OnSelectTab then sets the tab, redraws the fixed parts
 * through ChangeUI and refills the list through UpdateItemList. m_currentOption is shared by the
 * whole class and is kept on closing, so that the next opening can take over sorting and filters.
 * RefreshPrices only raises m_bNeedRefresh, and OnFrame does the rebuilding without resetting the
 * scroll.
 */
using static Veltrane.Client.ZVC_INVENTORY_OPEN_TYPE;
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

/// <summary>The player's items and equipment. Other screens open it to have equipment picked.</summary>
[ScreenLayout("ab_ui_zvm_ui_inventory", "ZVM_UI_INVENTORY_V2", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIInventory : SingleScreen<ZVCUIInventory>
{
    public enum ZVC_INVENTORY_TAB
    {
        NIT_NONE = -1,
        NIT_MISC,
        NIT_EQUIP,
        NIT_MOLD,
    }

    /// <summary>
    /// Holds a plain option from the start, so OpenType and MenuName can be read before the first
    /// Open.
    /// </summary>
    EquipSelectListOptions m_currentOption = new(NIOT_NORMAL, bUseDefaultString: false);
    ZVC_INVENTORY_TAB m_ZVC_INVENTORY_TAB = ZVC_INVENTORY_TAB.NIT_NONE;
    IReadOnlyList<int> RESOURCE_LIST = DEFAULT_RESOURCE_LIST;

    /// <summary>Things have come or gone. The list is made anew once, in the next frame in which it is seen.</summary>
    bool m_bNeedRefresh;

    public ZVCUIComToggle m_ZVM_UI_INVENTORY_TAP_MISC = null!;
    public ZVCUIComToggle m_ZVM_UI_INVENTORY_TAP_GEAR = null!;
    public SceneObject m_objMisc = null!;

    /// <summary>All that belongs to the equipment tab.</summary>
    public List<SceneObject> m_lstGear = [];

    public SceneObject m_objEmpty = null!;
    public Label m_lbEmptyMessage = null!;
    public Image m_imgPoster = null!;
    public Label m_lbPosterTitle = null!;
    public Label m_lbPosterNote = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => IsForDevelopers ? ZVCUIUpsideMenu.eMode.Disable : ZVCUIUpsideMenu.eMode.Normal;

    /// <summary>
    /// An option's own name counts only outside NIOT_NORMAL. Dismantling, for one, shows its own
    /// name although its type is NIOT_EQUIP_SELECT.
    /// </summary>
    public override string MenuName =>
        OpenType != NIOT_NORMAL && m_currentOption.strUpsideMenuName.Length > 0
            ? m_currentOption.strUpsideMenuName
            : ZVCStringTable.GetString(OpenType == NIOT_EQUIP_SELECT ? "SI_DP_INVEN_EQUIP_SELECT" : "SI_DP_INVEN");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => RESOURCE_LIST;

    public override string GuideTempletID => "ARTICLE_SYSTEM_INVENTORY";

    ZVC_INVENTORY_OPEN_TYPE OpenType => m_currentOption.m_ZVC_INVENTORY_OPEN_TYPE;

    /// <summary>
    /// Relies on the order of the enum: a type placed after NIOT_ITEM_DEV counts as a developers'
    /// listing, so a new one for players has to stand before it.
    /// </summary>
    bool IsForDevelopers => OpenType >= NIOT_ITEM_DEV;

    bool ShowsEquipment => m_ZVC_INVENTORY_TAB == ZVC_INVENTORY_TAB.NIT_EQUIP;

    /// <summary>One that is not open, as a picker that may lie above the inventory. Ask anew for each opening.</summary>
    public static ZVCUIInventory? OpenNewInstance() => MakeAnother();

    /// <summary>Fetches the pictures of the items that will be shown.</summary>
    public static void Load()
    {
        // Without a user there is nothing to walk through. An id unknown to the table is logged
        // and passed over, so the others still load.
        foreach (var id in ZVCScenManager.CurrentUserData()?.m_InventoryData.MiscItems.Keys ?? [])
        {
            if (ZVMItemMiscTemplet.Find(id) is not { } item)
            {
                Log.Error($"ZVMItemMiscTemplet 찾을 수 없음 - id {id}");
            }
            else if (!item.IsHideInInven())
            {
                ZVCResourceUtility.PreloadMiscItemIcon(item);
            }
        }
    }

    public EquipSelectListOptions GetZVCUIInventoryOption() => m_currentOption;

    /// <summary>The next opening starts from its own order and filter.</summary>
    public void ClearCachingData() => m_currentOption.lEquipOptionCachingByUnitUID = 0;

    public void Open(
        EquipSelectListOptions options,
        IReadOnlyList<int>? lstUpsideMenuResource = null,
        long latestTargetUnitUIDToEquip = 0,
        ZVC_INVENTORY_TAB openTab = ZVC_INVENTORY_TAB.NIT_NONE
    )
    {
        // Has to run before the option is replaced, as it reads the player's sorting and filters
        // from the old one.
        CarryChoicesOver(options);
        (m_currentOption, m_prevOption, m_LatestTargetUnitUIDToEquip) = (options, null, latestTargetUnitUIDToEquip);
        RESOURCE_LIST = lstUpsideMenuResource ?? DEFAULT_RESOURCE_LIST;
        m_hsCurrentSelectedEquips = [.. options.m_hsSelectedEquipUIDToShow ?? []];
        // OpenType already speaks of the new option here. A tab the caller asks for wins;
        // otherwise the type decides, so NIOT_EQUIP_SELECT leads to NIT_EQUIP and NIOT_NORMAL to
        // NIT_MISC.
        OnSelectTab(
            (openTab, OpenType) switch
            {
                (not ZVC_INVENTORY_TAB.NIT_NONE, _) => openTab,
                (_, NIOT_EQUIP_SELECT or NIOT_EQUIP_DEV) => ZVC_INVENTORY_TAB.NIT_EQUIP,
                (_, NIOT_MOLD_DEV) => ZVC_INVENTORY_TAB.NIT_MOLD,
                _ => ZVC_INVENTORY_TAB.NIT_MISC,
            }
        );
        UIOpened();
    }

    public void OnSelectTab(ZVC_INVENTORY_TAB newTab)
    {
        (m_ZVC_INVENTORY_TAB, m_LatestOpenZVMEquipItemData) = (newTab, null);
        // Leaving the equipment tab ends lock mode. The new tab must be set first, since
        // ShowsEquipment reads it.
        m_currentOption.bEnableLockEquipSystem &= ShowsEquipment;
        ChangeUI();
        UpdateItemList(bResetScroll: true);
    }

    public override void OnBackButton()
    {
        var scenes = ZVCScenManager.GetScenManager();
        // In the inventory's own scene, back leads to the home scene, even out of dismantling. A
        // picker opened above it, or a use in another scene, runs dOnClose and closes only itself.
        if ((OpenType == NIOT_NORMAL || m_currentOption.bShowRemoveItem) && scenes?.GetNowScenID() == ZVM_SCEN_ID.NSI_INVENTORY)
        {
            scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
        }
        else
        {
            m_currentOption.dOnClose?.Invoke();
            Close();
        }
    }

    /// <summary>
    /// Forgets the tab and the piece last shown, but leaves m_currentOption in place, because
    /// CarryChoicesOver compares the next opening with it.
    /// </summary>
    public override void CloseInternal()
    {
        base.CloseInternal();
        m_ZVM_UI_INVENTORY_EQUIPMENTS_UNLOCK.Hide();
        (m_ZVC_INVENTORY_TAB, m_LatestOpenZVMEquipItemData) = (ZVC_INVENTORY_TAB.NIT_NONE, null);
    }

    /// <summary>
    /// The |= keeps a refresh that is already waiting. On the equipment tab no new one is asked
    /// for.
    /// </summary>
    public override void RefreshPrices() => m_bNeedRefresh |= !ShowsEquipment;

    protected override void InitUI()
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_ZVM_UI_INVENTORY_TAP_MISC, isOn => OnTabToggled(isOn, ZVC_INVENTORY_TAB.NIT_MISC));
        ZVCUtil.SetToggleValueChangedDelegate(m_ZVM_UI_INVENTORY_TAP_GEAR, isOn => OnTabToggled(isOn, ZVC_INVENTORY_TAB.NIT_EQUIP));
        InitItemList();
        InitEquipList();
        InitCard();
        InitSelection();
    }

    protected override void OnFrame()
    {
        if (m_bNeedRefresh)
        {
            UpdateItemList(bResetScroll: false);
        }
    }

    void OnTabToggled(bool isOn, ZVC_INVENTORY_TAB tab)
    {
        // Passes over the toggle that goes off, and the tab already shown, which would otherwise
        // be rebuilt and scrolled back to its start.
        if (isOn && tab != m_ZVC_INVENTORY_TAB)
        {
            OnSelectTab(tab);
        }
    }

    /// <summary>Keeps the player's choices. Type and place are those of the new opening.</summary>
    void CarryChoicesOver(EquipSelectListOptions next)
    {
        // Zero turns carrying over off; otherwise both openings need the same id. After an opening
        // with id 7, another with 7 takes the choices over, while one with 8 starts from its own.
        if (next.lEquipOptionCachingByUnitUID == 0 || next.lEquipOptionCachingByUnitUID != m_currentOption.lEquipOptionCachingByUnitUID)
        {
            return;
        }

        var (last, kept) = (m_currentOption.m_EquipListOptions, m_currentOption.setFilterOption ?? []);
        // Through the ref, the assignments below land in the new option itself.
        ref var list = ref next.m_EquipListOptions;
        (list.lstSortOption, list.FilterSetOptionID) = (last.lstSortOption, last.FilterSetOptionID);
        (list.FilterStatType_01, list.FilterStatType_02, list.FilterStatType_03) = (
            last.FilterStatType_01,
            last.FilterStatType_02,
            last.FilterStatType_03
        );
        // The new opening's filters stay. Of the former ones, those in the run from Equip_Counter
        // to Equip_Acc are left out, as they would bring back the old type and place. The test
        // goes by enum order, so a value added inside that run isn't carried over either.
        list.setFilterOption =
        [
            .. list.setFilterOption ?? [],
            .. kept.Where(static option => option is < eFilterOption.Equip_Counter or > eFilterOption.Equip_Acc),
        ];
    }

    void UpdateItemList(bool bResetScroll)
    {
        // Cleared by every rebuild, so a change of tab also settles a waiting refresh and the next
        // frame doesn't repeat the work.
        m_bNeedRefresh = false;
        if (ShowsEquipment)
        {
            BuildEquipList(bResetScroll);
        }
        else
        {
            BuildItemList(bResetScroll);
        }
    }

    void ChangeUI()
    {
        m_ZVM_UI_INVENTORY_EQUIPMENTS_UNLOCK.Hide();
        m_ZVM_UI_INVENTORY_TAP_MISC.Object.SetActive(OpenType == NIOT_NORMAL);
        // Here each tab but NIT_EQUIP counts as the item tab, so NIT_MOLD shares its toggle, its
        // part of the screen and its message.
        m_ZVM_UI_INVENTORY_TAP_MISC.Select(!ShowsEquipment, bForce: true, bImmediate: true);
        m_ZVM_UI_INVENTORY_TAP_GEAR.Select(ShowsEquipment, bForce: true, bImmediate: true);
        // Stays visible for a picker of equipment, where the item toggle is gone and this one only
        // names what is listed.
        m_ZVM_UI_INVENTORY_TAP_GEAR.Object.SetActive(OpenType == NIOT_NORMAL || ShowsEquipment);
        m_objMisc.SetActive(!ShowsEquipment);
        m_lstGear.ForEach(part => part.SetActive(ShowsEquipment));
        m_lbEmptyMessage.Text =
            m_currentOption.strEmptyMessage.Length > 0
                ? m_currentOption.strEmptyMessage
                : ZVCStringTable.GetString(ShowsEquipment ? "SI_DP_INVEN_EQUIP_NO_EXIST" : "SI_DP_INVEN_MISC_NO_EXIST");
        ShowMode();
    }

    /// <summary>The poster shows the unit that is being equipped, and says what a click does.</summary>
    void ShowPoster()
    {
        var unit = Holdings.Unit(m_LatestTargetUnitUIDToEquip);
        var templet = unit is null ? null : ZVMUnitTempletBase.Find(unit.m_UnitID);
        m_imgPoster.Object.SetActive(unit is not null);
        if (unit is not null)
        {
            m_imgPoster.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
                ZVCResourceUtility.eUnitResourceType.FACE_CARD,
                templet,
                unit.m_SkinID
            );
        }

        // The first match wins: the item tab goes before the modes, and lock mode before
        // dismantling. Below, a unit's name takes the place of the title, while the note still
        // follows the mode.
        var (title, note) = m_currentOption switch
        {
            _ when !ShowsEquipment => ("SI_INVENTORY_STOREROOM", "SI_INVENTORY_HINT_ITEMS"),
            { bEnableLockEquipSystem: true } => ("SI_INVENTORY_LOCK", "SI_INVENTORY_HINT_LOCK"),
            { bShowRemoveItem: true } => ("SI_DP_EQUIP_BREAK_UP", "SI_INVENTORY_HINT_DISMANTLE"),
            _ => ("SI_INVENTORY_ARMOURY", "SI_INVENTORY_HINT_EQUIPMENT"),
        };
        m_lbPosterTitle.Text = templet?.GetUnitName() ?? ZVCStringTable.GetString(title);
        m_lbPosterNote.Text = ZVCStringTable.GetString(note);
    }
}
