/*
 * Describes one placed piece of furniture: its own uid, its item id, and its position on a plane.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficeFurniture : ISerializable
{
    public long uid;
    public int itemId;
    public OfficePlaneType planeType;
    public int positionX;
    public int positionY;
    public bool inverted;
}
