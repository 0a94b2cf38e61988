/*
 * Tracks play, restore and best-result figures for one stage, together with its next reset date.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMStagePlayData : ISerializable
{
    public int stageId;
    public long playCount;
    public long restoreCount;
    public long bestKillCount;
    public DateTime nextResetDate;
    public int bestClearTimeSec;
    /// <summary>
    /// Separate from playCount, which sits beside the reset date.
    /// </summary>
    public long totalPlayCount;
}
