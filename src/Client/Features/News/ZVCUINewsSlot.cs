/*
 * Fills one row of the board's list and counts its entry down. SetData runs again when the row is
 * given another entry or the selection changes; OnFrame then renews the time whenever everySecond
 * is due and reports the end through dOnTimeOut, upon which the board sorts its lists anew.
 */
namespace Veltrane.Client;

/// <summary>One entry in the list of news or notices.</summary>
public sealed class ZVCUINewsSlot : Component
{
    public ZVCUIComStateButton m_btnNews = null!;
    public Image m_imgNewsBG = null!;
    public Label m_lbNoticeTitle = null!;
    public SceneObject m_objNewsDisable = null!;
    public SceneObject m_objNewsTimeCount = null!;
    public Label m_lbNewsTimeCount = null!;
    public SceneObject m_objNewsSelect = null!;

    readonly FrameTimer everySecond = new();
    Action? dOnTimeOut;
    DateTime m_endDateTime;
    bool m_bShowEndTime;

    /// <summary>The table may also name a picture of another bundle, as <c>bundle@NAME</c>.</summary>
    public static void ShowPicture(Image image, string name) =>
        ZVCUtil.SetImageSprite(
            image,
            name.Length == 0
                ? null
                : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_zvm_ui_news_thumbnail", name, tryParseAssetName: true),
            bDisableIfSpriteNull: true
        );

    public void SetData(ZVCNewsTemplet entry, bool isSelected, Action<ZVCNewsTemplet> onClick, Action onTimeOut)
    {
        (m_endDateTime, m_bShowEndTime, dOnTimeOut) = (entry.m_DateEndUtc, entry.m_bDateAlert, onTimeOut);
        // The click is bound to this entry, not to the row, so a row used for another entry must
        // be bound again.
        ZVCUtil.SetBindFunction(m_btnNews, () => onClick(entry));
        ShowPicture(m_imgNewsBG, entry.m_TabImage);
        m_lbNoticeTitle.Text = ZVCStringTable.GetString(entry.m_Title, bSkipErrorCheck: true);
        m_objNewsTimeCount.SetActive(entry.m_bDateAlert);
        m_lbNewsTimeCount.Text = ZVCUtilString.GetTimeString(entry.m_DateEndUtc);
        m_objNewsDisable.SetActive(!isSelected);
        m_objNewsSelect.SetActive(isSelected);
    }

    protected override void OnFrame()
    {
        // Rows without a date alert neither count down nor report their end.
        if (!m_bShowEndTime || !everySecond.IsDue())
        {
            return;
        }

        m_lbNewsTimeCount.Text = ZVCUtilString.GetTimeString(m_endDateTime);
        if (ZVCSynchronizedTime.IsFinished(m_endDateTime))
        {
            // Cleared before the call, because the callback refreshes the list and may run SetData
            // on this very row; cleared afterwards, it would undo the flag of the new entry.
            m_bShowEndTime = false;
            dOnTimeOut?.Invoke();
        }
    }
}
