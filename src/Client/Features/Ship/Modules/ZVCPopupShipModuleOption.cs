/*
 * Lists stat ranges in two columns, one for each slot group of the module's templet. Open does
 * nothing without a templet. Fill adds copies of m_pfbSlot and records them in m_lstSlots, from
 * which CloseInternal destroys them, so that the next Open does not add to old rows.
 */
namespace Veltrane.Client;

/// <summary>Every stat that the sockets of a module can draw, with its range.</summary>
[ScreenLayout("ab_ui_zvm_ui_ship_info", "ZVM_UI_POPUP_SHIP_MODULE_OPTION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShipModuleOption : Popup<ZVCPopupShipModuleOption>
{
    readonly List<ZVCPopupEquipOptionListSlot> m_lstSlots = [];

    public ZVCPopupEquipOptionListSlot m_pfbSlot = null!;
    public SceneObject m_trOption_01 = null!;
    public SceneObject m_trOption_02 = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public PointerTriggers m_etBG = null!;

    public void Open(ZVMUnitData ship, int moduleIndex)
    {
        if (ZVMShipManager.GetModuleTemplet(ship, moduleIndex) is { } row)
        {
            Fill(m_trOption_01, row.Slot1Id);
            Fill(m_trOption_02, row.Slot2Id);
            UIOpened();
        }
    }

    public override void CloseInternal()
    {
        m_lstSlots.ForEach(static slot => slot.Object.DestroyNow());
        m_lstSlots.Clear();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        Bind(m_btnOk, Close, HotkeyEventType.Confirm);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }

    /// <summary>A stat that several groups give has the range of them all.</summary>
    void Fill(SceneObject column, int passiveGroupId)
    {
        // A group that is not found counts as empty and adds no rows.
        var passives = ZVMShipModuleGroupTemplet.GetPassiveListsByGroupId(passiveGroupId) ?? [];
        var stats = passives.SelectMany(static passive => ZVMShipModuleGroupTemplet.GetStatListsByGroupId(passive.StatGroupId) ?? []);
        foreach (var rows in stats.GroupBy(static stat => stat.StatType))
        {
            // Each end comes from the row with the lowest or highest sum of value and factor: rows
            // of 5 to 10 and 8 to 20, with factors of 0, give 5 and 20. A group from GroupBy has
            // at least one row, so neither search gives null.
            var (type, least, most) = (
                rows.Key,
                rows.MinBy(static row => row.MinStatValue + row.MinStatFactor)!,
                rows.MaxBy(static row => row.MaxStatValue + row.MaxStatFactor)!
            );
            // For a stat whose name reverses, a top end below zero swaps the ends: a range of -10
            // to -3 puts the text for -3 first.
            var isReversed = ZVCUtilString.IsNameReversedIfNegative(type) && (most.MaxStatValue < 0 || most.MaxStatFactor < 0);
            var low = ZVCUtilString.GetShipModuleStatValue(type, least.MinStatValue, least.MinStatFactor);
            var high = ZVCUtilString.GetShipModuleStatValue(type, most.MaxStatValue, most.MaxStatFactor);
            m_lstSlots.Add(m_pfbSlot.Copy(column));
            m_lstSlots[^1].SetData(ZVCUtilString.GetStatShortName(type, isReversed), isReversed ? $"{high} ~ {low}" : $"{low} ~ {high}");
        }
    }
}
