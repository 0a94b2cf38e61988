/*
 * Asks to start a trim at one level, with a list of event decks for its stages.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_START_REQ)]
public sealed partial class ZVMPacket_TRIM_START_REQ : ISerializable
{
    public int trimId;
    public int trimLevel;
    public List<ZVMEventDeckData> eventDeckList = [];
}
