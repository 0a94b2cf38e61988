using System.Numerics;

namespace Veltrane.Engine;

/// <summary>One finger, or the mouse with its left button, as the platform reports it. Positions are pixels from the lower left corner.</summary>
public struct Pointer
{
    public int Id;
    public Vector2 Position;
    public bool IsDown;
}
