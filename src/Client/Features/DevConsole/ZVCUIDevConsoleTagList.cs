/*
 * Shows a sorted, searchable list of strings from one of three sources. The buttons, and
 * activation, hand a source to Show, which stores a sorted copy in tags; Refresh filters that copy
 * by the search text.
 */
namespace Veltrane.Client;

/// <summary>The tags and intervals by which the server opens contents.</summary>
public sealed class ZVCUIDevConsoleTagList : Component
{
    public DevConsoleLines m_Lines = null!;
    public InputField m_ifSearch = null!;
    public ZVCUIComStateButton m_btnOpenTags = null!;
    public ZVCUIComStateButton m_btnContentsTags = null!;
    public ZVCUIComStateButton m_btnIntervals = null!;

    /// <summary>
    /// The unfiltered list of the source last shown. Refresh leaves it whole, so that shortening
    /// the search text brings entries back.
    /// </summary>
    List<string> tags = [];

    protected override void OnCreated()
    {
        m_ifSearch.ValueChanged.Add(_ => Refresh());
        ZVCUtil.SetBindFunction(m_btnOpenTags, () => Show(ZVMOpenTagManager.Tags));
        ZVCUtil.SetBindFunction(m_btnContentsTags, () => Show(ZVMContentsVersionManager.CurrentTagList));
        ZVCUtil.SetBindFunction(m_btnIntervals, () => Show(ZVMTempletContainer<ZVMIntervalTemplet>.Values.Select(Describe)));
    }

    protected override void OnActivated() => Show(ZVMOpenTagManager.Tags);

    static string Describe(ZVMIntervalTemplet interval) =>
        $"{interval.StrKey}   <color=muted>{interval.GetStartDate():yyyy-MM-dd HH:mm} to {interval.GetEndDate():yyyy-MM-dd HH:mm}</color>";

    void Show(IEnumerable<string> all)
    {
        tags = [.. all.Order(StringComparer.Ordinal)];
        Refresh();
    }

    /// <summary>
    /// An empty search text is contained in any string, so it lets the whole list through.
    /// </summary>
    void Refresh() => m_Lines.Show(tags.FindAll(tag => tag.Contains(m_ifSearch.Text, StringComparison.OrdinalIgnoreCase)));
}
