namespace ClientPacket.Common;

public sealed partial class ZVMEquipTuningCandidate : ISerializable
{
    public long equipUid;
    public ZVM_STAT_TYPE option1;
    public ZVM_STAT_TYPE option2;
    public int setOptionId;
}
