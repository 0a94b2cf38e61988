namespace ClientPacket.Common;

public sealed partial class ZVMTrimIntervalData : ISerializable
{
    public int trimTryCount;
    public int trimRetryCount;
    public int trimRestoreCount;
}
