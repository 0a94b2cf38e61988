using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Takes its object somewhere, slower and slower, and can be held up on the way.</summary>
public sealed class ZVCDiveGameUnitMover : Component
{
    Routine? m_coMove;
    bool m_bPause;

    public bool IsMoving() => m_coMove is { IsRunning: true };

    public void SetPause(bool bPause) => m_bPause = bPause;

    /// <summary>Replaces a running move, whose callback is then never called.</summary>
    public void Move(Vector3 to, float time, Action? onComplete)
    {
        Stop();
        m_coMove = StartRoutine(Steps(to, time, onComplete));
    }

    public void Stop()
    {
        m_coMove?.Stop();
        (m_coMove, m_bPause) = (null, false);
    }

    IEnumerator Steps(Vector3 to, float time, Action? onComplete)
    {
        var from = Object.LocalPosition;
        yield return Wait.NextFrame;
        for (var elapsed = Time.Delta; elapsed < time; elapsed += m_bPause ? 0 : Time.Delta)
        {
            Object.LocalPosition = Vector3.Lerp(from, to, Eases.Evaluate(Ease.OutCubic, elapsed / time));
            yield return Wait.NextFrame;
        }

        Object.LocalPosition = to;
        m_coMove = null;
        onComplete?.Invoke();
    }
}
