namespace Veltrane.Client;

/// <summary>Every stat that the random options of a piece can roll, with its range.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_EQUIP_OPTION_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEquipOptionList : ListPopup<ZVCPopupEquipOptionList>
{
    /// <summary>One for each option, in a column of its own.</summary>
    public List<ScrollView> m_lstList = [];

    public ZVCPopupEquipOptionListSlot m_pbfZVCPopupEquipOptionListSlot = null!;

    public override string MenuName => "옵션 목록";

    /// <summary>The smaller number comes first, also where the name turns the sign.</summary>
    public static (string Name, string Range) Describe(ZVMEquipRandomStatTemplet stat)
    {
        var isPercent = ZVCUIForgeTuning.IsPercentStat(stat);
        var (least, most) =
            isPercent && !ZVMUnitStatManager.IsPercentStat(stat.m_StatType)
                ? (stat.m_MinStatRate, stat.m_MaxStatRate)
                : (stat.m_MinStatValue, stat.m_MaxStatValue);
        var isTurned = most < 0 && ZVCUtilString.IsNameReversedIfNegative(stat.m_StatType);
        (least, most) = isTurned ? (-most, -least) : (least, most);
        var range = isPercent ? $"{ZVCUtilString.ThreeDecimals(least):0.0%}~{ZVCUtilString.ThreeDecimals(most):0.0%}" : $"{least}~{most}";
        return (ZVCUtilString.GetStatShortName(stat.m_StatType, isTurned), range);
    }

    /// <param name="options">Bits: 1 for the first option, 2 for the second.</param>
    public void Open(ZVMEquipItemData? piece, int options, string desc)
    {
        if (options == 0 || ZVMEquipTemplet.Find(piece?.m_ItemEquipID ?? 0) is not { } kind)
        {
            return;
        }

        Object.Show();
        m_lbDesc.Text = desc;
        foreach (var (i, list) in m_lstList.Index())
        {
            list.Object.Parent?.SetActive((options & (1 << i)) != 0);
            foreach (var (name, range) in kind.StatGroups[i]?.Values.Select(Describe) ?? [])
            {
                AddRow(m_pbfZVCPopupEquipOptionListSlot, list).SetData(name, range);
            }
        }

        UIOpened();
    }
}
