/*
 * Draws one equipment set: its icon, its name with a count of parts, and up to two effects. The
 * overload that takes an id looks the set up and hands it to the full one, which does the drawing.
 */
namespace Veltrane.Client;

/// <summary>A set of equipment: its sign, how many of its parts are worn, and what all of them give.</summary>
public sealed class ZVCPopupEquipSetOptionListSlot : Component
{
    public Image m_SET_ICON = null!;
    public Label m_SET_NAME = null!;
    public Label m_STAT_TEXT_01 = null!;
    public Label m_STAT_TEXT_02 = null!;

    /// <summary>
    /// An id without a set leaves the slot as it was. A found set is drawn as active with none
    /// worn, so one of four parts reads "(0/4)".
    /// </summary>
    public void SetData(int setOptionID)
    {
        if (ZVMItemEquipSetOptionTemplet.Find(setOptionID) is { } set)
        {
            SetData(set, 0, isActive: true);
        }
    }

    public void SetData(ZVMItemEquipSetOptionTemplet? set, int wornCount, bool isActive)
    {
        m_SET_ICON.Sprite = ZVCUtil.GetSpriteEquipSetOptionIcon(set);
        m_SET_NAME.Text = set is null
            ? ZVCStringTable.GetString("SI_EQUIP_NO_SET")
            : $"{ZVCStringTable.GetString(set.m_EquipSetName)} ({wornCount}/{set.m_EquipSetPart})";
        m_STAT_TEXT_01.Text = set is null ? "" : Effect(set.m_StatType_1, set.m_StatRate_1, set.m_StatValue_1);
        m_STAT_TEXT_02.Text = set is null ? "" : Effect(set.m_StatType_2, set.m_StatRate_2, set.m_StatValue_2);
        m_STAT_TEXT_01.Color = m_STAT_TEXT_02.Color = isActive ? Palette.Good : Palette.Muted;
    }

    /// <summary>
    /// A stat of type NST_RANDOM is not described; its line stays blank.
    /// </summary>
    static string Effect(ZVM_STAT_TYPE type, float rate, float value) =>
        type == ZVM_STAT_TYPE.NST_RANDOM ? "" : ZVMItemManager.GetSetOptionDescription(type, rate, value);
}
