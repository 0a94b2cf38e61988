/*
 * Tells the server which scene the client is now in, so the sender must not wait for a reply.
 */
namespace ClientPacket.Service;

/// <summary>Has no answer.</summary>
[PacketId(ClientPacketId.kZVMPacket_UI_SCEN_CHANGED_REQ)]
public sealed partial class ZVMPacket_UI_SCEN_CHANGED_REQ : ISerializable
{
    public ZVM_SCEN_ID scenID;
}
