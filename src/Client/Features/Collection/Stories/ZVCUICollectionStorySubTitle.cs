namespace Veltrane.Client;

/// <summary>The name of an act above its stories.</summary>
public sealed class ZVCUICollectionStorySubTitle : Component
{
    public Label m_lbTitle = null!;

    public void SetTitle(string title) => m_lbTitle.Text = title;
}
