namespace Veltrane.Hosting;

/// <param name="ticket">Asks the local server for a new one.</param>
sealed class StoreStandIn(StandInAnswers answers, Func<string> ticket) : IStoreClient
{
    const ulong UserId = 76_000_000_000_000_001;
    const string AppId = "819";

    public string? GameLanguage { get; set; } = "english";

    public string? Country => "US";

    public bool Start() => true;

    public void RequestTicket(Action<StoreTicket?> onAnswer) =>
        answers.Give(
            nameof(RequestTicket),
            answer => onAnswer(answer == ServiceAnswer.Success ? new(Convert.FromHexString(ticket()), UserId, AppId) : null)
        );
}
