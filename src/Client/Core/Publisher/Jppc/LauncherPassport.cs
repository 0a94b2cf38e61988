namespace Veltrane.Client;

/// <summary>
/// The publisher's launcher hands its passport over on the command line. It opens an account, so it is taken from there before anything
/// writes the line down, and lives in memory only.
/// </summary>
public static class LauncherPassport
{
    const string Prefix = "/passport:";

    /// <summary>Empty where the game was started otherwise.</summary>
    public static string Current { get; set; } = "";

    /// <returns>The arguments without the passport.</returns>
    public static string[] TakeFrom(string[] arguments)
    {
        if (arguments is not [var first, .. var others] || !first.Contains(Prefix, StringComparison.Ordinal))
        {
            return arguments;
        }

        Current = first.Replace(Prefix, "", StringComparison.Ordinal);
        return others;
    }
}
