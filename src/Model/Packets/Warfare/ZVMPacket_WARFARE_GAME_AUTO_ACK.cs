/*
 * Answers the change of the auto settings with the values of both switches.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_AUTO_ACK)]
public sealed partial class ZVMPacket_WARFARE_GAME_AUTO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isAuto;
    public bool isAutoRepair;
}
