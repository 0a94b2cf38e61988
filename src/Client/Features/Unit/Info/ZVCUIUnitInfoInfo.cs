namespace Veltrane.Client;

/// <summary>The first tab of a unit's file: power, stats, skills and equipment.</summary>
public sealed class ZVCUIUnitInfoInfo : Component
{
    ZVMUnitData? m_UnitData;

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

    public void Init()
    {
        m_UISkillPanel.Init();
        m_UISkillPanel.SetOpenPopupWhenSelected();
        m_Equipment.Init();
        ZVCUtil.SetBindFunction(m_GuideBtn, () => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID));
        ZVCUtil.SetBindFunction(m_cbtnUnitInfoDetailPopup, OnClickDetail);
        ZVCUtil.SetBindFunction(m_csbtnEquipPreset, OnClickPreset);
    }

    public void SetData(ZVMUnitData unitData, bool bFierceInfo)
    {
        m_UnitData = unitData;
        m_Level.SetData(unitData);
        m_UISkillPanel.SetData(unitData);
        m_Equipment.SetData(unitData, bFierceInfo);
        if (GrowthFigures.StatsOf(unitData) is { } stats)
        {
            foreach (var (type, slot) in m_lstStatSlot.Index())
            {
                slot.SetStat((ZVM_STAT_TYPE)type, stats, unitData);
            }
        }

        // TODO(ZVCUIEquipPreset): ChangeUnitData
    }

    public void OpenEquipPreset(List<ZVMEquipPresetData>? presetDatas)
    {
        m_Equipment.SetEnableEquipInfo(false);
        // TODO(ZVCUIEquipPreset): Open for the unit, with the list and the boss battle's marks
    }

    // TODO(ZVCUIEquipPreset): Close
    public void Clear() => m_Equipment.SetEnableEquipInfo(false);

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

    void OnClickPreset()
    {
        // TODO(ZVCUIEquipPreset): an open panel closes instead
        if (ZVCEquipPresetDataManager.HasData())
        {
            OpenEquipPreset(null);
        }
        else
        {
            ZVCEquipPresetDataManager.RequestPresetData(openUI: true);
        }
    }
}
