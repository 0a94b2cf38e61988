using System.Security.Cryptography;

namespace Veltrane.LocalServer;

/// <summary>Admissions to the game: each good for one join, soon after the sign-in, even where the clock is moved in between.</summary>
sealed class AccessTokens
{
    const long Lifetime = 5 * 60 * 1000;

    readonly Dictionary<string, Ticket> tickets = new(StringComparer.Ordinal);

    public static string NewSecret() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    /// <param name="isReconnect">The same client comes back, so nobody has to be told that another one has taken over.</param>
    public string Issue(Player player, bool isReconnect)
    {
        foreach (var (old, _) in tickets.Where(static one => one.Value.EndsAt < Environment.TickCount64).ToList())
        {
            tickets.Remove(old);
        }

        var token = NewSecret();
        tickets.Add(token, new(player, isReconnect, Environment.TickCount64 + Lifetime));
        return token;
    }

    public Ticket? Take(string? token) =>
        token is not null && tickets.Remove(token, out var ticket) && ticket.EndsAt >= Environment.TickCount64 ? ticket : null;

    public sealed record Ticket(Player Player, bool IsReconnect, long EndsAt);
}
