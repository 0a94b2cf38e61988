namespace Veltrane.LocalServer;

/// <summary>
/// Somebody asks somebody else to a match or into a room; each kind has messages of its own. Either of the two may be a made-up company,
/// but not both.
/// </summary>
public abstract class Invitation(IPerson host, IPerson guest)
{
    public IPerson Host => host;

    public IPerson Guest => guest;

    /// <summary>In UTC. Without an answer it ends then.</summary>
    internal DateTime Deadline { get; set; } = DateTime.MaxValue;

    /// <summary>In UTC, when a company answers; the largest date where it lets the time run out.</summary>
    internal DateTime AnswerDue { get; set; } = DateTime.MaxValue;

    /// <summary>Whether the invited company will accept.</summary>
    internal bool IsWelcome { get; set; }

    internal DateTime Next => AnswerDue < Deadline ? AnswerDue : Deadline;

    /// <summary>Refuses where the match could not be played, or the room has no place. Asked at the beginning and once more on accepting.</summary>
    protected internal abstract void Check();

    /// <summary>Shows the question to the guest.</summary>
    protected internal abstract void Ask(Player player);

    /// <summary>The guest has said yes, and <see cref="Check"/> has nothing against it.</summary>
    protected internal abstract void Accept();

    /// <summary>Tells a player that the invitation has ended without a match.</summary>
    /// <param name="other">Whom the player was waiting for: the client passes over news of anybody else.</param>
    protected internal abstract void Tell(Player player, IPerson other, PrivatePvpCancelType reason);
}
