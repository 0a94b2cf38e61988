/*
 * Fills a guide page with a row for each stat of its type that is marked for the guide. GuidePages
 * calls SetData whenever the page comes into view and Clear before it closes the layout.
 */
namespace Veltrane.Client;

/// <summary>A page of the guide that explains the stats of one kind.</summary>
public sealed class ZVCUIPopupGuideStatInfo : Component
{
    readonly List<ZVCUIStatInfoSlot> m_lstVisibleSlot = [];

    public ScrollView m_Scroll = null!;
    public Label m_Title = null!;
    public STAT_TYPE m_Type;

    public void SetData()
    {
        // The first row's category stands for its whole group; empty groups are passed over so
        // that rows[0] exists.
        var group = ZVCStatInfoTemplet.Groups.Values.FirstOrDefault(rows => rows.Count > 0 && rows[0].Category_Type == m_Type);
        // Rows already there are kept, so showing the page again does not double them. With no
        // stat to show, the title stays untouched as well.
        if (m_lstVisibleSlot.Count > 0 || group?.FindAll(static stat => stat.m_bShowGuide) is not { Count: > 0 } shown)
        {
            return;
        }

        m_Title.Text = ZVCStringTable.GetString(shown[0].Stat_Category_Name);
        foreach (var stat in shown)
        {
            if (ZVCUIStatInfoSlot.GetNewInstance(m_Scroll.Content) is { } row)
            {
                row.SetData(ZVCStringTable.GetString(stat.Stat_Name), ZVCStringTable.GetString(stat.Stat_Desc));
                row.Object.Show();
                m_lstVisibleSlot.Add(row);
            }
        }

        m_Scroll.VerticalPosition = 1;
    }

    public void Clear()
    {
        m_lstVisibleSlot.ForEach(static row => row.DestoryInstance());
        // Emptied so that a later SetData fills the page again.
        m_lstVisibleSlot.Clear();
    }
}
