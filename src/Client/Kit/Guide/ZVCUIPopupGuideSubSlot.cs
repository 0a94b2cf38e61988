/*
 * Slides an article row open and shut by changing its preferred height a little each frame. Init
 * stores the full height and starts the row shut and hidden, OnActive sets the direction, and
 * OnFrame does the moving and hides the row once it is shut.
 */
namespace Veltrane.Client;

/// <summary>An entry below a category, which slides open and shut.</summary>
public sealed class ZVCUIPopupGuideSubSlot : Component
{
    /// <summary>Units per frame.</summary>
    const float fActiveSpeed = 10;
    const float ClosedAlpha = 0.6f;

    float m_fMaxHeight;
    bool isOpen;

    public Label m_TEXT = null!;
    public SceneObject? m_SELECTED;
    public ZVCUIComStateButton m_BUTTON_CONTENT = null!;
    public LayoutElement m_LayoutElement = null!;

    public delegate void OnClicked(string articleID, int page);

    public string ARTICLE_ID { get; private set; } = "";

    /// <summary>
    /// The height set in the layout is taken as the maximum before it is zeroed, so call this once
    /// per row: a second call would take the current height as the maximum.
    /// </summary>
    public void Init(string title, string articleID, OnClicked? clicked)
    {
        (m_TEXT.Text, ARTICLE_ID) = (title, articleID);
        (m_fMaxHeight, m_LayoutElement.PreferredHeight) = (m_LayoutElement.PreferredHeight, 0);
        m_SELECTED?.Hide();
        Object.Hide();
        ZVCUtil.SetBindFunction(m_BUTTON_CONTENT, () => clicked?.Invoke(ARTICLE_ID, 0));
    }

    public bool OnSelected(string articleID)
    {
        m_BUTTON_CONTENT.Select(articleID == ARTICLE_ID, bForce: true);
        return articleID == ARTICLE_ID;
    }

    public void OnSelectedObject(string articleID) => m_SELECTED?.SetActive(articleID == ARTICLE_ID);

    public void OnActive(bool Active)
    {
        isOpen = Active;
        m_TEXT.Color = Color.White.WithAlpha(Active ? 1 : ClosedAlpha);
        // Needed for closing too, since the row must stay visible while it shrinks; OnFrame hides
        // it at the end.
        Object.Show();
    }

    protected override void OnFrame()
    {
        // The clamp makes the last step land exactly on an end, which the comparison with 0 relies
        // on. A row 64 high opens as 10, 20 up to 60, then 64, and shuts as 54, 44 down to 4, then
        // 0.
        m_LayoutElement.PreferredHeight = Math.Clamp(
            m_LayoutElement.PreferredHeight + (isOpen ? fActiveSpeed : -fActiveSpeed),
            0,
            m_fMaxHeight
        );
        if (!isOpen && m_LayoutElement.PreferredHeight == 0)
        {
            Object.Hide();
        }
    }
}
