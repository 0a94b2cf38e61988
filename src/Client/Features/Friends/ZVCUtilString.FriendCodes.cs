using System.Globalization;

namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    /// <summary>Players give it to each other; empty for those who have none.</summary>
    public static string GetFriendCode(long friendCode) =>
        friendCode > 0 ? string.Create(CultureInfo.InvariantCulture, $"#{friendCode}") : "";

    /// <summary>Empty also where a player who streams hides it.</summary>
    /// <param name="bOpponent">Another player's, not the own one.</param>
    public static string GetFriendCode(long friendCode, bool bOpponent) => IsHiddenInStream(bOpponent) ? "" : GetFriendCode(friendCode);
}
