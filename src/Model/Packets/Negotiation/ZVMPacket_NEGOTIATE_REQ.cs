/*
 * Asks to negotiate with one unit, giving the materials to spend and the boss's chosen offer.
 */
namespace ClientPacket.Negotiation;

[PacketId(ClientPacketId.kZVMPacket_NEGOTIATE_REQ)]
public sealed partial class ZVMPacket_NEGOTIATE_REQ : ISerializable
{
    public long unitUid;
    public List<MiscItemData> materials = [];
    public NEGOTIATE_BOSS_SELECTION negotiateBossSelection;
}
