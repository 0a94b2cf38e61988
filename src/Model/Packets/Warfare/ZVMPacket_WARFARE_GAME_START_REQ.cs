/*
 * Asks to start a warfare game, listing decks with their tiles and the flagship mark; a supporter
 * comes apart from them, by friend code and tile.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_START_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_START_REQ : ISerializable
{
    public int warfareTempletID;
    public List<UnitPosition> unitPositionList = [];
    public long friendCode;
    public short friendTileIndex;
    public int rewardMultiply;

    public sealed partial class UnitPosition : ISerializable
    {
        public bool isFlagShip;
        public byte deckIndex;
        public short tileIndex;
    }
}
