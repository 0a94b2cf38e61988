/*
 * Asks for an explicit auto-dive state, on or off, not a toggle.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_AUTO_REQ)]
public sealed partial class ZVMPacket_DIVE_AUTO_REQ : ISerializable
{
    public bool isAuto;
}
