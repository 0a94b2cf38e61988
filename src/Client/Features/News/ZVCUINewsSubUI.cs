/*
 * Shows the selected entry in full, or a message chosen by tab when there is none. SetData writes
 * the time left at once and OnFrame renews it; that an entry has ended is reported by its row in
 * the list, not here.
 */
namespace Veltrane.Client;

/// <summary>An entry of the news in full.</summary>
public sealed class ZVCUINewsSubUI : Component
{
    public SceneObject m_objEntry = null!;
    public Image m_imgThumbnail = null!;
    public SceneObject m_objTimeCount = null!;
    public Label m_lbTimeCount = null!;
    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_objEmpty = null!;
    public Label m_lbEmpty = null!;

    readonly FrameTimer everySecond = new();
    DateTime m_endDateTime;

    public void SetData(eNewsFilterType filterType, ZVCNewsTemplet? entry)
    {
        m_objEntry.SetActive(entry is not null);
        m_objEmpty.SetActive(entry is null);
        if (entry is null)
        {
            m_lbEmpty.Text = ZVCStringTable.GetString(
                filterType == eNewsFilterType.NEWS ? "SI_DP_NEWS_DOES_NOT_HAVE_NEWS" : "SI_DP_NEWS_DOES_NOT_HAVE_NOTICE"
            );
            return;
        }

        ZVCUINewsSlot.ShowPicture(m_imgThumbnail, entry.m_BannerImage);
        m_lbTitle.Text = ZVCStringTable.GetString(entry.m_Title, bSkipErrorCheck: true);
        m_lbDesc.Text = ZVCStringTable.GetString(entry.m_Contents, bSkipErrorCheck: true);
        m_objTimeCount.SetActive(entry.m_bDateAlert);
        // Set before ShowTimeLeft, which reads it; otherwise the label would show the previous
        // entry's time until the next tick.
        m_endDateTime = entry.m_DateEndUtc;
        ShowTimeLeft();
    }

    protected override void OnFrame()
    {
        // An entry without a date alert has its counter hidden, and so skips the update.
        if (m_objTimeCount.IsActive && everySecond.IsDue())
        {
            ShowTimeLeft();
        }
    }

    void ShowTimeLeft() => m_lbTimeCount.Text = ZVCUtilString.GetTimeString(m_endDateTime);
}
