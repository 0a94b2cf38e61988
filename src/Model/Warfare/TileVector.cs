namespace Veltrane.Model;

/// <summary>The way from one tile to another, in columns and rows.</summary>
public readonly record struct TileVector(sbyte X, sbyte Y)
{
    public static TileVector operator +(TileVector lhs, TileVector rhs) => new((sbyte)(lhs.X + rhs.X), (sbyte)(lhs.Y + rhs.Y));

    public static TileVector operator -(TileVector lhs, TileVector rhs) => new((sbyte)(lhs.X - rhs.X), (sbyte)(lhs.Y - rhs.Y));

    public override string ToString() => $"vector:({X},{Y})";
}
