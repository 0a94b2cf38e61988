/*
 * Holds a mutable pair of floats that converts implicitly to and from Vector2, so both types can
 * be mixed in one expression. The operators work per component and return new values, while Init,
 * DeepCopyFromSource, Normalize and LoadFromLua overwrite the instance they are called on. Both
 * LoadFromLua overloads end in Load, which opens a table, reads two entries and closes it again.
 */
using System.Numerics;

namespace Veltrane.Model;

public struct ZVMVector2(float fx = 0, float fy = 0) : IEquatable<ZVMVector2>
{
    public float x = fx;
    public float y = fy;

    public static implicit operator Vector2(ZVMVector2 v) => new(v.x, v.y);

    public static implicit operator ZVMVector2(Vector2 v) => new(v.X, v.Y);

    public static ZVMVector2 operator +(ZVMVector2 a, ZVMVector2 b) => new(a.x + b.x, a.y + b.y);

    public static ZVMVector2 operator -(ZVMVector2 a, ZVMVector2 b) => new(a.x - b.x, a.y - b.y);

    public static ZVMVector2 operator -(ZVMVector2 a) => new(-a.x, -a.y);

    /// <summary>
    /// Per component: (2, 3) * (4, 5) gives (8, 15), whereas Vec2Dot gives 23.
    /// </summary>
    public static ZVMVector2 operator *(ZVMVector2 a, ZVMVector2 b) => new(a.x * b.x, a.y * b.y);

    public static ZVMVector2 operator *(ZVMVector2 a, float b) => new(a.x * b, a.y * b);

    public static ZVMVector2 operator /(ZVMVector2 a, ZVMVector2 b) => new(a.x / b.x, a.y / b.y);

    public static ZVMVector2 operator /(ZVMVector2 a, float b) => new(a.x / b, a.y / b);

    public static bool operator ==(ZVMVector2 a, ZVMVector2 b) => a.Equals(b);

    public static bool operator !=(ZVMVector2 a, ZVMVector2 b) => !a.Equals(b);

    /// <summary>
    /// The result comes back twice, by pOut and as return value; pV is a copy, so the caller's
    /// vector keeps its length.
    /// </summary>
    public static ZVMVector2 Vec2Normalize(out ZVMVector2 pOut, ZVMVector2 pV)
    {
        pOut = pV;
        pOut.Normalize();
        return pOut;
    }

    public static float Vec2Dot(ZVMVector2 a, ZVMVector2 b) => a.x * b.x + a.y * b.y;

    public void Init(float fx = 0, float fy = 0) => this = new(fx, fy);

    public void DeepCopyFromSource(ZVMVector2 source) => this = source;

    /// <summary>Leaves a vector without length as it is.</summary>
    public void Normalize()
    {
        // (3, 4) gives 25, so both parts are divided by 5 and become (0.6, 0.8).
        var square = x * x + y * y;
        if (square > 0)
        {
            this /= MathF.Sqrt(square);
        }
    }

    /// <summary>From a list {x, y}; what is missing stays as it was.</summary>
    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    /// <summary>
    /// Exact comparison without tolerance; a NaN component makes a vector unequal even to itself.
    /// </summary>
    public readonly bool Equals(ZVMVector2 other) => x == other.x && y == other.y;

    public override readonly bool Equals(object? obj) => obj is ZVMVector2 other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(x, y);

    public override readonly string ToString() => $"({x}, {y})";

    bool Load(ZVMLua lua, LuaKey key)
    {
        // No table under the key counts as success, and there is then nothing to close.
        if (!lua.OpenTable(key))
        {
            return true;
        }

        lua.GetData(1, ref x);
        lua.GetData(2, ref y);
        return lua.CloseTable();
    }
}
