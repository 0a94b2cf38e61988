namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ)]
public sealed partial class ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ : ISerializable
{
    /// <summary>Percent.</summary>
    public byte progress;
}
