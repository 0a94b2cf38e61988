namespace Veltrane.Model;

/// <summary>The planes of a room, numbered as <see cref="OfficePlaneType"/> is.</summary>
public enum BuildingFloor : short
{
    Floor = 0,
    Tile = 1,
    LeftWall = 10,
    RightWall = 11,
}
