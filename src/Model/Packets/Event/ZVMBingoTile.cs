/*
 * Points at one bingo tile by event and index, without its value.
 */
namespace ClientPacket.Event;

public sealed partial class ZVMBingoTile : ISerializable
{
    public int eventId;
    public int tileIndex;
}
