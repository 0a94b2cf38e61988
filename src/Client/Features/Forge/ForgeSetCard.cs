namespace Veltrane.Client;

/// <summary>A set with what it gives, and how many of its parts the wearer has.</summary>
public sealed class ForgeSetCard : Component
{
    public SceneObject m_objSet = null!;
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public Label m_lbEffects = null!;
    public Label m_lbNone = null!;

    public static string NameOf(int setID) =>
        ZVMItemEquipSetOptionTemplet.Find(setID) is { } set ? ZVCStringTable.GetString(set.m_EquipSetName) : "-";

    /// <param name="otherwise">Stands there where there is no such set.</param>
    public void SetData(int setID, int matching, string otherwise)
    {
        var set = ZVMItemEquipSetOptionTemplet.Find(setID);
        m_objSet.SetActive(set is not null);
        m_lbNone.Text = set is null ? otherwise : "";
        if (set is not null)
        {
            m_imgIcon.Sprite = ZVCUtil.GetSpriteEquipSetOptionIcon(set);
            m_lbName.Text = $"{NameOf(setID)} ({matching}/{set.m_EquipSetPart})";
            m_lbEffects.Text =
                Line(set.m_StatType_1, set.m_StatRate_1, set.m_StatValue_1) + Line(set.m_StatType_2, set.m_StatRate_2, set.m_StatValue_2);
        }

        static string Line(ZVM_STAT_TYPE type, float rate, float value) =>
            type == ZVM_STAT_TYPE.NST_RANDOM ? "" : ZVMItemManager.GetSetOptionDescription(type, rate, value) + "\n";
    }
}
