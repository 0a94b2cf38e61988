using System.Numerics;

namespace Veltrane.Engine;

public enum PointerButton
{
    Left,
    Right,
    Middle,
}

/// <summary>One finger, or one button of the mouse, as the platform reports it. Positions are pixels from the lower left corner.</summary>
public struct Pointer
{
    public int Id;
    public PointerButton Button;
    public Vector2 Position;
    public bool IsDown;
}
