namespace Veltrane.Client;

public static class BattleConditionTexts
{
    extension(ZVMBattleConditionTemplet condition)
    {
        public string BattleCondName_Translated => ZVCStringTable.GetString(condition.m_BCondName);

        public string BattleCondDesc_Translated => condition.WithNumbers(ZVCStringTable.GetString(condition.m_BCondDescription));
    }

    extension(ZVMBattleConditionTemplet? condition)
    {
        /// <summary>Fills the numbers of its buff into a text that has marks for them, such as "{factor1}".</summary>
        public string WithNumbers(string text) =>
            text.Contains('{') && condition?.m_listAllyBuffStrID.Concat(condition.m_listEnemyBuffStrID).FirstOrDefault() is { } buff
                ? ZVCUtilString.ApplyBuffValueToString(text, ZVMBuffManager.GetBuffTempletByStrID(buff), buffLevel: 1, buffTimeLevel: 1)
                : text;
    }
}
