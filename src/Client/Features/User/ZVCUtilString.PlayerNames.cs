namespace Veltrane.Client;

/// <remarks>Names that a player who streams can hide.</remarks>
public static partial class ZVCUtilString
{
    const string HiddenName = "???";

    /// <summary>The name of a computer opponent is a text key.</summary>
    public static string GetUserNickname(string? nickname, bool bOpponent) =>
        IsHiddenInStream(bOpponent) ? HiddenName
        : bOpponent && nickname is not null && ZVCStringTable.CheckExistString(nickname) ? ZVCStringTable.GetString(nickname)
        : nickname ?? "";

    public static string GetUserGuildName(string? guildName, bool bOpponent) => IsHiddenInStream(bOpponent) ? HiddenName : guildName ?? "";

    internal static bool IsHiddenInStream(bool bOpponent) =>
        ZVCScenManager.GetScenManager()?.GetGameOptionData() is { } options
        && (bOpponent ? options.StreamingHideOpponentInfo : options.StreamingHideMyInfo);
}
