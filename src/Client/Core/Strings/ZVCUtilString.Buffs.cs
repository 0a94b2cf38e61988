using System.Globalization;

namespace Veltrane.Client;

/// <remarks>Buffs by their numbers.</remarks>
public static partial class ZVCUtilString
{
    const string ShortNumber = "0.##";

    /// <summary>Says that a company buff has come or gone.</summary>
    public static string GetCompanyBuffTitle(string buffName, bool bAddBuff) =>
        ZVCStringTable.GetString(bAddBuff ? "SI_DP_EVENT_BUFF_TITLE_ADD" : "SI_DP_EVENT_BUFF_TITLE_REMOVE", buffName);

    /// <summary>Fills a buff's numbers at a level into the marks of a text, such as "{value1}".</summary>
    public static string ApplyBuffValueToString(string str, ZVMBuffTemplet? targetBuffTemplet, int buffLevel, int buffTimeLevel)
    {
        if (targetBuffTemplet is not { } buff)
        {
            return str;
        }

        var time = buff.m_fLifeTime > 0 ? buff.m_fLifeTime + (buff.m_fLifeTimePerLevel * (buffTimeLevel - 1)) : buff.m_fLifeTime;
        str = Fill(str, "time", time);
        (ZVM_STAT_TYPE Type, int Value, int Factor, int PerLevel)[] stats =
        [
            (buff.m_StatType1, buff.m_StatValue1, buff.m_StatFactor1, buff.m_StatAddPerLevel1),
            (buff.m_StatType2, buff.m_StatValue2, buff.m_StatFactor2, buff.m_StatAddPerLevel2),
            (buff.m_StatType3, buff.m_StatValue3, buff.m_StatFactor3, buff.m_StatAddPerLevel3),
        ];
        foreach (var (place, stat) in stats.Index())
        {
            var number = place + 1;
            str = Fill(str, $"value{number}", Math.Abs(AtLevel(stat.Value, stat.PerLevel) * ValueScale(stat.Type)));
            str = Fill(str, $"factor{number}", Math.Abs(AtLevel(stat.Factor, stat.PerLevel) * 0.01f));
            if (str.Contains($"{{stat{number}}}", StringComparison.Ordinal))
            {
                str = str.Replace($"{{stat{number}}}", GetStatShortName(stat.Type), StringComparison.Ordinal);
            }

            str = Fill(str, $"statperlevel{number}", GetBuffStatPerLevelStringValue(stat.PerLevel, stat.Type, stat.Value, stat.Factor));
        }

        var barrier = buff.m_fBarrierHP == 0 ? 0 : (buff.m_fBarrierHPPerLevel * 100 * (buffLevel - 1)) + (buff.m_fBarrierHP * 100);
        str = Fill(str, "barrierhp", barrier);
        str = Fill(str, "barrierhpperlevel", buff.m_fBarrierHPPerLevel * 100);
        return str.Replace("{maxoverlapcount}", $"{buff.m_MaxOverlapCount:N0}", StringComparison.Ordinal);

        int AtLevel(int amount, int perLevel) => amount == 0 ? 0 : amount + (perLevel * (buffLevel - 1));
    }

    /// <summary>Each piece of the text, parted by "##", is filled from its buff. Pieces without a buff are dropped.</summary>
    public static string ApplyBuffValueToString(
        string str,
        IEnumerable<ZVMBuffTemplet?> targetBuffTemplets,
        int buffLevel,
        int timeLevel
    ) => string.Concat(str.Split("##").Zip(targetBuffTemplets, (piece, buff) => ApplyBuffValueToString(piece, buff, buffLevel, timeLevel)));

    public static string ApplyBuffValueToString(string str, IEnumerable<string> targetBuffTempletStrIDs, int buffLevel, int timeLevel) =>
        ApplyBuffValueToString(str, targetBuffTempletStrIDs.Select(ZVMBuffManager.GetBuffTempletByStrID), buffLevel, timeLevel);

    /// <summary>What a level adds to one stat of a buff, as shown.</summary>
    public static float GetBuffStatPerLevelStringValue(float statPerLevel, ZVM_STAT_TYPE statType, float statValue, float statFactor) =>
        statValue != 0 ? Math.Abs(statPerLevel * ValueScale(statType))
        : statFactor != 0 ? Math.Abs(statPerLevel * 0.01f)
        : 0;

    // Tables write parts of one in ten-thousandths; percent stats are shown as percents.
    static float ValueScale(ZVM_STAT_TYPE type) => ZVMUnitStatManager.IsPercentStat(type) ? 0.01f : 0.0001f;

    static string Fill(string text, string mark, float number) =>
        text.Replace($"{{{mark}}}", number.ToString(ShortNumber, CultureInfo.CurrentCulture), StringComparison.Ordinal);
}
