using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>
/// Has labels show names and numbers at their longest. The texts themselves stay, so that roads find everything as usual.
/// </summary>
static partial class LongestTexts
{
    const string Name = "WMWMWMWMWMWMWMWM";
    const string MoreDigits = ",888";

    static string known = "";
    static Regex names = new("(?!)");

    /// <summary>Names are the same in every language.</summary>
    public static string WithoutNames(string text) => names.Replace(text, "");

    /// <summary>Reads the names anew if there are others, since new people turn up in the course of a road.</summary>
    public static void Learn(Road road)
    {
        if ((road.Options.ShowsLongest || road.Options.ReadsProofs) && road.Server.Tell($"names") is var all && all != known)
        {
            known = all;
            var words = all.Split(' ').Skip(1).OrderByDescending(static name => name.Length).Select(Regex.Escape);
            // Korean particles follow without a blank.
            names = new Regex($"(?<![A-Za-z0-9])({string.Join('|', words)})(?![A-Za-z0-9])", RegexOptions.Compiled);
            Label.Rewording = road.Options.ShowsLongest ? Lengthen : null;
        }
    }

    static string Lengthen(string text) => Numbers().Replace(names.Replace(text, Name), $"$0{MoreDigits}");

    [GeneratedRegex(@"\d{2,3}(,\d{3})+(?![,.\d])")]
    private static partial Regex Numbers();
}
