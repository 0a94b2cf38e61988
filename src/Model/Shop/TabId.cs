namespace Veltrane.Model;

/// <summary>A shop tab: its type and its place under that type.</summary>
public readonly record struct TabId(string? Type, int SubIndex)
{
    public override string ToString() => $"{Type}[{SubIndex}]";
}
