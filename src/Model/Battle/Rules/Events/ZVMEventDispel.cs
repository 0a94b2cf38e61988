namespace Veltrane.Model;

/// <summary>Takes debuffs from allies or buffs from enemies, nearest first.</summary>
[TableRecord]
public sealed partial class ZVMEventDispel : ZVMOneTimeEvent
{
    /// <summary>Debuffs of allies, otherwise buffs of enemies.</summary>
    public bool m_bDebuff = true;

    /// <summary>Endless ones too.</summary>
    public bool m_bDeleteInfinity;

    /// <summary>Both 0: anywhere.</summary>
    public float m_fRangeMin;
    public float m_fRangeMax;

    /// <summary>0: no limit, whatever the skill level adds.</summary>
    public int m_MaxCount;

    public bool m_bTargetSelf;
    public int m_DispelCountPerSkillLevel;
}
