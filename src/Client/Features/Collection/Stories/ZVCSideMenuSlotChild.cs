/*
 * Slides a menu entry open or shut by changing its layout's preferred height a step a frame. Init
 * stores the full height and leaves the entry hidden at 0. OnActive only sets the direction and
 * shows the object; OnFrame does the moving.
 */
namespace Veltrane.Client;

/// <summary>An entry of a side menu, which slides out from under its category.</summary>
public sealed class ZVCSideMenuSlotChild : Component
{
    const float ClosingOpacity = 0.6f;

    Action<string>? dOnClicked;
    float m_fMaxHeight;
    bool isOpen;

    public Label m_TEXT = null!;
    public SceneObject m_SELECTED = null!;
    public SceneObject m_LOCK = null!;
    public ZVCUIComStateButton m_BUTTON_CONTENT = null!;
    public LayoutElement m_Layout = null!;

    /// <summary>Units a frame.</summary>
    public float fActiveSpeed = 10;

    public string KEY { get; private set; } = "";

    /// <summary>
    /// Call it once: it takes the full height from the layout before setting that to 0, so a second
    /// call on a shut entry would store 0 as the limit.
    /// </summary>
    public void Init(string title, string key, Action<string> clicked)
    {
        (m_TEXT.Text, KEY, dOnClicked) = (title, key, clicked);
        (m_fMaxHeight, m_Layout.PreferredHeight) = (m_Layout.PreferredHeight, 0);
        m_SELECTED.Hide();
        Object.Hide();
        ZVCUtil.SetBindFunction(m_BUTTON_CONTENT, () => dOnClicked?.Invoke(KEY));
    }

    public void Lock(bool isLocked)
    {
        m_LOCK.SetActive(isLocked);
        m_BUTTON_CONTENT.SetLock(isLocked);
    }

    public void OnSelected(string key) => m_SELECTED.SetActive(KEY == key);

    /// <summary>Slides on from wherever the last slide has come to.</summary>
    public void OnActive(bool Active)
    {
        isOpen = Active;
        m_TEXT.Color = Palette.Text with { A = Active ? 1 : ClosingOpacity };
        Object.Show();
    }

    protected override void OnFrame()
    {
        // With a full height of 45 and a speed of 10, opening goes 10, 20, 30, 40, 45.
        var height = Math.Clamp(m_Layout.PreferredHeight + (isOpen ? fActiveSpeed : -fActiveSpeed), 0, m_fMaxHeight);
        m_Layout.PreferredHeight = height;
        // Clamp returns exactly 0 at the lower end, so the comparison holds.
        if (height == 0 && !isOpen)
        {
            Object.Hide();
        }
    }
}
