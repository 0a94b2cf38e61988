/*
 * Pushes refreshed strategy PvP state; although a notice, it carries an error code.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_STRATEGY_PVP_REFRESH_NOT)]
public sealed partial class ZVMPacket_STRATEGY_PVP_REFRESH_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public PvpState? data;
}
