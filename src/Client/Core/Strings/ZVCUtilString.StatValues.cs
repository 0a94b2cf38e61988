using System.Globalization;

namespace Veltrane.Client;

/// <remarks>Stats with their numbers. A stat with a negative name shows less of itself as more of that.</remarks>
public static partial class ZVCUtilString
{
    const string ValueFormat = "{0} {1:+#;-#;''}";
    const string PercentFormat = "{0} {1:+#.0%;-#.0%;0%}";

    /// <param name="format">Takes the name and the value.</param>
    public static string GetStatShortString(string format, ZVM_STAT_TYPE type, float value) =>
        string.Format(
            CultureInfo.CurrentCulture,
            format,
            GetStatShortName(type, value),
            IsNameReversedIfNegative(type) ? Math.Abs(value) : value
        );

    public static string GetStatShortString(string format, ZVM_STAT_TYPE type, decimal value) =>
        string.Format(
            CultureInfo.CurrentCulture,
            format,
            GetStatShortName(type, value),
            IsNameReversedIfNegative(type) ? Math.Abs(value) : value
        );

    public static string GetStatShortString(ZVM_STAT_TYPE type, float value, bool bPercent) =>
        GetStatShortString(bPercent ? PercentFormat : ValueFormat, type, value);

    /// <summary>The factor where there is one, else the value.</summary>
    public static string GetStatShortString(ZVM_STAT_TYPE type, float factor, float value) =>
        factor == 0 ? GetStatValueShortString(type, value) : GetStatFactorShortString(type, factor);

    public static string GetStatFactorShortString(ZVM_STAT_TYPE type, float factor, string format = PercentFormat) =>
        GetStatShortString(format, type, factor);

    public static string GetStatValueShortString(ZVM_STAT_TYPE type, float value, string format = ValueFormat) =>
        GetStatShortString(format, type, value);

    /// <param name="Value">In hundredths, or with <paramref name="TTRate"/> in ten-thousandths.</param>
    public static string GetBuffStatValueShortString(ZVM_STAT_TYPE type, int Value, bool TTRate = false) =>
        NameAndScaled(type, Value, TTRate ? 4 : 2);

    /// <param name="Factor">In percent, or with <paramref name="TTRate"/> in hundredths of one.</param>
    public static string GetBuffStatFactorShortString(ZVM_STAT_TYPE type, int Factor, bool TTRate = false) =>
        NameAndScaled(type, Factor, TTRate ? 2 : 0) + "%";

    /// <summary>The name and the range that an option can roll.</summary>
    public static string GetStatShortNameForInvenEquip(ZVM_STAT_TYPE type, float minValue, float maxValue, bool bPercent)
    {
        var (min, max) = bPercent ? (ThreeDecimals(minValue), ThreeDecimals(maxValue)) : ((decimal)minValue, (decimal)maxValue);
        var reversed = max < 0 && IsNameReversedIfNegative(type);
        if (reversed)
        {
            (min, max) = (-max, -min);
        }

        return $"{GetStatShortName(type, reversed)} " + (bPercent ? $"{min:0.0%}~{max:0.0%}" : $"{min}~{max}");
    }

    /// <summary>Empty when there is nothing above 0 to show.</summary>
    public static string GetShipModuleStatValue(ZVM_STAT_TYPE type, float statValue, float statFactor)
    {
        var total = ThreeDecimals(statValue + statFactor);
        total = IsNameReversedIfNegative(type) ? Math.Abs(total) : total;
        return total <= 0
            ? ""
            : total.ToString(ZVMShipManager.IsPercentStat(type, statFactor) ? "0.0%" : "0.###", CultureInfo.CurrentCulture);
    }

    /// <summary>Rates are rounded so before they are written, wherever they stand: 3.45 % is 3.4 %.</summary>
    public static decimal ThreeDecimals(float value) => Math.Round((decimal)value, 3, MidpointRounding.ToEven);

    /// <summary>All decimals are written, or none.</summary>
    static string NameAndScaled(ZVM_STAT_TYPE type, int amount, int decimals)
    {
        var size = Math.Abs((decimal)amount) / (decimal)Math.Pow(10, decimals);
        var sign = amount < 0 && !IsNameReversedIfNegative(type) ? "-" : "+";
        return $"{GetStatShortName(type, amount < 0)} {sign}{size.ToString(decimal.IsInteger(size) ? "0" : $"F{decimals}", CultureInfo.CurrentCulture)}";
    }
}
