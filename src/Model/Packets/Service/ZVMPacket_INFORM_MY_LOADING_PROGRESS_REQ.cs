namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ)]
public sealed partial class ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ : ISerializable
{
    public byte progress;
}
