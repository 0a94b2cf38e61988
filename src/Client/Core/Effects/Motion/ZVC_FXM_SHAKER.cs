/*
 * Moves the target around PositionOrigin by noise read along a scroll that advances with time.
 * SetRandomValue gives the axes their seeds, Init draws an offset common to them, and OnExecute
 * adds up the scroll and writes the place. The place is computed from PositionOrigin each time, so
 * the shaking does not drift.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shakes an object around a place, by noise.</summary>
public sealed class ZVC_FXM_SHAKER : ZVC_FXM_EVALUATER
{
    const float SeedRange = 10;

    /// <summary>Where each axis reads the noise.</summary>
    readonly Vector2[] noise = new Vector2[3];
    Vector2 offset;
    float noiseScroll;

    /// <summary>None: the own object.</summary>
    public SceneObject? Target;
    public Vector3 PositionOrigin;
    public bool Dimension3D;
    public float Magnitude = 1;
    public float Frequency = 10;

    /// <summary>The strength of the shaking over time.</summary>
    public Curve Curve = One;

    /// <summary>The speed of the shaking over time.</summary>
    public Curve CurveB = One;

    public override void Init()
    {
        Target ??= Object;
        (noiseScroll, offset) = (0, new Vector2(GetRandomValue(), GetRandomValue()));
        init = Target != null || Refuse("Null Target.");
    }

    public override void SetRandomValue(bool _resimulate)
    {
        // Once started, the seeds change only on a resimulation, since new ones in the middle of a
        // run would make the target jump.
        if (!IsStarted || _resimulate)
        {
            SetNoiseRandom();
        }
    }

    protected override void OnExecute(bool _render)
    {
        if (!_render)
        {
            // A call that does not render puts the target back to rest.
            Target!.LocalPosition = PositionOrigin;
        }
        else if (Magnitude > 0)
        {
            // The scroll is summed up step by step, so a change in CurveB alters the speed without
            // a jump in the noise.
            noiseScroll += 2 * deltaTime * Frequency * Evaluate(CurveB);
            var away = new Vector3(GetMagnitude(noise[0]), GetMagnitude(noise[1]), Dimension3D ? GetMagnitude(noise[2]) : 0);
            Target!.LocalPosition = PositionOrigin + away;
        }
    }

    static float GetRandomValue() => EffectWorld.Between(-SeedRange, SeedRange);

    void SetNoiseRandom()
    {
        // With equal seeds the axes would read the same noise and the target would shake along one
        // diagonal.
        for (var i = 0; i < noise.Length; i++)
        {
            noise[i] = new Vector2(GetRandomValue(), GetRandomValue());
        }
    }

    float GetMagnitude(Vector2 seed)
    {
        var reach = Evaluate(Curve) * Magnitude;
        // Noise of 0.5 means no shift; with a reach of 2, noise of 0.75 gives 1.
        return float.Lerp(-reach, reach, Noise.At(noiseScroll + seed.X + offset.X, noiseScroll + seed.Y + offset.Y));
    }
}
