/*
 * Turns held direction keys into a distance for each frame, which a subclass applies to its kind
 * of list in Move. AddTo attaches the component to the list's object, OnFirstFrame finds the list
 * and its screen, and OnFrame works only while that screen is topmost.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Held direction keys scroll the list of the topmost screen.</summary>
public abstract class ScrollHotkeys<T> : Component
    where T : ScrollArea
{
    /// <summary>Units a second.</summary>
    public float Speed = 4000;

    T? m_srTarget;
    ZVCUIBase? m_uiRoot;
    Action? scrolled;

    protected static void AddTo<THotkeys>(T? list, ZVCUIBase? uiRoot, Action? onScroll = null)
        where THotkeys : ScrollHotkeys<T>, new()
    {
        // A list that already has the component keeps it, so the screen and callback of a repeated
        // call are ignored.
        if (list is { IsDestroyed: false } && list.GetComponent<THotkeys>() is null)
        {
            list.Object.Attach(new THotkeys { m_uiRoot = uiRoot, scrolled = onScroll });
        }
    }

    /// <summary>
    /// Called only when the list has content and the distance is not zero.
    /// </summary>
    protected abstract void Move(T list, Vector2 distance);

    protected override void OnFirstFrame()
    {
        m_uiRoot = m_uiRoot == null ? ZVCUIManager.FindRootUIBase(Object) : m_uiRoot;
        m_srTarget = GetComponent<T>();
    }

    protected override void OnFrame()
    {
        if (m_srTarget?.Content is null || !ZVCUIManager.IsTopmostUI(m_uiRoot))
        {
            return;
        }

        // An axis the list does not scroll stays 0. With opposite keys held, the first one named
        // wins: Right over Left, Up over Down.
        var way = new Vector2(
            m_srTarget.Horizontal ? Direction(HotkeyEventType.Right, HotkeyEventType.Left) : 0,
            m_srTarget.Vertical ? Direction(HotkeyEventType.Up, HotkeyEventType.Down) : 0
        );
        if (way != Vector2.Zero)
        {
            // Scaled by frame time to keep the speed independent of frame rate: 4000 units a
            // second over 0.02 seconds moves 80 units on each held axis.
            Move(m_srTarget, way * Speed * Time.Delta);
            scrolled?.Invoke();
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(m_srTarget);
        }
    }

    /// <summary>The content moves against the key.</summary>
    static int Direction(HotkeyEventType back, HotkeyEventType forth) =>
        ZVCInputManager.IsHotkeyPressed(back) ? -1
        : ZVCInputManager.IsHotkeyPressed(forth) ? 1
        : 0;
}
