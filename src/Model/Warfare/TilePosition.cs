namespace Veltrane.Model;

/// <summary>A tile's place on a warfare map. <c>==</c> asks for the same place, <see cref="Equals(TilePosition)"/> for the same index too.</summary>
public readonly struct TilePosition(byte x, byte y, short index) : IEquatable<TilePosition>
{
    public byte X => x;
    public byte Y => y;

    /// <summary>-1 outside the map.</summary>
    public short Index => index;

    public static bool operator ==(TilePosition lhs, TilePosition rhs) => lhs.X == rhs.X && lhs.Y == rhs.Y;

    public static bool operator !=(TilePosition lhs, TilePosition rhs) => !(lhs == rhs);

    public static TileVector operator -(TilePosition lhs, TilePosition rhs) => new((sbyte)(lhs.X - rhs.X), (sbyte)(lhs.Y - rhs.Y));

    /// <summary>A tile is its own neighbour.</summary>
    public bool IsNeighbor(TilePosition rhs) => Math.Abs(X - rhs.X) <= 1 && Math.Abs(Y - rhs.Y) <= 1;

    public double GetLengthTo(TilePosition rhs) => double.Hypot(X - rhs.X, Y - rhs.Y);

    public bool Equals(TilePosition other) => this == other && Index == other.Index;

    public override bool Equals(object? obj) => obj is TilePosition other && Equals(other);

    public override int GetHashCode() => Index.GetHashCode();

    public override string ToString() => $"coord:({X},{Y}) index:{Index}";
}
