/*
 * Holds four mutable floats that convert implicitly to and from Vector4, and has no arithmetic of
 * its own. Set replaces all of them, and LoadFromLua overwrites those that a table supplies.
 */
using System.Numerics;

namespace Veltrane.Model;

public struct ZVMVector4(float fx = 0, float fy = 0, float fz = 0, float fw = 0)
{
    public float x = fx;
    public float y = fy;
    public float z = fz;
    public float w = fw;

    public static implicit operator Vector4(ZVMVector4 v) => new(v.x, v.y, v.z, v.w);

    public static implicit operator ZVMVector4(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>
    /// Set(1) gives (1, 0, 0, 0), whatever was there before.
    /// </summary>
    public void Set(float fx = 0, float fy = 0, float fz = 0, float fw = 0) => this = new(fx, fy, fz, fw);

    /// <summary>From a list {x, y, z, w}; what is missing stays as it was.</summary>
    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    bool Load(ZVMLua lua, LuaKey key)
    {
        // Without a table the vector stays unchanged and the load still counts as successful.
        if (!lua.OpenTable(key))
        {
            return true;
        }

        lua.GetData(1, ref x);
        lua.GetData(2, ref y);
        lua.GetData(3, ref z);
        lua.GetData(4, ref w);
        return lua.CloseTable();
    }
}
