/*
 * Asks to take one artifact during a dive, named by id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_SELECT_ARTIFACT_REQ)]
public sealed partial class ZVMPacket_DIVE_SELECT_ARTIFACT_REQ : ISerializable
{
    public int artifactID;
}
