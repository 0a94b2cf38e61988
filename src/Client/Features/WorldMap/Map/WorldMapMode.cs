/*
 * Draws one challenge button in a single call to Show, which makes it visible and sets every mark
 * anew, so a flag the caller leaves out is switched off rather than kept from the time before.
 */
namespace Veltrane.Client;

/// <summary>The way to one of the challenges, below the map.</summary>
public sealed class WorldMapMode : Component
{
    static readonly Color dimmed = new(1, 1, 1, 0.4f);

    public ZVCUIComStateButton m_csbtnButton = null!;
    public Image m_imgPicture = null!;
    public SceneObject m_objOnProgress = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objReddot = null!;
    public Label m_lbState = null!;

    public void Show(string state, bool isLocked = false, bool isRunning = false, bool isAsleep = false, bool hasNews = false)
    {
        Object.Show();
        m_objLock.SetActive(isLocked);
        m_objOnProgress.SetActive(isRunning);
        m_objReddot.SetActive(hasNews);
        // Locked and asleep share the same pale picture; the lock object tells them apart.
        m_imgPicture.Color = isLocked || isAsleep ? dimmed : Color.White;
        m_lbState.Text = state;
    }
}
