namespace Veltrane.Client;

/// <remarks>What other people have written.</remarks>
public static partial class ZVCUtilString
{
    const string SaidByCompanies = "SI_SAID_";

    /// <summary>Made-up companies write the keys of texts, so that everybody reads them in his own language.</summary>
    public static string GetWrittenText(string? text) =>
        text?.StartsWith(SaidByCompanies, StringComparison.Ordinal) == true ? ZVCStringTable.GetString(text) : text ?? "";
}
