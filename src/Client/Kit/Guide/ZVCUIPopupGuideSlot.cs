/*
 * Holds a category's articles as data and makes their rows only when the category unfolds or one
 * of its articles is selected. A change of the toggle runs OnValueChange, which colours the title
 * and has OnActiveChild slide the rows open or shut. SetArticles must come before either, since it
 * supplies the function that makes the rows.
 */
namespace Veltrane.Client;

/// <summary>A category in the guide's list; it unfolds its articles.</summary>
public sealed class ZVCUIPopupGuideSlot : Component
{
    readonly List<ZVCUIPopupGuideSubSlot> m_lstSubSlot = [];
    IReadOnlyList<ZVCGuideManualTempletData> articles = [];
    Func<ZVCGuideManualTempletData, ZVCUIPopupGuideSubSlot> make = null!;

    public Label m_TEXT = null!;
    public ZVCUIComToggle m_Toggle = null!;

    public void Init(string title, ZVCUIComToggleGroup toggleGroup)
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_Toggle, OnValueChange);
        m_TEXT.Text = title;
        m_Toggle.SetToggleGroup(toggleGroup);
    }

    /// <param name="makeRow">Called when the category first unfolds: all rows at once would hold up the guide's opening.</param>
    public void SetArticles(
        IReadOnlyList<ZVCGuideManualTempletData> itsArticles,
        Func<ZVCGuideManualTempletData, ZVCUIPopupGuideSubSlot> makeRow
    ) => (articles, make) = (itsArticles, makeRow);

    public void AddSubSlot(ZVCUIPopupGuideSubSlot child) => m_lstSubSlot.Add(child);

    public void Clear()
    {
        m_lstSubSlot.ForEach(static row => row.Object.Destroy());
        m_lstSubSlot.Clear();
    }

    /// <summary>
    /// Searches the data and not the rows, so it also answers for a category that has never
    /// unfolded.
    /// </summary>
    public bool HasChild(string ARTICLE_ID) => articles.Any(article => article.ARTICLE_ID == ARTICLE_ID);

    public bool SelectSubSlot(string ARTICLE_ID)
    {
        var isHere = HasChild(ARTICLE_ID);
        // The rows must exist before the loop below, or the chosen article would have no row to
        // mark.
        if (isHere)
        {
            MakeRows();
        }

        m_lstSubSlot.ForEach(row => row.OnSelected(ARTICLE_ID));
        m_Toggle.Select(isHere);
        return isHere;
    }

    public void OnActiveChild(bool bActive)
    {
        // Folding makes no rows, so a category that was never unfolded has nothing to shut.
        if (bActive)
        {
            MakeRows();
        }

        m_lstSubSlot.ForEach(row => row.OnActive(bActive));
    }

    void MakeRows()
    {
        // Existing rows are kept; only after Clear are they made again.
        foreach (var article in m_lstSubSlot.Count == 0 ? articles : [])
        {
            AddSubSlot(make(article));
            // The count already includes the new row, so the rows follow their category in order:
            // with the category at 4, three articles land at 5, 6 and 7.
            m_lstSubSlot[^1].Object.SiblingIndex = Object.SiblingIndex + m_lstSubSlot.Count;
        }
    }

    void OnValueChange(bool bVal)
    {
        m_TEXT.Color = bVal ? ZVCUtil.GetColor("#011B3B") : Color.White;
        OnActiveChild(bVal);
    }
}
