namespace Veltrane.Model;

/// <summary>One stat that a skill gives to whoever has it.</summary>
/// <param name="m_fStatRate">Added as a share of the stat's base.</param>
public readonly record struct SkillStatData(ZVM_STAT_TYPE m_ZVM_STAT_TYPE, float m_fStatValue, float m_fStatRate);
