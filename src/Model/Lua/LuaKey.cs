namespace Veltrane.Model;

/// <summary>Where a value stands in the open table: a field's name or an element's position.</summary>
readonly record struct LuaKey(string? Name, int Index)
{
    public static implicit operator LuaKey(string name) => new(name, 0);

    public static implicit operator LuaKey(int index) => new(null, index);

    public override string ToString() => Name ?? Index.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
