/*
 * Holds the counters for sending and receiving posts, with the date they next reset.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficePostState : ISerializable
{
    public bool broadcastExecution;
    public int sendCount;
    public int recvCount;
    public DateTime nextResetDate;
}
