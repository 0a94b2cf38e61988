/*
 * Asks to set auto play and auto repair, both at once.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_AUTO_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_AUTO_REQ : ISerializable
{
    public bool isAuto;
    public bool isAutoRepair;
}
