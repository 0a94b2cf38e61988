using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lets a text that is wider than its frame run through it.</summary>
public sealed class ZVCUIMoveText : Component
{
    Vector2 m_oriPos;

    public SceneObject m_rtText = null!;

    /// <summary>Units a frame.</summary>
    public float m_speed = 1;

    protected override void OnFirstFrame() => m_oriPos = m_rtText.AnchoredPosition;

    protected override void OnFrame()
    {
        var (room, width, x) = (Object.Size.X, m_rtText.Size.X, m_rtText.AnchoredPosition.X - m_speed);
        m_rtText.AnchoredPosition = room >= width ? m_oriPos : m_rtText.AnchoredPosition with { X = x <= -width ? room : x };
    }
}
