/*
 * Fills the tab from one unit and runs its two side views, the detail popup and the equipment
 * presets. SetData keeps the unit and the fierce flag, because the buttons need them later, and
 * passes the unit on to the child panels. Both buttons work as toggles, and each closes the
 * equipment info before it does anything else. Init must run once before that, since it prepares
 * the children and binds the buttons.
 */
namespace Veltrane.Client;

/// <summary>The first tab of a unit's file: power, stats, skills and equipment.</summary>
public sealed class ZVCUIUnitInfoInfo : Component
{
    ZVMUnitData? m_UnitData;
    bool m_bShowFierceInfo;

    /// <summary>Level, experience and power.</summary>
    public ZVCUICharInfoSummary m_Level = null!;
    public ZVCUIComStateButton m_GuideBtn = null!;
    public string m_GuideStrID = "";

    /// <summary>By stat type, from health to evasion.</summary>
    public List<ZVCUIUnitStatSlot> m_lstStatSlot = [];
    public ZVCUIComStateButton m_cbtnUnitInfoDetailPopup = null!;
    public ZVCUIUnitInfoSkillPanel m_UISkillPanel = null!;
    public UnitEquipment m_Equipment = null!;
    public ZVCUIComStateButton m_csbtnEquipPreset = null!;
    public ZVCUIEquipPreset m_EquipPreset = null!;

    public void Init()
    {
        m_UISkillPanel.Init();
        m_UISkillPanel.SetOpenPopupWhenSelected();
        m_Equipment.Init();
        m_EquipPreset.Init();
        // The guide's ID is read at the click, not here, so it may be set after Init.
        ZVCUtil.SetBindFunction(m_GuideBtn, () => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID));
        ZVCUtil.SetBindFunction(m_cbtnUnitInfoDetailPopup, OnClickDetail);
        ZVCUtil.SetBindFunction(m_csbtnEquipPreset, OnClickPreset);
    }

    public void SetData(ZVMUnitData unitData, bool bFierceInfo)
    {
        (m_UnitData, m_bShowFierceInfo) = (unitData, bFierceInfo);
        m_Level.SetData(unitData);
        m_UISkillPanel.SetData(unitData);
        m_Equipment.SetData(unitData, bFierceInfo);
        // Without stats the slots are left as they were.
        if (UnitStats.Of(unitData) is { } stats)
        {
            foreach (var (type, slot) in m_lstStatSlot.Index())
            {
                // A slot's place in the list is its stat type, so slot 0 shows type 0. Reordering
                // the list would put values under the wrong stats.
                slot.SetStat((ZVM_STAT_TYPE)type, stats, unitData);
            }
        }

        // Done even while the presets are closed, so that an open preset view follows when the
        // player leafs to another unit.
        m_EquipPreset.ChangeUnitData(unitData);
    }

    public void OpenEquipPreset()
    {
        m_Equipment.SetEnableEquipInfo(false);
        m_EquipPreset.Open(m_UnitData, m_bShowFierceInfo);
    }

    public void Clear()
    {
        m_Equipment.SetEnableEquipInfo(false);
        m_EquipPreset.CloseUI();
    }

    void OnClickDetail()
    {
        m_Equipment.SetEnableEquipInfo(false);
        if (ZVCPopupUnitInfoDetail.IsInstanceOpen)
        {
            ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        }
        else if (m_UnitData is { } unit)
        {
            ZVCPopupUnitInfoDetail.InstanceOpen(unit, ZVCPopupUnitInfoDetail.UnitInfoDetailType.normal, null);
        }
    }

    /// <summary>
    /// Three cases: an open view is closed, presets already loaded are shown at once, and otherwise
    /// they are requested with the wish to open the view.
    /// </summary>
    void OnClickPreset()
    {
        m_Equipment.SetEnableEquipInfo(false);
        if (m_EquipPreset.IsOpened())
        {
            m_EquipPreset.CloseUI();
        }
        else if (ZVCEquipPresetDataManager.HasData())
        {
            OpenEquipPreset();
        }
        else
        {
            ZVCEquipPresetDataManager.RequestPresetData(openUI: true);
        }
    }
}
