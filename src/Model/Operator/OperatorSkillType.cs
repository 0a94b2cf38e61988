namespace Veltrane.Model;

public enum OperatorSkillType
{
    /// <summary>A main skill: a tactical command.</summary>
    m_Tactical,

    /// <summary>A sub skill: a battle condition.</summary>
    m_Passive,
}
