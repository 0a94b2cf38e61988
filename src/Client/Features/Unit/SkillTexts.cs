/*
 * Looks up a skill's name and description in the string table by the keys in its templet.
 */
namespace Veltrane.Client;

public static class SkillTexts
{
    extension(ZVMUnitSkillTemplet skill)
    {
        public string GetSkillName() => ZVCStringTable.GetString(skill.m_SkillName);

        public string GetSkillDesc() => ZVCStringTable.GetString(skill.m_SkillDesc);
    }
}
