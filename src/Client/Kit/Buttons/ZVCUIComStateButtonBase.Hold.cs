using System.Numerics;

namespace Veltrane.Client;

/// <remarks>A button may have a long press, shown by a ring that fills, or repeats that come faster and faster. The ring wins.</remarks>
public abstract partial class ZVCUIComStateButtonBase
{
    public delegate void OnPointerHolding();

    public delegate void OnPointerHoldPress();

    float m_fHoldingTime;
    float m_fPressGap;
    readonly LongPress longPress = new();

    /// <summary>Seconds until the ring of a long press appears.</summary>
    public float m_fDelayHold = 0.3f;

    /// <summary>Seconds until the first repeat, and the longest between two.</summary>
    public float m_fPressGapMax = 0.4f;

    public float m_fPressGapMin = 0.01f;

    /// <summary>Shortens the time to the next repeat with every one.</summary>
    public float m_fDamping = 0.8f;

    /// <summary>Repeats at once when they cannot come any faster.</summary>
    public int m_iFastRepeatValue = 1;

    /// <summary>A press held until the ring is full. No click follows.</summary>
    [NotInLayout]
    public OnPointerHolding? dOnPointerHolding;

    /// <summary>Repeats while held. The click on release still comes: see <see cref="HasRepeated"/>.</summary>
    [NotInLayout]
    public OnPointerHoldPress? dOnPointerHoldPress;

    /// <summary>The pointer has held the button until it repeated, so that its click only ends the press.</summary>
    public bool HasRepeated { get; private set; }

    void BeginHold(Vector2 position)
    {
        m_fHoldingTime = 0;
        m_fPressGap = m_fPressGapMax;
        HasRepeated = false;
        longPress.Begin(position);
    }

    /// <summary>True: the press is being held, and the key has to wait.</summary>
    bool UpdateHold()
    {
        if (m_eCurrentState != ButtonState.Pressed || (dOnPointerHolding is null && dOnPointerHoldPress is null))
        {
            return false;
        }

        if (dOnPointerHolding is not null)
        {
            if (longPress.Step(m_fDelayHold))
            {
                CancelPress();
                dOnPointerHolding();
                ClearHolding();
            }
        }
        else if (Input.TouchCount < 2)
        {
            ProcessHold();
        }
        else
        {
            m_fHoldingTime = 0;
        }

        return true;
    }

    void ProcessHold()
    {
        m_fHoldingTime += Time.Delta;
        if (m_fHoldingTime <= m_fPressGap)
        {
            return;
        }

        var gap = m_fPressGap * m_fDamping;
        m_iFastRepeatValue = Math.Max(m_iFastRepeatValue, 1);
        var repeats = gap < m_fPressGapMin ? m_iFastRepeatValue : 1;
        m_fPressGap = Math.Clamp(gap, m_fPressGapMin, Math.Max(m_fPressGapMin, m_fPressGapMax));
        m_fHoldingTime = 0;
        HasRepeated = hasFinger;
        for (var i = 0; i < repeats; i++)
        {
            dOnPointerHoldPress?.Invoke();
        }
    }

    void ClearHolding()
    {
        longPress.End();
        m_fHoldingTime = 0;
    }
}
