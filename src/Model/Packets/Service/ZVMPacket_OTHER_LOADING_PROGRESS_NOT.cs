namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_OTHER_LOADING_PROGRESS_NOT)]
public sealed partial class ZVMPacket_OTHER_LOADING_PROGRESS_NOT : ISerializable
{
    /// <summary>Percent.</summary>
    public byte progress;
}
