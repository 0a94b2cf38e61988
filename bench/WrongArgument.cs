using System.Globalization;

namespace Veltrane.Bench;

/// <summary>Ends a command that can do nothing with an argument, by one line in place of a stack trace.</summary>
sealed class WrongArgument(string message) : Exception(message)
{
    /// <summary>The number at that place, or the usual one where nothing stands there.</summary>
    public static int Number(string[] arguments, int place, int usual) =>
        arguments.ElementAtOrDefault(place) is not { } written ? usual
        : int.TryParse(written, CultureInfo.InvariantCulture, out var number) ? number
        : throw new WrongArgument($"{written} is not a number.");
}
