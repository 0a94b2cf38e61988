namespace Veltrane.Model;

/// <summary>A state that a unit earns by entering others often enough.</summary>
[TableRecord]
public sealed partial class ZVMAccumStateChange
{
    /// <summary>All of these states count towards the same number.</summary>
    public List<string> m_listAccumStateName = [];
    public byte m_AccumCount;

    /// <summary>Seconds before another entry counts.</summary>
    public float m_fAccumCountCoolTime;

    /// <summary>Seconds after a change before the next.</summary>
    public float m_fAccumMainCoolTime;

    public string m_TargetStateName = "";
    public string m_AirTargetStateName = "";

    /// <summary>Distance to the target; a negative end is open.</summary>
    public ZVMMinMaxFloat m_fRange = new(-1, -1);

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        m_listAccumStateName.Clear();
        LoadFields(cZVMLua);
        return true;
    }
}
