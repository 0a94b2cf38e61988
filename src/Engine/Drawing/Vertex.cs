using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>A corner in world coordinates with its place in the texture (0 to 1, y down) and its premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, Vector2 uv, uint color)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public uint Color = color;
}
