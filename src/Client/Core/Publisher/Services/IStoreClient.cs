namespace Veltrane.Client;

/// <summary>The program of the desktop store through which the game was started.</summary>
public interface IStoreClient
{
    /// <summary>Returns false when the store's program does not run.</summary>
    bool Start();

    /// <summary>Answers through <see cref="ServiceReports"/>; none where the store signs nobody in.</summary>
    void RequestTicket(Action<StoreTicket?> onAnswer);

    /// <summary>The store's own name of the game's language, such as english. None before it is known.</summary>
    string? GameLanguage { get; }

    string? Country { get; }
}

/// <param name="Bytes">The ticket as the store gives it; at most 1,024. It opens an account, so it is written nowhere.</param>
public sealed record StoreTicket(byte[] Bytes, ulong UserId, string AppId);

sealed class NoStoreClient : IStoreClient
{
    public string? GameLanguage => null;

    public string? Country => null;

    public bool Start() => false;

    public void RequestTicket(Action<StoreTicket?> onAnswer) => ServiceReports.Post(() => onAnswer(null));
}
