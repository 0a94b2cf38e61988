/*
 * Names the office surface that a piece of furniture is placed on.
 */
namespace ClientPacket.Office;

public enum OfficePlaneType
{
    Floor,
    Tile,
    /// <summary>
    /// Set to 10 explicitly, so values 2 to 9 are unused and RightWall becomes 11.
    /// </summary>
    LeftWall = 10,
    RightWall,
}
