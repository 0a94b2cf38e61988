/*
 * Holds the pending tuning result for one equip: two stat options and a set option.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMEquipTuningCandidate : ISerializable
{
    public long equipUid;
    /// <summary>
    /// Both options start as NST_RANDOM rather than the enum's zero value.
    /// </summary>
    public ZVM_STAT_TYPE option1 = ZVM_STAT_TYPE.NST_RANDOM;
    public ZVM_STAT_TYPE option2 = ZVM_STAT_TYPE.NST_RANDOM;
    public int setOptionId;
}
