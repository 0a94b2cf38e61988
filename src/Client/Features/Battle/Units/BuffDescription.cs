namespace Veltrane.Client;

/// <summary>What a buff does, in one line.</summary>
public static class BuffDescription
{
    /// <summary>The same few buffs come again and again in a fight.</summary>
    static readonly Dictionary<(ZVMBuffTemplet Buff, int Level, int Overlaps, bool IsSon, ZVM_NATIONAL_CODE Language), string> known = [];

    public static string Of(ZVMBuffTemplet templet, ZVMBuffSyncData sync)
    {
        var key = (templet, (int)sync.m_BuffStatLevel, (int)sync.m_OverlapCount, sync.m_bRangeSon, ZVCStringTable.GetNationalCode());
        return known.TryGetValue(key, out var text) ? text : known[key] = Write(templet, sync);
    }

    [DropsTables]
    static void Drop() => known.Clear();

    static string Write(ZVMBuffTemplet templet, ZVMBuffSyncData sync) =>
        string.Join(
            ", ",
            Statuses(templet).Concat(Rules(templet, sync)).Concat(Amounts(templet, sync)).Where(static part => part.Length > 0)
        );

    static IEnumerable<string> Statuses(ZVMBuffTemplet templet) =>
        templet.m_ApplyStatus.Select(ZVCUtilString.GetStatusName).Concat(templet.m_ImmuneStatus.Select(ZVCUtilString.GetStatusImmuneName));

    static string[] Rules(ZVMBuffTemplet templet, ZVMBuffSyncData sync) =>
        [
            If(templet.m_AddAttackUnitCount != 0, "SI_BATTLE_BUFF_ADD_ATTACK_UNIT_COUNT"),
            If(templet.m_fAddAttackRange > 0, "SI_BATTLE_BUFF_ADD_ATTACK_RANGE"),
            If(templet.m_bDispelBuff, "SI_BATTLE_BUFF_DISPEL_BUFF"),
            If(templet.m_bRangeSonDispelBuff && sync.m_bRangeSon, "SI_BATTLE_BUFF_DISPEL_BUFF"),
            If(templet.m_bNotCastSummon, "SI_BATTLE_BUFF_NOT_CAST_SUMMON"),
            If(templet.m_bRangeSonDispelDebuff && sync.m_bRangeSon, "SI_BATTLE_BUFF_DISPEL_DEBUFF"),
            If(templet.m_bDispelDebuff, "SI_BATTLE_BUFF_DISPEL_DEBUFF"),
            If(templet.m_SuperArmorLevel == ZVM_SUPER_ARMOR_LEVEL.NSAL_SUPER, "SI_BATTLE_BUFF_SUPERARMOR_SUPER"),
            If(templet.m_SuperArmorLevel == ZVM_SUPER_ARMOR_LEVEL.NSAL_HYPER, "SI_BATTLE_BUFF_SUPERARMOR_HYPER"),
            If(templet.m_SuperArmorLevel == ZVM_SUPER_ARMOR_LEVEL.NSAL_SKILL, "SI_BATTLE_BUFF_SUPERARMOR_SKILL"),
        ];

    static string[] Amounts(ZVMBuffTemplet templet, ZVMBuffSyncData sync)
    {
        var feedback = templet.m_fHealFeedback + (templet.m_fHealFeedbackPerLevel * Math.Max(sync.m_BuffStatLevel - 1, 0));
        return
        [
            If(templet.m_fDamageTransfer > 0, "SI_BATTLE_DAMAGE_TRANSFER", Percent(templet.m_fDamageTransfer)),
            If(templet.m_fDamageReflection > 0, "SI_BATTLE_DAMAGE_REFLECTION", Percent(templet.m_fDamageReflection)),
            If(templet.m_fHealFeedback > 0, "SI_BATTLE_HEAL_FEEDBACK", Percent(feedback)),
            If(templet.m_UnitLevel > 0, "SI_BATTLE_BUFF_UNIT_LEVEL_UP", templet.m_UnitLevel),
            If(templet.m_UnitLevel < 0, "SI_BATTLE_BUFF_UNIT_LEVEL_DOWN", templet.m_UnitLevel),
            .. Enumerable.Range(0, ZVMBuffTemplet.StatCount).Select(i => TextOf(templet.GetStat(i), sync)),
        ];
    }

    static string TextOf(BuffStat stat, ZVMBuffSyncData sync)
    {
        if (stat.Type == ZVM_STAT_TYPE.NST_END)
        {
            return "";
        }

        var isPercent = ZVMUnitStatManager.IsPercentStat(stat.Type);
        if (!isPercent && stat.Value != 0)
        {
            return ZVCUtilString.GetBuffStatValueShortString(stat.Type, Total(stat.Value), TTRate: true);
        }

        var share = isPercent ? stat.Value : stat.Factor;
        return share == 0 ? "" : ZVCUtilString.GetBuffStatFactorShortString(stat.Type, Total(share), TTRate: true);

        int Total(int amount) => sync.m_OverlapCount * (amount + (stat.AddPerLevel * (sync.m_BuffStatLevel - 1)));
    }

    static int Percent(float share) => (int)MathF.Floor(share * 100);

    static string If(bool holds, string key) => holds ? ZVCStringTable.GetString(key) : "";

    static string If(bool holds, string key, int number) => holds ? ZVCStringTable.GetString(key, number) : "";
}
