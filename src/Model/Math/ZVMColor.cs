namespace Veltrane.Model;

/// <summary>Opaque white unless set.</summary>
public sealed class ZVMColor
{
    public float r = 1;
    public float g = 1;
    public float b = 1;
    public float a = 1;

    public void Init(float fr = 1, float fg = 1, float fb = 1, float fa = 1) => (r, g, b, a) = (fr, fg, fb, fa);

    public void DeepCopyFromSource(ZVMColor source) => Init(source.r, source.g, source.b, source.a);

    /// <summary>From a list {r, g, b, a}; what is missing stays as it was.</summary>
    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    bool Load(ZVMLua lua, LuaKey key)
    {
        if (!lua.OpenTable(key))
        {
            return true;
        }

        lua.GetData(1, ref r);
        lua.GetData(2, ref g);
        lua.GetData(3, ref b);
        lua.GetData(4, ref a);
        return lua.CloseTable();
    }
}
