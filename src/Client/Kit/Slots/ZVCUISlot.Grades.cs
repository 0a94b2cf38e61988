/*
 * Colours the frame and facet by grade. The typed overloads turn their enum into an index and pass
 * it to ShowGrade, which checks it against m_lstGradeColor and hands the colour to the overload
 * that paints. Null instead of a colour gives the neutral look.
 */
namespace Veltrane.Client;

public partial class ZVCUISlot
{
    /// <summary>Colours of the frame, by grade from N to SSR, and one above.</summary>
    public List<Color> m_lstGradeColor = [Hex(0x8794AC), Hex(0x4C8DF0), Hex(0xA46BF2), Hex(0xFFB224), Hex(0xF0524F)];

    /// <summary>An empty slot, and things without a grade.</summary>
    public Color m_colNoGrade = Hex(0x3B4A69);

    public void SetBGVisible(bool bValue) => ZVCUtil.SetGameobjectActive(m_imgBG, bValue);

    public void SetUnitBackground(ZVM_UNIT_GRADE grade) => ShowGrade((int)grade, "Unit BG undefined");

    public void SetItemBackground(ZVM_ITEM_GRADE grade) => ShowGrade((int)grade, "Item BG undefined");

    public void SetItemBackground(ZVM_EMOTICON_GRADE grade) => ShowGrade((int)grade, "Item BG undefined");

    /// <summary>Emblems stand outside the grades.</summary>
    public void SetItemBackground(ZVMItemMiscTemplet? itemTemplet)
    {
        if (itemTemplet is null)
        {
            return;
        }

        if (itemTemplet.IsEmblem())
        {
            ShowGrade(null);
        }
        else
        {
            SetItemBackground(itemTemplet.m_ZVM_ITEM_GRADE);
        }
    }

    public void SetBackGround(SKIN_GRADE grade) => ShowGrade((int)grade, "SKIN_GRADE BG undefined");

    /// <summary>0 to 4: the highest of a random reward.</summary>
    public void SetBackGround(int grade) => ShowGrade(grade, "Unit BG undefined");

    /// <summary>
    /// The enum's number is the list index, so five colours allow 0 to 4. A grade of 5 or -1 is
    /// logged and drawn like grade 0 instead of throwing.
    /// </summary>
    void ShowGrade(int grade, string complaint)
    {
        if (grade < 0 || grade >= m_lstGradeColor.Count)
        {
            Log.Error(complaint);
            grade = 0;
        }

        ShowGrade(m_lstGradeColor[grade]);
    }

    /// <summary>
    /// Without a colour the frame takes m_colNoGrade and the facet turns clear.
    /// </summary>
    void ShowGrade(Color? color)
    {
        ZVCUtil.SetImageColor(m_imgFrame, color ?? m_colNoGrade);
        ZVCUtil.SetImageColor(m_imgFacet, color ?? Palette.Clear);
    }

    /// <summary>
    /// Splits 0xRRGGBB into parts from 0 to 1: 0x4C8DF0 gives 76, 141 and 240, each divided by 255.
    /// </summary>
    static Color Hex(int rgb) => new((rgb >> 16) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f);
}
