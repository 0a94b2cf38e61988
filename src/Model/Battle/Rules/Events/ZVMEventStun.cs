namespace Veltrane.Model;

/// <summary>Stuns the nearest enemies. Amounts per skill level count from the second level on.</summary>
[TableRecord]
public sealed partial class ZVMEventStun : ZVMOneTimeEvent
{
    public float m_fStunTime;

    /// <summary>0: any distance.</summary>
    public float m_fRange;

    /// <summary>0: all of them, whatever the skill level adds.</summary>
    public int m_MaxCount;

    public float m_fStunTimePerSkillLevel;
    public int m_StunCountPerSkillLevel;
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_IgnoreStyleType = [];
}
