/*
 * Pairs a misc item id with a count of it.
 */
namespace ClientPacket.Common;

public sealed partial class MiscItemData : ISerializable
{
    public int itemId;
    public int count;
}
