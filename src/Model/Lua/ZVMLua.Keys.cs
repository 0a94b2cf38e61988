namespace Veltrane.Model;

// For records that read themselves from a field or from an element alike.
public sealed partial class ZVMLua
{
    internal bool OpenTable(LuaKey key) => key.Name is { } name ? OpenTable(name) : OpenTable(key.Index);

    internal bool GetData(LuaKey key, ref float rValue) =>
        key.Name is { } name ? GetData(name, ref rValue) : GetData(key.Index, ref rValue);

    internal bool GetData(LuaKey key, ref int rValue) => key.Name is { } name ? GetData(name, ref rValue) : GetData(key.Index, ref rValue);
}
