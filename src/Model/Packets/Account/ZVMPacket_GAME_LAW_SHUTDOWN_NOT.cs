namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_GAME_LAW_SHUTDOWN_NOT)]
public sealed partial class ZVMPacket_GAME_LAW_SHUTDOWN_NOT : ISerializable
{
    public ApplyType applyType;
    public DateTime applyTime;

    /// <summary>More than zero only warns; otherwise the sign-in ends now.</summary>
    public TimeSpan remainSpan;

    public enum ApplyType
    {
        None,
        TimeSelectionShutdown,
        ForceShutdown,
        ChildSelection,
    }
}
