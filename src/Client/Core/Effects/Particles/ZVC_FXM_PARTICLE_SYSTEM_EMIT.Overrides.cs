/*
 * Hands bursts of particles to the target systems, with the values that this module overrides. The
 * burst, time and distance steps call Emit with a count and a world position; Emit sets the
 * position for each system and GetEmitParams fills in the rest. An override that is switched off
 * is passed as null.
 */
using System.Numerics;

namespace Veltrane.Client;

// What differs for the emitted particles. They are flat: of turns in space only that around z counts, and of sizes the width.
public sealed partial class ZVC_FXM_PARTICLE_SYSTEM_EMIT
{
    /// <summary>
    /// One instance serves all calls, so every value must be written again before each emission,
    /// null included, or the last one would linger.
    /// </summary>
    readonly ParticleEmission emitParams = new();

    /// <summary>Off: particles come from the system's own place.</summary>
    public bool UseTransformAsEmitter = true;
    public bool ApplyShapeToPosition = true;
    public bool EnableAngularVelocity;
    public float AngularVelocity;
    public bool EnableAngularVelocity3D;
    public Vector3 AngularVelocity3D;

    /// <summary>An axis that points at the viewer turns the other way round.</summary>
    public bool EnableAxisOfRotation;
    public Vector3 AxisOfRotation;
    public bool EnableRandomSeed;
    public uint RandomSeed;
    public bool EnableRotation;
    public float Rotation;
    public bool EnableRotation3D;
    public Vector3 Rotation3D;
    public bool EnableStartColor;
    public Color StartColor = Color.White;
    public bool EnableStartLifetime;
    public float StartLifetime;
    public bool EnableStartSize;
    public float StartSize;
    public bool EnableStartSize3D;
    public Vector3 StartSize3D;
    public bool EnableVelocity;
    public Vector3 Velocity;

    /// <summary>
    /// The space set on the system goes before that of its data; if neither says World, the point
    /// is converted to the system's local space.
    /// </summary>
    static Vector3 ConvertWorldPointToSimulationSpace(Vector3 position, ParticleSystem system) =>
        (system.Space ?? system.Data?.Space) == ParticleSpace.World ? position : system.Object.ToLocal(position);

    void Emit(int count, Vector3 position)
    {
        foreach (var system in Targets)
        {
            if (system.IsDestroyed)
            {
                continue;
            }

            emitParams.Position = UseTransformAsEmitter ? ConvertWorldPointToSimulationSpace(position, system) : null;
            // This is written to the system itself, not to the emission, so the angle stays there
            // afterwards.
            system.ShapeAngle = UseTransformAsEmitter ? Object.LocalAngles.Z : system.ShapeAngle;
            system.Emit(count, GetEmitParams());
        }
    }

    ParticleEmission GetEmitParams()
    {
        // With an axis z of -1, a Rotation of 30 becomes -30, and the spin changes sign too; an
        // axis z of zero keeps the sign.
        var sense = EnableAxisOfRotation && AxisOfRotation.Z < 0 ? -1 : 1;
        emitParams.AppliesShape = ApplyShapeToPosition;
        emitParams.Spin = EnableAngularVelocity ? sense * (EnableAngularVelocity3D ? AngularVelocity3D.Z : AngularVelocity) : null;
        emitParams.Angle = EnableRotation ? sense * (EnableRotation3D ? Rotation3D.Z : Rotation) : null;
        // The 3D switches only choose the source of a value; without EnableStartSize,
        // EnableStartSize3D has no effect, and likewise for rotation and spin.
        emitParams.Size = EnableStartSize ? (EnableStartSize3D ? StartSize3D.X : StartSize) : null;
        emitParams.Seed = EnableRandomSeed ? RandomSeed : null;
        emitParams.Color = EnableStartColor ? StartColor : null;
        emitParams.Life = EnableStartLifetime ? StartLifetime : null;
        emitParams.Velocity = EnableVelocity ? Velocity : null;
        return emitParams;
    }
}
