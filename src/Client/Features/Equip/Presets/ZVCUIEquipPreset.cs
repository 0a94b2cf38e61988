using static Veltrane.Client.ZVCEquipPresetDataManager;

namespace Veltrane.Client;

/// <summary>The player's saved outfits, page by page, beside the unit that they can be taken from and put on.</summary>
public sealed partial class ZVCUIEquipPreset : Component, ZVCUIManager.IInventoryChangeObserver
{
    static ZVCUIEquipPreset? opened;

    List<ZVMEquipPresetData> m_listFilteredEquipPresetData = [];
    CellPool<ZVCUIEquipPresetSlot>? cells;
    long m_userUID;
    int m_iCurrentPage;

    /// <summary>Presets from this index on have just been bought.</summary>
    int m_iNewPresetIndexFrom;

    public ZVCUIComStateButton m_csbtnInfomation = null!;
    public ZVCUIComStateButton m_csbtnPresetAdd = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComToggle m_tglPresetFilter = null!;
    public LoopingList m_List = null!;
    public ZVCUIEquipPresetSlot m_pfbSlot = null!;
    public Label m_lbPresetNumber = null!;
    public string m_strGuideArticleID = "";
    public int m_maxSlotCountPerPage = 10;
    public List<ZVCUIComToggle> m_tglPageArray = [];

    /// <summary>The panel while it is open, also behind the inventory; for replies.</summary>
    public static ZVCUIEquipPreset? OpenedInstance => opened is { IsDestroyed: false } ? opened : null;

    public ZVMUnitData? UnitData { get; private set; }

    public bool ShowsFierceInfo { get; private set; }

    [NotInLayout]
    public int Handle { get; set; }

    static int Count => ListEquipPresetData?.Count ?? 0;

    public static void OnClickPresetAdd()
    {
        if (Count >= ZVMCommonConst.EQUIP_PRESET_MAX_COUNT)
        {
            Prompts.Tell("SI_DP_EQUIP_PRESET_SLOT_FULL");
            return;
        }

        ZVCPopupInventoryAdd.Instance?.Open(
            ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_ADD"),
            ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_ADD_DESC"),
            new(ZVM_INVENTORY_EXPAND_TYPE.NIET_NONE, 1, ZVMCommonConst.EQUIP_PRESET_MAX_COUNT, Count),
            ZVMCommonConst.EQUIP_PRESET_EXPAND_COST_VALUE,
            ZVMCommonConst.EQUIP_PRESET_EXPAND_COST_ITEM_ID,
            ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_ADD_REQ
        );
    }

