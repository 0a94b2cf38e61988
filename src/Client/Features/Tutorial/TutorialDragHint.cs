using System.Numerics;

namespace Veltrane.Client;

/// <summary>A hand that shows a drag: from a card, wherever that lies, to a fixed place of the lane.</summary>
public sealed class TutorialDragHint : Component
{
    public SceneObject m_objFinger = null!;

    /// <summary>A share of the screen's size, from its middle.</summary>
    public Vector2 m_Goal;

    /// <summary>How far the hand has come; its animator moves it.</summary>
    public float Progress { get; set; }

    [NotInLayout]
    public Vector2 From { get; set; }

    protected override void OnLateFrame() => m_objFinger.AnchoredPosition = Vector2.Lerp(From, m_Goal * Object.Size, Progress);
}
