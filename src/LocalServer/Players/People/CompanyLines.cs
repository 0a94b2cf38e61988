namespace Veltrane.LocalServer;

/// <summary>What made-up companies write. They send the keys of texts, so that everybody reads them in his own language.</summary>
public static class CompanyLines
{
    /// <summary>How many texts there are of each kind. A new one goes to the end, since others keep what has been said.</summary>
    public static IReadOnlyDictionary<string, int> Counts { get; } =
        new Dictionary<string, int>
        {
            ["ANSWER_GREETING"] = 16,
            ["ANSWER_THANKS"] = 14,
            ["ANSWER_QUESTION"] = 18,
            ["ANSWER_EMOTICON"] = 13,
            ["ANSWER_OTHER"] = 39,
            ["TOPIC"] = 6,
            ["PROFILE"] = 24,
            ["GUILD"] = 24,
            ["NOTICE"] = 6,
            ["MEMBER"] = 16,
            ["HELLO"] = 12,
            ["DONATED"] = 10,
            ["THANKS"] = 8,
            ["WELCOME"] = 7,
            ["REVIEW"] = 22,
        };

    /// <param name="number">From 1.</param>
    public static string Key(string kind, int number) => $"SI_SAID_{kind}_{number}";

    public static string AnswerOf(Company company, ChatMood mood, long message) =>
        Pick(company, $"ANSWER_{mood}".ToUpperInvariant(), message);

    /// <summary>What a company says of itself; some say nothing.</summary>
    public static string CommentOf(Company company) => company.Draw("silence") < 0.15 ? "" : Pick(company, "PROFILE");

    /// <summary>A member's greeting, which is empty for some.</summary>
    public static string GuildGreetingOf(Company company) => company.Draw("guild silence") < 0.2 ? "" : Pick(company, "MEMBER");

    internal static string OnVisit(GuildVisit visit, long message) =>
        Pick(visit.Company, visit.Donations.Count > 0 ? "DONATED" : "HELLO", message);

    public static string Welcome(Company company, long message) => Pick(company, "WELCOME", message);

    /// <summary>Something to say to the guild when nobody else is talking.</summary>
    public static string Idle(Company company, long message) =>
        Pick(company, company.Draw("guild mood", message) < 0.5 ? "HELLO" : "THANKS", message);

    static string Pick(Company company, string kind, long message = 0) =>
        Key(kind, 1 + (int)(Counts[kind] * company.Draw($"says {kind}", message)));
}
