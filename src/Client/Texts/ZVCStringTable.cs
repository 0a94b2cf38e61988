namespace Veltrane.Client;

/// <summary>The texts of the player's language by key.</summary>
public static partial class ZVCStringTable
{
    static readonly Dictionary<string, string> texts = [];

    /// <summary>The key itself where there is no text for it.</summary>
    public static string GetString(string? strID, bool bSkipErrorCheck = false)
    {
        if (strID is null)
            return "";
        if (texts.TryGetValue(strID, out var text))
            return text;
        if (!bSkipErrorCheck)
            Log.Debug($"No Define String: {strID}");
        return strID;
    }
}