    public void Init()
    {
        cells = new(m_List, m_pfbSlot, ProvidePresetData, cell => cell.Init(this));
        ZVCUtil.SetScrollHotKey(m_List);
        ZVCUtil.SetBindFunction(m_csbtnInfomation, OnClickInformation);
        ZVCUtil.SetBindFunction(m_csbtnPresetAdd, OnClickPresetAdd);
        ZVCUtil.SetBindFunction(m_csbtnClose, CloseUI);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglPresetFilter, OnTogglePresetFilter);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglOrderEdit, OnToggleOrderEdit);
        foreach (var (page, toggle) in m_tglPageArray.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(toggle, isOn => OnClickPage(isOn ? page : m_iCurrentPage));
        }

        Object.Hide();
    }

    public bool IsOpened() => OpenedInstance == this;

    public void Open(ZVMUnitData? unit, bool showFierceInfo)
    {
        if (unit is null || !HasData())
        {
            return;
        }

        ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        var userUID = ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0;
        (m_iCurrentPage, m_userUID) = (userUID == m_userUID ? m_iCurrentPage : 0, userUID);
        (opened, UnitData, ShowsFierceInfo, m_iNewPresetIndexFrom) = (this, unit, showFierceInfo, Count);
        m_tglPresetFilter.Select(false, bForce: true, bImmediate: true);
        m_tglOrderEdit.Select(false, bForce: true, bImmediate: true);
        ListTempPresetData.Clear();
        Object.Show();
        UpdatePresetData(setScrollPositon: true);
    }

    /// <summary>Closes the panel. An order that is being edited is dropped.</summary>
    public void CloseUI()
    {
        opened = IsOpened() ? null : opened;
        ListTempPresetData.Clear();
        Object.Hide();
    }

    public void ChangeUnitData(ZVMUnitData unit)
    {
        UnitData = unit;
        UpdatePresetData();
    }

    /// <summary>Shows the presets as they are stored now.</summary>
    public void UpdatePresetData(bool setScrollPositon = false)
    {
        if (!IsOpened())
        {
            return;
        }

        var page = GetPresetDataListForPage(m_iCurrentPage, m_maxSlotCountPerPage, IsMoving);
        m_listFilteredEquipPresetData = m_tglPresetFilter.m_bChecked ? page.FindAll(SuitsUnit) : page;
        m_List.TotalCount = m_listFilteredEquipPresetData.Count + (page.Count < m_maxSlotCountPerPage ? 1 : 0);
        m_lbPresetNumber.Text = $"{Count}/{ZVMCommonConst.EQUIP_PRESET_MAX_COUNT}";
        m_tglPresetFilter.SetLock(IsMoving);
        m_tglOrderEdit.SetLock(m_tglPresetFilter.m_bChecked);
        UpdatePageLockState();

        if (setScrollPositon)
        {
            m_List.JumpTo(0);
        }
        else
        {
            m_List.Refresh();
        }
    }

    /// <summary>Draws the eye to the places of a preset that have just been filled, and to the sets that it completes.</summary>
    public void UpdatePresetSlot(int presetIndex, IEnumerable<int> filledPlaces) =>
        cells?.Shown.FirstOrDefault(cell => cell.Preset?.presetIndex == presetIndex)?.ActivateSlotEffect(filledPlaces);

    /// <param name="countBefore">How many presets there were before the purchase.</param>
    public void AddPresetSlot(int countBefore)
    {
        m_iNewPresetIndexFrom = countBefore;
        UpdatePresetData();
    }

    public void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem) => UpdatePresetData();

    public void OnInventoryChange(ZVMItemMiscData itemData) { }

    public void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded) { }

    protected override void OnActivated()
    {
        ZVCUIManager.RegisterInventoryObserver(this);
        UpdatePresetData();
    }

    protected override void OnDeactivated() => ZVCUIManager.UnregisterInventoryObserver(this);

    void UpdatePageLockState()
    {
        foreach (var (i, toggle) in m_tglPageArray.Index())
        {
            toggle.UnLock();
            toggle.Select(i == m_iCurrentPage, bForce: true, bImmediate: true);
            toggle.SetLock(Count < i * m_maxSlotCountPerPage);
        }
    }

    void ProvidePresetData(ZVCUIEquipPresetSlot cell, int index)
    {
        var preset = m_listFilteredEquipPresetData.ElementAtOrDefault(index);
        cell.SetData(preset, m_iNewPresetIndexFrom);
        if (preset?.presetIndex == Count - 1)
        {
            // The player has seen the last of the new ones.
            m_iNewPresetIndexFrom = Count;
        }
    }

    void OnClickInformation() => ZVCUIPopUpGuide.Instance?.Open(m_strGuideArticleID);

    void OnTogglePresetFilter(bool isOn) => UpdatePresetData(setScrollPositon: isOn);

    bool SuitsUnit(ZVMEquipPresetData preset) =>
        preset.Style is var style
        && (style == ZVM_UNIT_STYLE_TYPE.NUST_INVALID || style == ZVMUnitTempletBase.Find(UnitData!.m_UnitID)?.m_ZVM_UNIT_STYLE_TYPE);

    void OnClickPage(int page)
    {
        m_iCurrentPage = page;
        UpdatePresetData(setScrollPositon: true);
    }
}
