namespace Veltrane.Hosting;

/// <param name="ticket">Asks the local server for a new one.</param>
sealed class SignOnStandIn(StandInAnswers answers, Func<string> ticket) : ISignOn
{
    /// <summary>The passport that the launcher would hand over. By itself it signs nobody in.</summary>
    public const string Passport = "stand-in";

    public Action<uint>? Closed { get; set; }

    public void Validate(string passport, string gameId, Action<SignOnData?> onAnswer) =>
        answers.Give(
            nameof(Validate),
            answer =>
                onAnswer(
                    answer == ServiceAnswer.Success && passport.Length > 0
                        ? new(ticket(), DeviceId.Value, ZVCSynchronizedTime.GetServerUTCTime(), "WDE-0001")
                        : null
                )
        );
}
