/*
 * Counts how many of one interior item are held, in a long.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMInteriorData : ISerializable
{
    public int itemId;
    public long count;
}
