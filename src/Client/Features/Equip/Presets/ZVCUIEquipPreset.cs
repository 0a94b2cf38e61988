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

    /// <summary>Presets from this index on have been bought since the panel opened.</summary>
    public int NewPresetIndexFrom { get; private set; }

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
        cells = new(
            m_List,
            m_pfbSlot,
            (cell, index) => cell.SetData(m_listFilteredEquipPresetData.ElementAtOrDefault(index)),
            cell => cell.Init(this)
        );
        ZVCUtil.SetScrollHotKey(m_List);
        ZVCUtil.SetBindFunction(m_csbtnInfomation, () => ZVCUIPopUpGuide.Instance?.Open(m_strGuideArticleID));
        ZVCUtil.SetBindFunction(m_csbtnPresetAdd, OnClickPresetAdd);
        ZVCUtil.SetBindFunction(m_csbtnClose, CloseUI);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglPresetFilter, _ => UpdatePresetData(toTop: true));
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
        (opened, UnitData, ShowsFierceInfo, NewPresetIndexFrom) = (this, unit, showFierceInfo, Count);
        m_tglPresetFilter.Select(false, bForce: true, bImmediate: true);
        m_tglOrderEdit.Select(false, bForce: true, bImmediate: true);
        ListTempPresetData.Clear();
        Object.Show();
        UpdatePresetData(toTop: true);
    }

    /// <summary>An order that is being edited is dropped.</summary>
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
    public void UpdatePresetData(bool toTop = false)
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
        foreach (var (i, toggle) in m_tglPageArray.Index())
        {
            toggle.Object.SetActive(Count >= i * m_maxSlotCountPerPage);
            toggle.Select(i == m_iCurrentPage, bForce: true, bImmediate: true);
        }

        if (toTop)
        {
            m_List.JumpTo(0);
        }
        else
        {
            m_List.Refresh();
        }
    }

    /// <summary>Draws the eye to places of a preset that have just been filled.</summary>
    public void Flash(int presetIndex, IEnumerable<int> places) =>
        cells?.Shown.FirstOrDefault(cell => cell.Preset?.presetIndex == presetIndex)?.ActivateSlotEffect(places);

    public void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem) => UpdatePresetData();

    public void OnInventoryChange(ZVMItemMiscData itemData) { }

    public void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded) { }

    protected override void OnActivated()
    {
        ZVCUIManager.RegisterInventoryObserver(this);
        UpdatePresetData();
    }

    protected override void OnDeactivated() => ZVCUIManager.UnregisterInventoryObserver(this);

    bool SuitsUnit(ZVMEquipPresetData preset) =>
        preset.Style is var style
        && (style == ZVM_UNIT_STYLE_TYPE.NUST_INVALID || style == ZVMUnitTempletBase.Find(UnitData!.m_UnitID)?.m_ZVM_UNIT_STYLE_TYPE);

    void OnClickPage(int page)
    {
        m_iCurrentPage = page;
        UpdatePresetData(toTop: true);
    }
}
