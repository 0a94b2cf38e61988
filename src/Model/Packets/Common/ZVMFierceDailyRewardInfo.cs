/*
 * Tells whether the daily fierce reward was received and when it next resets.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMFierceDailyRewardInfo : ISerializable
{
    public bool isRecevied;
    public DateTime nextResetDate;
}
