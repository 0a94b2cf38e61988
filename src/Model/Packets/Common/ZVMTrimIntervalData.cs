namespace ClientPacket.Common;

/// <summary>The tries used up in the current interval.</summary>
public sealed partial class ZVMTrimIntervalData : ISerializable
{
    public int trimTryCount;
    public int trimRetryCount;
    public int trimRestoreCount;
}
