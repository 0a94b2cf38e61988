using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps a rectangle clear of what a device cuts off from its screen: notches, round corners, bars.</summary>
public sealed partial class ZVCUIComSafeArea : Component
{
    bool m_bInit;
    bool m_bInitUI;

    /// <summary>The size before the first correction, from which every further one starts.</summary>
    Vector2? orgSize;

    public bool m_bUseLeft;
    public bool m_bUseRight;
    public bool m_bUseTop;
    public bool m_bUseBottom;
    public bool m_bUseScale;

    /// <summary>Narrower by what is cut off at both sides.</summary>
    public bool m_bUseRectSide;

    public float m_fAddRectSide;
    public bool m_bUseRectHeight;
    public float m_fAddRectHeight;

    public bool CheckInit() => m_bInit;

    /// <summary>For code that moves the rectangle and has corrected its places itself: marks the correction as done.</summary>
    public void SetInit() => m_bInit = m_bInitUI = true;

    /// <summary>Applies the correction once.</summary>
    public void SetSafeAreaBase()
    {
        if (!m_bInit && IsSafeAreaRequired())
        {
            m_bInit = true;
            SetSafeArea();
        }
    }

    /// <summary>The same, for a screen that opens.</summary>
    public void SetSafeAreaUI()
    {
        if (!m_bInitUI && IsSafeAreaRequired())
        {
            SetInit();
            SetSafeArea();
        }
    }

    public void SetSafeArea()
    {
        if (!IsSafeAreaRequired())
        {
            return;
        }

        InitSafeArea();
        if (m_bUseScale)
        {
            Object.LocalScale = GetSafeAreaScale() with { Z = Object.LocalScale.Z };
        }

        var position = GetSafeAreaPos(Object.AnchoredPosition);
        var size = orgSize ??= Object.Size;
        GetSafeAreaWidth(size.X);
        GetSafeAreaHeight(size.Y);
        Object.AnchoredPosition = position;
    }

    public Vector2 GetSafeAreaPos(Vector2 position) => GetSafeAreaPos(position, m_bUseLeft, m_bUseRight, m_bUseTop, m_bUseBottom);

    public Vector3 GetSafeAreaScale() => new(m_sfSafeAreaScale, m_sfSafeAreaScale, 1);

    /// <summary>The width that is left of this one; the rectangle takes it.</summary>
    public float GetSafeAreaWidth(float width)
    {
        if (m_bUseRectSide)
        {
            width -= (2 * m_sfSafeArea.X) + m_fAddRectSide;
            Object.SetWidth(width);
        }

        return width;
    }

    public float GetSafeAreaHeight(float height)
    {
        if (m_bUseRectHeight && m_sfSafeArea.Y > 0)
        {
            height -= m_sfSafeArea.Y + m_fAddRectHeight;
            Object.SetHeight(height);
        }

        return height;
    }

    /// <summary>Takes the correction back, by what was cut off when it was made.</summary>
    public void Rollback()
    {
        if (!m_bInit)
        {
            return;
        }

        m_bInit = false;
        Object.AnchoredPosition -= Shift(m_sfSafeAreaPrev, m_bUseLeft, m_bUseRight, m_bUseTop, m_bUseBottom);
        if (m_bUseScale)
        {
            Object.LocalScale = new Vector3(1, 1, Object.LocalScale.Z);
        }

        if (m_bUseRectHeight && m_sfSafeAreaPrev.Y > 0)
        {
            Object.SetHeight(Object.GetHeight() + m_sfSafeAreaPrev.Y + m_fAddRectHeight);
        }

        if (m_bUseRectSide)
        {
            Object.SetWidth(Object.GetWidth() + (2 * m_sfSafeAreaPrev.X) + m_fAddRectSide);
        }

        orgSize = null;
    }

    protected override void OnFirstFrame() => SetSafeAreaBase();
}
