namespace Veltrane.Model;

/// <summary>What a mission counts. The meaning of the values depends on the kind.</summary>
public sealed class MissionCond
{
    public ZVM_MISSION_COND mission_cond = ZVM_MISSION_COND.NONE;
    public List<int> value1 = [];
    public int value2;
    public int value3;
}
