/*
 * Answers the end of a trim run with its score details, the run state and the clear data.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_END_ACK)]
public sealed partial class ZVMPacket_TRIM_END_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isFirst;
    public int bestScore;
    public TrimModeState trimModeState = new();
    /// <summary>
    /// Nullable but preallocated, so a null here has to be assigned explicitly.
    /// </summary>
    public ZVMTrimClearData? trimClearData = new();
}
