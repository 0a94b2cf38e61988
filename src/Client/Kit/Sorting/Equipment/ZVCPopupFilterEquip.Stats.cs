/*
 * Runs the row of stat chips in the equipment filter. The answers live in the options of the list
 * m_ssActive, not in the popup, and each chip is drawn from them by ShowChoices. A click goes to
 * OpenStatPopup, and both picking and emptying end in OnStatFilterOptionChanged, which writes the
 * value and switches the option Equip_Stat. NST_RANDOM stands for no stat and 0 for no set.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client;

// Four chips ask for a main stat, two options and a set. An empty one opens a list to pick from; a filled one is emptied.
public sealed partial class ZVCPopupFilterEquip
{
    /// <summary>
    /// Index of the set chip in SlotTitles and statSlots; the slots below it are stats.
    /// </summary>
    const int SetSlot = 3;

    /// <summary>
    /// The order fixes the slot numbers that Stat and SetSlot rely on.
    /// </summary>
    static readonly string[] SlotTitles =
    [
        "SI_PF_FILTER_EQUIP_TYPE_STAT_MAIN",
        "SI_PF_FILTER_EQUIP_TYPE_STAT_SUB1",
        "SI_PF_FILTER_EQUIP_TYPE_STAT_SUB2",
        "SI_PF_FILTER_EQUIP_TYPE_STAT_SET",
    ];

    readonly List<FilterChip> statSlots = [];

    ZVMItemEquipSetOptionTemplet? AskedSet => ZVMItemEquipSetOptionTemplet.Find(m_ssActive.FilterStatType_SetOptionID);

    protected override void ShowChoices()
    {
        base.ShowChoices();
        foreach (var (i, slot) in statSlots.Index())
        {
            var key = i == SetSlot ? "SI_PF_SORT_EQUIP_SET_OPTION" : "SI_PF_FILTER_EQUIP_OPTION_SEARCH";
            var invitation = string.Format(ZVCStringTable.GetString(key), ZVCStringTable.GetString(SlotTitles[i]));
            slot.SetData(Asked(i) ?? invitation, i == SetSlot && AskedSet is { } set ? ZVCUtil.GetSpriteEquipSetOptionIcon(set) : null);
            slot.Mark(Asked(i) is not null);
        }
    }

    /// <summary>
    /// Emptied before the base resets, so that whatever the base then draws or reports finds no
    /// stat or set asked for.
    /// </summary>
    protected override void OnClickReset()
    {
        (Stat(0), Stat(1), Stat(2), m_ssActive.FilterStatType_SetOptionID) = (NST_RANDOM, NST_RANDOM, NST_RANDOM, 0);
        base.OnClickReset();
    }

    /// <summary>
    /// Chips are added in the order of SlotTitles, so a chip's index in statSlots is its slot
    /// number. Each handler captures its own i.
    /// </summary>
    void AddStatSlots(FilterRow row) => statSlots.AddRange(SlotTitles.Select((_, i) => row.AddChip($"Stat{i + 1}", _ => OpenStatPopup(i))));

    /// <summary>
    /// Returns a reference into the active list's options, so assigning to it changes the list's
    /// filter. Any slot other than 0 or 1 yields the third stat; SetSlot must therefore be handled
    /// before calling it.
    /// </summary>
    ref ZVM_STAT_TYPE Stat(int slot) =>
        ref slot == 0
            ? ref m_ssActive.FilterStatType_01
            : ref slot == 1 ? ref m_ssActive.FilterStatType_02 : ref m_ssActive.FilterStatType_03;

    /// <summary>The name of what the slot asks for; null for nothing.</summary>
    string? Asked(int slot) =>
        slot != SetSlot ? (Stat(slot) == NST_RANDOM ? null : ZVCUtilString.GetStatShortName(Stat(slot)))
        : AskedSet is { } set ? ZVCStringTable.GetString(set.m_EquipSetName)
        : null;

    void OpenStatPopup(int slot)
    {
        if (Asked(slot) is not null)
        {
            // Both empty values are passed; the slot decides which one is written.
            OnStatFilterOptionChanged(NST_RANDOM, 0, slot);
            return;
        }

        // Opening the list chooses nothing yet, so the chips are drawn again from the stored
        // answers.
        ShowChoices();
        m_subFilter?.Open(ZVCStringTable.GetString(SlotTitles[slot]), slot == SetSlot ? Sets() : Stats(slot));
    }

    /// <summary>
    /// No entry is marked, since this list opens only while no set is asked for.
    /// </summary>
    IEnumerable<FilterPickList.Entry> Sets() =>
        ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>
            .Values.Where(static set => set.UseFilter && ZVMOpenTagManager.IsOpened(set.m_OpenTag))
            .Select(set => new FilterPickList.Entry(
                ZVCStringTable.GetString(set.m_EquipSetName),
                ZVCUtil.GetSpriteEquipSetOptionIcon(set),
                IsMarked: false,
                () => OnStatFilterOptionChanged(NST_RANDOM, set.m_EquipSetID, SetSlot)
            ));

    /// <summary>
    /// A stat asked for in any slot is marked and has no action, so the same stat cannot be picked
    /// twice.
    /// </summary>
    IEnumerable<FilterPickList.Entry> Stats(int slot) =>
        ZVCStatInfoTemplet
            .Values.Where(static stat => stat is { UseFilter: true, StatType: not NST_RANDOM })
            .Select(static stat => stat.StatType)
            .Select(stat => new FilterPickList.Entry(
                ZVCUtilString.GetStatShortName(stat),
                null,
                IsMarked: IsAsked(stat),
                IsAsked(stat) ? null : () => OnStatFilterOptionChanged(stat, 0, slot)
            ));

    /// <summary>
    /// NST_RANDOM would match any empty slot, which is why Stats leaves it out beforehand.
    /// </summary>
    bool IsAsked(ZVM_STAT_TYPE stat) => stat == Stat(0) || stat == Stat(1) || stat == Stat(2);

    void OnStatFilterOptionChanged(ZVM_STAT_TYPE statType, int setOptionID, int slot)
    {
        m_subFilter?.Close();
        if (slot == SetSlot)
        {
            m_ssActive.FilterStatType_SetOptionID = setOptionID;
        }
        else
        {
            Stat(slot) = statType;
        }

        // Equip_Stat stays on while any slot is filled. With a main stat and a set chosen,
        // emptying the stat keeps it on; emptying the set as well turns it off.
        Choose(ZVCEquipSortSystem.eFilterOption.Equip_Stat, Enumerable.Range(0, statSlots.Count).Any(i => Asked(i) is not null));
    }
}
