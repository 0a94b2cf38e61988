/*
 * Groups bingo boards in one list; each entry names its event through its own eventId.
 */
namespace ClientPacket.Event;

public sealed partial class EventInfo : ISerializable
{
    public List<BingoInfo> bingoInfo = [];
}
