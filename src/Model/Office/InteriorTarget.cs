namespace Veltrane.Model;

/// <summary>Where in a room an interior goes.</summary>
public enum InteriorTarget
{
    Floor,
    Tile,
    Wall,
    Background,
}
