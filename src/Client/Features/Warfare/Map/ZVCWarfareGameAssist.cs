/*
 * Draws a moving dashed arc between two points, with a marker at its end. GetNewInstance loads it,
 * stores its ends and places it before showing it; OnFrame then advances the dashes until Close
 * gives the instance back.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The arc from a squad that would help to the tile of the fight.</summary>
public sealed class ZVCWarfareGameAssist : Component
{
    /// <summary>How far its top lies above its ends.</summary>
    const float Height = 90;

    /// <summary>Dashes that go the whole way in a second.</summary>
    const float Speed = 0.6f;

    ZVCAssetInstanceData? m_instance;
    Vector3 from;
    Vector3 to;
    float way;

    public SceneObject[] m_lstDash = [];
    public SceneObject m_Target = null!;

    public static ZVCWarfareGameAssist? GetNewInstance(SceneObject parent, Vector3 start, Vector3 target)
    {
        var arc = LayoutInstances.Open<ZVCWarfareGameAssist>("AB_FX_PF_CMN", "AB_FX_PF_ARC_DISTANCE_WARFARE", parent, out var record);
        if (arc is not null)
        {
            (arc.m_instance, arc.from, arc.to) = (record, start, target);
            arc.Place();
            arc.Object.Show();
        }

        return arc;
    }

    public void Close()
    {
        ZVCAssetResourceManager.CloseInstance(m_instance);
        m_instance = null;
    }

    protected override void OnFrame()
    {
        // Wraps from 1 to 0, which at 0.6 a second takes about 1.7 seconds.
        way = (way + (Time.Delta * Speed)) % 1;
        Place();
    }

    void Place()
    {
        foreach (var (place, dash) in m_lstDash.Index())
        {
            // Each dash moves within its own share of the arc and jumps back where the next began,
            // so the flow looks unbroken. With 4 dashes and way at 0.1, the first is at 0.1 and
            // the last at 0.85.
            Put(dash, (place + (way * m_lstDash.Length) % 1) / m_lstDash.Length);
        }

        Put(m_Target, 1);
    }

    void Put(SceneObject piece, float part)
    {
        piece.LocalPosition = At(part);
        // Turns the piece along the arc, using the points just before and after it. At the end
        // this reaches past 1, which At also accepts.
        var ahead = At(part + 0.02f) - At(part - 0.02f);
        piece.LocalAngles = new(0, 0, MathF.Atan2(ahead.Y, ahead.X) * 180 / MathF.PI);
    }

    /// <summary>
    /// The parabola is 0 at both ends and 1 halfway, so the arc runs 70 above its ends and 160
    /// above the middle of the straight line.
    /// </summary>
    Vector3 At(float part) => Vector3.Lerp(from, to, part) + new Vector3(0, 70 + (Height * 4 * part * (1 - part)), 0);
}
