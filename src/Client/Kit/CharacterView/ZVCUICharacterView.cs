using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows one character on a screen. It answers to touch, speaks, and in its own mode can be moved and zoomed.</summary>
public sealed partial class ZVCUICharacterView : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag, IScroll
{
    public delegate void OnDragEvent(PointerEventData eventData);

    public delegate void OnTouchEvent(PointerEventData eventData, ZVCUICharacterView view);

    Vector2 m_vRootOrigPosition;
    Vector3 m_vRootOrigScale = Vector3.One;
    OnDragEvent? dOnDragEvent;
    OnTouchEvent? dOnTouchEvent;

    /// <summary>The character hangs under it.</summary>
    public SceneObject? m_rectIllustRoot;

    /// <summary>What is zoomed and moved in the own mode.</summary>
    public SceneObject? m_rectSpineIllustPanel;

    public ScrollView? m_srScrollRect;

    /// <summary>Knows the panel's places "Base" and "ViewMode".</summary>
    public ZVCUIRectMove? m_rmIllustViewPanel;

    /// <summary>Called once, before anything is shown.</summary>
    public void Init(OnDragEvent? onDragEvent = null, OnTouchEvent? onTouchEvent = null)
    {
        EnableScroll(false);
        (dOnDragEvent, dOnTouchEvent) = (onDragEvent, onTouchEvent);
        if (Root is { } root)
        {
            (m_vRootOrigPosition, m_vRootOrigScale) = (root.AnchoredPosition, root.LocalScale);
        }
    }

    public void CleanUp()
    {
        CleanupAllEffect();
        CloseCharacterIllust();
        CloseTalk();
    }

    protected override void OnFrame() => PlaceLoaded();

    protected override void OnDestroyed() => CleanUp();

    void EnableScroll(bool enable) => m_srScrollRect?.Enabled = enable;
}
