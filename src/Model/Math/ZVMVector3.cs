/*
 * Holds three mutable floats that convert implicitly to and from Vector3. Operators and the static
 * functions compute new values from copies of their arguments, while Set, Normalize and
 * LoadFromLua change the instance itself. Equality, hash code and the == and != operators rest on
 * the same three fields. Loading goes through Load, which must close each table that it opened.
 */
using System.Numerics;

namespace Veltrane.Model;

public struct ZVMVector3(float fx = 0, float fy = 0, float fz = 0) : IEquatable<ZVMVector3>
{
    public float x = fx;
    public float y = fy;
    public float z = fz;

    public static implicit operator Vector3(ZVMVector3 v) => new(v.x, v.y, v.z);

    public static implicit operator ZVMVector3(Vector3 v) => new(v.X, v.Y, v.Z);

    public static ZVMVector3 operator +(ZVMVector3 a, ZVMVector3 b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    public static ZVMVector3 operator -(ZVMVector3 a, ZVMVector3 b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public static ZVMVector3 operator -(ZVMVector3 a) => new(-a.x, -a.y, -a.z);

    public static ZVMVector3 operator *(ZVMVector3 a, ZVMVector3 b) => new(a.x * b.x, a.y * b.y, a.z * b.z);

    public static ZVMVector3 operator *(ZVMVector3 a, float b) => new(a.x * b, a.y * b, a.z * b);

    /// <summary>
    /// Lets the factor stand on the left as well, by handing over to the operator above.
    /// </summary>
    public static ZVMVector3 operator *(float a, ZVMVector3 b) => b * a;

    public static ZVMVector3 operator /(ZVMVector3 a, ZVMVector3 b) => new(a.x / b.x, a.y / b.y, a.z / b.z);

    /// <summary>
    /// Dividing by zero doesn't throw: the components become infinite or NaN.
    /// </summary>
    public static ZVMVector3 operator /(ZVMVector3 a, float b) => new(a.x / b, a.y / b, a.z / b);

    public static bool operator ==(ZVMVector3 a, ZVMVector3 b) => a.Equals(b);

    public static bool operator !=(ZVMVector3 a, ZVMVector3 b) => !a.Equals(b);

    public static ZVMVector3 Vec3Normalize(out ZVMVector3 pOut, ZVMVector3 pV)
    {
        pOut = pV;
        pOut.Normalize();
        return pOut;
    }

    /// <summary>
    /// The order matters: (1, 0, 0) and (0, 1, 0) give (0, 0, 1), and swapped they give (0, 0, -1).
    /// A and B are copies, so pOut may be the same variable as one of them.
    /// </summary>
    public static ZVMVector3 Vec3Cross(out ZVMVector3 pOut, ZVMVector3 A, ZVMVector3 B) =>
        pOut = new(A.y * B.z - A.z * B.y, A.z * B.x - A.x * B.z, A.x * B.y - A.y * B.x);

    public static float Vec3Dot(ZVMVector3 a, ZVMVector3 b) => a.x * b.x + a.y * b.y + a.z * b.z;

    /// <summary>
    /// Arguments left out become 0; they don't keep the old component.
    /// </summary>
    public void Set(float fx = 0, float fy = 0, float fz = 0) => this = new(fx, fy, fz);

    /// <summary>Leaves a vector without length as it is.</summary>
    public void Normalize()
    {
        // (2, 3, 6) gives 49, so the length is 7. The test below keeps a zero vector from turning
        // into NaN.
        var square = x * x + y * y + z * z;
        if (square > 0)
        {
            this /= MathF.Sqrt(square);
        }
    }

    /// <summary>From a list {x, y, z}; what is missing stays as it was.</summary>
    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    public readonly bool Equals(ZVMVector3 other) => x == other.x && y == other.y && z == other.z;

    public override readonly bool Equals(object? obj) => obj is ZVMVector3 other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(x, y, z);

    public override readonly string ToString() => $"({x}, {y}, {z})";

    bool Load(ZVMLua lua, LuaKey key)
    {
        // A missing table is no failure: the fields keep their values and the caller gets true.
        if (!lua.OpenTable(key))
        {
            return true;
        }

        // The results of the reads are not looked at, so only CloseTable decides what is returned.
        lua.GetData(1, ref x);
        lua.GetData(2, ref y);
        lua.GetData(3, ref z);
        return lua.CloseTable();
    }
}
