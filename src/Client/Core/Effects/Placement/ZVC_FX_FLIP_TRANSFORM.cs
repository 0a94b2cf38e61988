using System.Numerics;

namespace Veltrane.Client;

/// <summary>Turns its object to face the other way, when an event asks.</summary>
public sealed class ZVC_FX_FLIP_TRANSFORM : Component
{
    public void Execute() => Object.LocalAngles = new Vector3(0, (Object.LocalAngles.Y + 180) % 360, 0);
}
