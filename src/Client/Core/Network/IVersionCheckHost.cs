namespace Veltrane.Client;

/// <summary>What the contents-version check needs of the server directory, the stored tags and the game's clock.</summary>
public interface IVersionCheckHost
{
    /// <summary>The port of the current login server.</summary>
    int ServicePort { get; }

    /// <summary>The player signs in there.</summary>
    void SetLoginServer(string address, int port);

    /// <summary>Stores the current tags, and the server that gave them.</summary>
    void SaveTagToLocal();

    void SynchronizeClock(DateTime utcTime, TimeSpan utcOffset);
}
