using System.Numerics;

namespace Veltrane.Client;

/// <summary>A ring that fills until a unit may come back, and turns red when the unit is late.</summary>
public sealed class ZVCASUnitRespawnTimer : Component
{
    const float HoldSeconds = 0.1f;
    const float OvertimeSeconds = 1;

    static readonly Color Late = new(1, 0, 0);

    /// <summary>From the place that the ring belongs to.</summary>
    public Vector3 Offset = new(0, -75, 0);

    public Image? m_imgTimer;
    public Color m_Color = Color.White;

    public void SetPosition(float x, float y, float z) => Object.LocalPosition = new Vector3(x, y, z) + Offset;

    public void Play(float time)
    {
        Object.Show();
        if (m_imgTimer is { } ring)
        {
            Tweens.Stop(ring);
            Fill(ring, m_Color, time).Then(() => Tweens.Call(HoldSeconds, () => Fill(ring, Late, OvertimeSeconds)).For(ring));
        }
    }

    public void Stop()
    {
        Tweens.Stop(m_imgTimer);
        Object.Hide();
    }

    static Tween Fill(Image ring, Color color, float seconds)
    {
        (ring.Color, ring.FillAmount) = (color, 0);
        return ring.TweenFill(1, seconds).Eased(Ease.Linear);
    }
}
