using System.Globalization;

namespace Veltrane.Client;

/// <summary>
/// What players read is formatted with the current culture, as $"{count:N0}" does by itself: that of the machine, whichever language the
/// game speaks. Files, keys and messages name the invariant culture.
/// </summary>
public static class ShownNumbers
{
    /// <summary>Keeps what would not fit the game's own texts out of the machine's culture.</summary>
    public static void BeginAsOnThisMachine()
    {
        var culture = (CultureInfo)CultureInfo.CurrentCulture.Clone();
        culture.DateTimeFormat = DateTimeFormatInfo.InvariantInfo;
        var numbers = culture.NumberFormat;
        numbers.NegativeSign = "-";
        // Digits are always written as 0 to 9, and an Arabic comma between those reads as a decimal point.
        if (numbers.NativeDigits[0] != "0")
        {
            (numbers.NumberGroupSeparator, numbers.NumberDecimalSeparator, numbers.PercentSymbol) = (",", ".", "%");
        }

        CultureInfo.CurrentCulture = culture;
    }
}
