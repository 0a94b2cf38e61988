namespace Veltrane.Client;

/// <summary>A category in the guide's list; it unfolds its articles.</summary>
public sealed class ZVCUIPopupGuideSlot : Component
{
    readonly List<ZVCUIPopupGuideSubSlot> m_lstSubSlot = [];

    public Label m_TEXT = null!;
    public ZVCUIComToggle m_Toggle = null!;

    public void Init(string title, ZVCUIComToggleGroup toggleGroup)
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_Toggle, OnValueChange);
        m_TEXT.Text = title;
        m_Toggle.SetToggleGroup(toggleGroup);
    }

    public void AddSubSlot(ZVCUIPopupGuideSubSlot child) => m_lstSubSlot.Add(child);

    public void Clear()
    {
        m_lstSubSlot.ForEach(static row => row.Object.Destroy());
        m_lstSubSlot.Clear();
    }

    public bool HasChild(string ARTICLE_ID) => m_lstSubSlot.Exists(row => row.ARTICLE_ID == ARTICLE_ID);

    public bool SelectSubSlot(string ARTICLE_ID)
    {
        m_lstSubSlot.ForEach(row => row.OnSelected(ARTICLE_ID));
        var isHere = HasChild(ARTICLE_ID);
        m_Toggle.Select(isHere);
        return isHere;
    }

    public void OnActiveChild(bool bActive) => m_lstSubSlot.ForEach(row => row.OnActive(bActive));

    void OnValueChange(bool bVal)
    {
        m_TEXT.Color = bVal ? ZVCUtil.GetColor("#011B3B") : Color.White;
        OnActiveChild(bVal);
    }
}
