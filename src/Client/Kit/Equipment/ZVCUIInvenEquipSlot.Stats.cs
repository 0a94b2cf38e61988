/*
 * Fills the stat lines of the card. ShowStats needs m_lstStat to hold at least four lines in a
 * fixed order: 0 the main stat, 1 and 2 the options, RelicLine the hidden option. The first three
 * take their text from StatText, which uses the same index into the piece's own stats.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIInvenEquipSlot
{
    public enum eOptionType
    {
        MainStat,
        ModifiableStat,
        ExclusiveStat,
        RelicStat,
    }

    const int RelicLine = 3;

    /// <summary>The main stat, the two options, the hidden option.</summary>
    public List<EquipStatLine> m_lstStat = [];

    /// <summary>An index of no line takes the highlight away.</summary>
    public void SetHighlightOnlyOneStatColor(int index)
    {
        foreach (var (i, line) in m_lstStat.Index())
        {
            line.m_objHighlight.SetActive(i == index);
        }
    }

    void ShowStats(ZVMEquipItemData item, ZVMEquipTemplet templet)
    {
        var main = item.IsEnchantModule ? ZVCStringTable.GetString("SI_DP_STAT_SHORT_NAME_FOR_INVEN_EQUIP_ENCHANT") : StatText(item, 0);
        m_lstStat[0].Show(main, eOptionType.MainStat);
        ShowOption(item, 1, templet.m_StatGroupID);
        ShowOption(item, 2, templet.m_StatGroupID_2);
        m_lstStat[RelicLine].Object.SetActive(templet.m_bRelic);
        if (templet.m_bRelic)
        {
            m_lstStat[RelicLine].Show(ZVCUtil.GetPotentialStatText(item), eOptionType.RelicStat);
        }
    }

    void ShowOption(ZVMEquipItemData item, int index, int groupID)
    {
        var type =
            groupID == 0 || ZVMEquipTuningManager.IsChangeableStatGroup(groupID) ? eOptionType.ModifiableStat : eOptionType.ExclusiveStat;
        m_lstStat[index].Object.SetActive(groupID != 0);
        m_lstStat[index].Show(StatText(item, index), type);
    }

    /// <summary>
    /// The order of the cases matters. An index past the end of m_Stat gives an empty text, and a
    /// random stat is caught before its numbers are looked at. Value 0 with factor 0 gives the bare
    /// name, while value 0 with factor 5 goes on to the formatted text.
    /// </summary>
    static string StatText(ZVMEquipItemData item, int index) =>
        item.m_Stat.ElementAtOrDefault(index) switch
        {
            null => "",
            { type: ZVM_STAT_TYPE.NST_RANDOM } => ZVCStringTable.GetString("SI_DP_STAT_SHORT_NAME_FOR_INVEN_EQUIP_RANDOM_OPTION"),
            { stat_value: 0, stat_factor: 0 } stat => ZVCUtilString.GetStatShortName(stat.type),
            var stat when index == 0 => ZVCUIForgeTuning.GetTuningOptionStatString(stat, item, ZVMUnitStatManager.IsPercentStat(stat.type)),
            _ => ZVCUIForgeTuning.GetTuningOptionStatString(item, index),
        };
}
