/*
 * Looks up a ship skill's name, description and build description in the string table by the keys
 * in its templet.
 */
namespace Veltrane.Client;

public static class ShipTexts
{
    extension(ZVMShipSkillTemplet skill)
    {
        public string GetName() => ZVCStringTable.GetString(skill.m_SkillName);

        public string GetDesc() => ZVCStringTable.GetString(skill.m_SkillDesc);

        public string GetBuildDesc() => ZVCStringTable.GetString(skill.m_SkillBuildDesc);
    }
}
