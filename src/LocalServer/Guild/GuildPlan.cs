namespace Veltrane.LocalServer;

/// <summary>What is going to happen in a guild without a player's doing.</summary>
/// <param name="Due">In UTC.</param>
/// <param name="Person">Whom it concerns, if anybody.</param>
sealed record GuildPlan(DateTime Due, GuildPlanKind Kind, long Guild, long Person = 0);

enum GuildPlanKind
{
    /// <summary>Its master lets a player in, or does not.</summary>
    AnswerRequest,

    /// <summary>A made-up company that was invited comes, or does not.</summary>
    AnswerInvitation,
    Dissolve,

    /// <summary>Somebody says something while a player is there.</summary>
    Talk,

    /// <summary>Somebody answers a player.</summary>
    Reply,

    /// <summary>Somebody greets a player who has just joined.</summary>
    Welcome,
}
