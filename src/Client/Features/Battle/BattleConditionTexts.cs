namespace Veltrane.Client;

public static class BattleConditionTexts
{
    extension(ZVMBattleConditionTemplet condition)
    {
        public string BattleCondName_Translated => ZVCStringTable.GetString(condition.m_BCondName);

        public string BattleCondDesc_Translated => ZVCStringTable.GetString(condition.m_BCondDescription);
    }
}
