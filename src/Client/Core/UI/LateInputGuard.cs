namespace Veltrane.Client;

/// <summary>
/// Lies over everything for a moment after a screen has left by itself. A click or key that was still meant for it would hit what has
/// appeared beneath.
/// </summary>
public sealed class LateInputGuard : Component
{
    const float Seconds = 0.5f;

    float left;

    public void Begin()
    {
        left = Seconds;
        Object.Show();
    }

    /// <summary>What comes next may take a while to appear.</summary>
    protected override void OnFrame()
    {
        left -= ZVCScenManager.IsSceneRunning() && ZVCUIFadeInOut.IsFinshed() ? Time.UnscaledDelta : 0;
        if (left <= 0)
        {
            Object.Hide();
        }
    }
}
