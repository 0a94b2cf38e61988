using System.Numerics;

namespace Veltrane.Client;

// The full view: the character alone on the screen, to be moved and zoomed.
public sealed partial class ZVCUICharacterView
{
    public enum eMode
    {
        Normal,
        CharacterView,
    }

    public const string BASE_MOVE_SET = "Base";
    public const string VIEWMODE_MOVE_SET = "ViewMode";
    public const float DEFAULT_MIN_ZOOM_SCALE = 0.1f;
    public const float DEFAULT_MAX_ZOOM_SCALE = 3;

    /// <summary>The scale grows by this factor for a pinch over one screen width.</summary>
    const float ZoomBase = 4;

    Vector2 m_vecDefaultPos;
    float m_fAniTime;
    float MIN_ZOOM_SCALE = DEFAULT_MIN_ZOOM_SCALE;
    float MAX_ZOOM_SCALE = DEFAULT_MAX_ZOOM_SCALE;

    /// <summary>Zoom for one step of the wheel.</summary>
    public float scrollSensibility = 0.1f;

    public eMode CurrentMode { get; private set; }

    public void SetMode(eMode mode, bool bAnimate = true)
    {
        CurrentMode = mode;
        Tweens.Complete(m_rectSpineIllustPanel);
        m_rmIllustViewPanel?.Move(mode == eMode.Normal ? BASE_MOVE_SET : VIEWMODE_MOVE_SET, bAnimate);
        if (mode == eMode.Normal)
        {
            EnableScroll(false);
            ReturnToDefault();
        }
    }

    /// <summary>The panel comes back to where it stands now when the full view ends.</summary>
    public void SetDefaultTransform(float fDurationTime)
    {
        m_vecDefaultPos = m_rectSpineIllustPanel?.AnchoredPosition ?? default;
        m_fAniTime = fDurationTime;
    }

    public void SetScaleLimit(float min, float max) => (MIN_ZOOM_SCALE, MAX_ZOOM_SCALE) = (min, max);

    /// <param name="PinchCenter">The panel grows around its own pivot wherever the fingers are.</param>
    public void OnPinchZoom(Vector2 PinchCenter, float pinchMagnitude)
    {
        if (m_rectSpineIllustPanel is { } panel)
        {
            var scale = Math.Clamp(panel.LocalScale.X * MathF.Pow(ZoomBase, pinchMagnitude), MIN_ZOOM_SCALE, MAX_ZOOM_SCALE);
            panel.LocalScale = new Vector3(scale, scale, 1);
        }
    }

    /// <summary>Scales around a point of the screen, which stays where it is.</summary>
    public static void ZoomRectTransform(SceneObject? targetRect, Vector3 targetScale, Vector2 ZoomCenterScreenPos)
    {
        if (targetRect is null || !ScreenPoints.TryToLocal(targetRect, ZoomCenterScreenPos, null, out var before))
        {
            return;
        }

        targetRect.LocalScale = targetScale;
        if (ScreenPoints.TryToLocal(targetRect, ZoomCenterScreenPos, null, out var after))
        {
            targetRect.AnchoredPosition += (after - before) * targetScale.X;
        }
    }

    void ReturnToDefault()
    {
        if (m_fAniTime > 0 && m_rectSpineIllustPanel is { } panel)
        {
            panel.TweenAnchored(m_vecDefaultPos, m_fAniTime);
            panel.TweenScale(1, m_fAniTime);
        }
    }
}
