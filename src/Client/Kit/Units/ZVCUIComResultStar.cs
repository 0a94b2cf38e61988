namespace Veltrane.Client;

/// <summary>The stars of a unit that has just joined.</summary>
public sealed class ZVCUIComResultStar : Component
{
    public List<Image> m_lstStarImages = [];
    public Sprite? m_spStarYellow;
    public Sprite? m_spStarPurple;

    public void SetTranscendence(bool value) => m_lstStarImages.ForEach(star => star.Sprite = value ? m_spStarPurple : m_spStarYellow);
}
