namespace Veltrane.Client;

/// <summary>The stars of a unit that has just joined.</summary>
public sealed class ZVCUIComResultStar : Component
{
    public List<Image> m_lstStarImages = [];

    public void SetTranscendence(bool value) => m_lstStarImages.ForEach(star => star.Color = value ? Palette.GradeSR : Palette.Gold);
}
