namespace Veltrane.Client;

/// <summary>The single sign-on of the publisher whose launcher starts the game.</summary>
public interface ISignOn
{
    /// <summary>The session has ended over there; the number says why. Called through <see cref="ServiceReports"/>.</summary>
    Action<uint>? Closed { get; set; }

    /// <summary>Answers through <see cref="ServiceReports"/>; none where the passport is not accepted.</summary>
    void Validate(string passport, string gameId, Action<SignOnData?> onAnswer);
}

/// <param name="Passport">The one that the game's server will accept. It opens an account, so it is written nowhere.</param>
/// <param name="AccountCode">What the publisher's customer centre asks players for.</param>
public sealed record SignOnData(string Passport, string HardwareId, DateTime Time, string AccountCode);

sealed class NoSignOn : ISignOn
{
    public Action<uint>? Closed { get; set; }

    public void Validate(string passport, string gameId, Action<SignOnData?> onAnswer) => ServiceReports.Post(() => onAnswer(null));
}
