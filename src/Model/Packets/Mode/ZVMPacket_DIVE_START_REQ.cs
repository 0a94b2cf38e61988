/*
 * Asks to start a dive from a city into a stage with the decks listed by index.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_START_REQ)]
public sealed partial class ZVMPacket_DIVE_START_REQ : ISerializable
{
    public int cityID;
    public int stageID;
    public List<int> deckIndexeList = [];
    public bool isDiveStorm;
}
