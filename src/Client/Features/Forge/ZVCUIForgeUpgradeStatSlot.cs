/*
 * Compares one line of a piece with the same line after the upgrade. SetData takes the row's
 * index, which serves both as STAT_SLOT_TYPE and as the index of the stat, and remembers the piece
 * for a later click. A line without a settled stat shows no values and offers the detail button,
 * from which OnClickDetail opens the list of options or of sets. InitUI connects the buttons and
 * is needed before they respond.
 */
namespace Veltrane.Client;

/// <summary>A line of a piece before and after its upgrade: the main stat, an option or the set.</summary>
public sealed class ZVCUIForgeUpgradeStatSlot : Component
{
    ZVMEquipItemData? m_PrevEquipData;
    STAT_SLOT_TYPE m_IDX;

    public Label m_lbOptionType = null!;
    public Label m_lbOptionName = null!;
    public Label m_lbPrevStat = null!;
    public SceneObject m_objArrow = null!;
    public Label m_lbNextStat = null!;
    public ZVCUIComStateButton m_btnInfo = null!;
    public ZVCUIComStateButton m_btnWarning = null!;
    public ZVCUIComStateButton m_btnDetail = null!;

    /// <summary>
    /// The order is part of the logic: the row index is cast to this type, and the value goes back
    /// as an int to GetStat's counterpart, the option list.
    /// </summary>
    enum STAT_SLOT_TYPE
    {
        MAIN,
        SUB_01,
        SUB_02,
        SET,
    }

    public void InitUI()
    {
        m_btnInfo.PointerDown.Add(OnPressInfoTooltip);
        m_btnWarning.PointerDown.Add(OnPressWarningTooltip);
        ZVCUtil.SetBindFunction(m_btnDetail, OnClickDetail);
    }

    public void SetData(int idx, ZVMEquipItemData prevEquipData, ZVMEquipItemData nextEquipData)
    {
        (m_IDX, m_PrevEquipData) = ((STAT_SLOT_TYPE)idx, prevEquipData);
        // A missing stat and one still marked NST_RANDOM both become null, which the rest of the
        // method treats as not settled.
        var stat = prevEquipData.GetStat(idx) is { type: not ZVM_STAT_TYPE.NST_RANDOM } rolled ? rolled : null;
        // The set line is shown whatever the stats are. With two entries in m_Stat, rows 0 and 1
        // appear and row 2 is hidden.
        Object.SetActive(m_IDX == STAT_SLOT_TYPE.SET || idx < prevEquipData.m_Stat.Count);
        m_btnWarning.Object.SetActive(m_IDX == STAT_SLOT_TYPE.MAIN);
        m_btnInfo.Object.SetActive(m_IDX != STAT_SLOT_TYPE.MAIN && stat is not null);
        m_btnDetail.Object.SetActive(stat is null);
        m_lbOptionType.Text = GetOptionType(m_IDX);
        // A settled stat gives its own name, chosen with regard to a negative value; a set line
        // gives the name of its set if it has one; all else gets the succession text.
        m_lbOptionName.Text =
            stat is not null ? ZVCUtilString.GetStatShortName(stat.type, stat.stat_value < 0 || stat.stat_factor < 0)
            : m_IDX == STAT_SLOT_TYPE.SET && prevEquipData.m_SetOptionId > 0 ? ForgeSetCard.NameOf(prevEquipData.m_SetOptionId)
            : ZVCUtilString.GET_STRING_FACTORY_UPGRADE_OPTION_SUCCESSION;
        m_lbPrevStat.Text = ValueText(stat, prevEquipData.m_EnchantLevel);
        m_lbNextStat.Text = stat is null ? "" : ValueText(nextEquipData.GetStat(idx), nextEquipData.m_EnchantLevel);
        m_objArrow.SetActive(m_lbPrevStat.Text.Length > 0);
    }

    static string GetOptionType(STAT_SLOT_TYPE idx) =>
        idx switch
        {
            STAT_SLOT_TYPE.MAIN => ZVCUtilString.GET_STRING_EQUIP_OPTION_MAIN,
            STAT_SLOT_TYPE.SUB_01 => ZVCUtilString.GET_STRING_EQUIP_OPTION_1,
            STAT_SLOT_TYPE.SUB_02 => ZVCUtilString.GET_STRING_EQUIP_OPTION_2,
            _ => ZVCUtilString.GET_STRING_EQUIP_OPTION_SET,
        };

    static void OnPressInfoTooltip(PointerEventData e) =>
        ZVCUITooltip.Instance?.Open("", ZVCUtilString.GET_STRING_FACTORY_UPGRADE_MAIN_SUB_TOOLTIP, e.Position);

    static void OnPressWarningTooltip(PointerEventData e) =>
        ZVCUITooltip.Instance?.Open("", ZVCUtilString.GET_STRING_FACTORY_UPGRADE_MAIN_OPTION_TOOLTIP, e.Position);

    static string ValueText(EQUIP_ITEM_STAT? stat, int enchantLevel)
    {
        // Zero in both base fields means no value, and the empty text also hides the arrow in
        // SetData.
        if (stat is null or { stat_value: 0, stat_factor: 0 })
        {
            return "";
        }

        // A factor takes precedence over a flat value, and the growth per level is added to
        // either. A value of 100 with 5 per level at level 10 gives 150; a factor of 0.1 with 0.01
        // per level at level 5 gives 0.15, shown as 15.0%.
        var value = (stat.stat_factor != 0 ? stat.stat_factor : stat.stat_value) + (stat.stat_level_value * enchantLevel);
        // For these types the name already expresses the negative, so a minus sign would say it
        // twice.
        value = ZVCUtilString.IsNameReversedIfNegative(stat.type) ? MathF.Abs(value) : value;
        // Flat numbers carry their sign: 150 becomes +150, -20 stays -20, and 0 gives an empty
        // text.
        return stat.stat_factor != 0 || ZVMUnitStatManager.IsPercentStat(stat.type)
            ? $"{ZVCUtilString.ThreeDecimals(value):0.0%}"
            : $"{value:+#;-#;''}";
    }

    void OnClickDetail()
    {
        if (m_IDX == STAT_SLOT_TYPE.SET)
        {
            ZVCPopupEquipSetOptionList.Instance?.Open(m_PrevEquipData, "");
        }
        else
        {
            ZVCPopupEquipOptionList.Instance?.Open(m_PrevEquipData, (int)m_IDX, "");
        }
    }
}
