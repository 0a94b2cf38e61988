using System.Numerics;

namespace Veltrane.Client;

/// <summary>A text beside the finger that pressed for it. It goes with that finger.</summary>
[ScreenLayout("AB_UI_TRIM", "AB_UI_TRIM_TOOLTIP", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUITrimToolTip : SingleScreen<ZVCUITrimToolTip>
{
    public SceneObject m_rectTransform = null!;
    public SceneObject m_rtPanel = null!;
    public Label m_lbText = null!;
    public SceneObject m_objLeftTail = null!;
    public SceneObject m_objRightTail = null!;

    /// <summary>Between the finger and the panel.</summary>
    public float m_touchOffset;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Trim ToolTip";

    /// <summary>The first text stays until it closes.</summary>
    /// <param name="touchPos">Screen pixels; none: in the middle.</param>
    public void Open(string message, Vector2? touchPos)
    {
        if (!IsOpen)
        {
            m_lbText.Text = message;
            UIOpened();
            SetPosition(touchPos);
        }
    }

    protected override void OnFrame()
    {
        if (!Input.IsAnyHeld)
        {
            Close();
        }
    }

    void SetPosition(Vector2? touchPos)
    {
        var (type, place) = (TouchPivot.Of(touchPos), Vector2.Zero);
        if (touchPos is { } touch && ScreenPoints.TryToLocal(m_rectTransform, touch, null, out var point))
        {
            place = point with { Y = point.Y + (type.Corner.Y > 0 ? -m_touchOffset : m_touchOffset) };
        }

        m_rtPanel.Pivot = type.Corner;
        m_rtPanel.LocalPosition = new(place, 0);
        m_objLeftTail.SetActive(type.IsLeft);
        m_objRightTail.SetActive(type.IsRight);
    }
}
