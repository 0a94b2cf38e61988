namespace Veltrane.Model;

/// <summary>
/// What must hold for a unit before an event or reaction of its battle file counts. In a range, -1 leaves that end open.
/// </summary>
[TableRecord]
public sealed partial class ZVMEventCondition
{
    const int Unresolved = -1;

    public ZVMMinMaxInt m_Phase = new(-1, -1);

    [NotRead, NotCopied]
    public bool m_bShipSkill;

    public string m_SkillStrID = "";

    /// <summary>Worked out from the text id by <see cref="CheckSkillID"/>, -1 before and for an unknown skill.</summary>
    [NotRead, NotCopied]
    public int m_SkillID = Unresolved;

    public ZVMMinMaxInt m_SkillLevel = new(-1, -1);

    [NotRead, NotCopied]
    public bool m_bMasterShipSkill;

    /// <summary>A skill of the unit that summoned this one.</summary>
    public string m_MasterSkillStrID = "";

    [NotRead, NotCopied]
    public int m_MasterSkillID = Unresolved;

    public ZVMMinMaxInt m_MasterSkillLevel = new(-1, -1);

    /// <summary>Only for the leader of its side. A summoned unit counts as its master.</summary>
    public bool m_bLeaderUnit;

    public string m_NeedBuffStrID = "";

    [NotRead]
    public short m_NeedBuffID;

    public ZVMMinMaxInt m_NeedBuffLevel = new(-1, -1);
    public ZVMMinMaxInt m_NeedBuffOverlapCount = new(-1, -1);
    public string m_IgnoreBuffStrID = "";

    [NotRead]
    public short m_IgnoreBuffID;

    public ZVMMinMaxInt m_IgnoreBuffLevel = new(-1, -1);
    public ZVMMinMaxInt m_IgnoreBuffOverlapCount = new(-1, -1);

    /// <summary>Share of the map's width, from the unit's own side.</summary>
    public ZVMMinMaxFloat m_MapPositon = new(-1, -1);

    /// <summary>Unlike the other ranges, one negative end switches the whole check off.</summary>
    public ZVMMinMaxFloat m_fHPRate = new(-1, -1);

    public ZVMMinMaxInt m_LevelRange = new(-1, -1);
    public bool m_bUsePVE = true;
    public bool m_bUsePVP = true;
    public ZVM_UNIT_STATUS_EFFECT m_IgnoreStatusEffect;
    public ZVM_UNIT_STATUS_EFFECT m_NeedStatusEffect;

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        // A condition read over an inherited one may name other skills and buffs.
        ForgetSkills();
        (m_NeedBuffID, m_IgnoreBuffID) = (0, 0);
        return true;
    }

    public void DeepCopyFromSource(ZVMEventCondition source)
    {
        if (m_SkillStrID != source.m_SkillStrID || m_MasterSkillStrID != source.m_MasterSkillStrID)
        {
            ForgetSkills();
        }

        CopyFields(source);
    }

    void ForgetSkills() => (m_SkillID, m_MasterSkillID) = (Unresolved, Unresolved);
}
