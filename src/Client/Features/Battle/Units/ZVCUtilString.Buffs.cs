/*
 * Writes the short texts for statuses and for what buffs do to stats. Both stat methods hand
 * BuffAmount a raw integer with its scale and decimals, and it joins name, sign and magnitude.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <remarks>Statuses, and what buffs do to stats.</remarks>
public static partial class ZVCUtilString
{
    public static string GetStatusName(ZVM_UNIT_STATUS_EFFECT status) =>
        ZVMUnitStatusTemplet.Find(status) is { } templet ? ZVCStringTable.GetString(templet.m_StatusStrID) : "";

    public static string GetStatusImmuneName(ZVM_UNIT_STATUS_EFFECT status) =>
        GetStatusName(status) is { Length: > 0 } name ? ZVCStringTable.GetString("SI_BATTLE_IMMUNE_COMMON", name) : "";

    /// <param name="TTRate">The value is in ten-thousandths instead of hundredths.</param>
    public static string GetBuffStatValueShortString(ZVM_STAT_TYPE statType, int Value, bool TTRate) =>
        BuffAmount(statType, Value, TTRate ? 10000 : 100, TTRate ? "F4" : "F2");

    /// <param name="TTRate">The factor is in hundredths of a percent.</param>
    public static string GetBuffStatFactorShortString(ZVM_STAT_TYPE statType, int Factor, bool TTRate) =>
        BuffAmount(statType, Factor, TTRate ? 100 : 1, "F2") + "%";

    static string BuffAmount(ZVM_STAT_TYPE type, int amount, int scale, string decimals)
    {
        // A stat whose name is reversed when negative keeps the plus, as the name already tells
        // the direction.
        var sign = amount < 0 && !IsNameReversedIfNegative(type) ? '-' : '+';
        // The decimal cast keeps the fraction: at scale 100, 1250 becomes 12.50, while 1200 has no
        // remainder and becomes 12.
        var magnitude = Math.Abs((decimal)amount / scale).ToString(amount % scale == 0 ? "F0" : decimals, CultureInfo.InvariantCulture);
        return $"{GetStatShortName(type, amount < 0)} {sign}{magnitude}";
    }
}
