using System.Collections.Concurrent;

namespace Veltrane.Client;

/// <summary>
/// The system's store behind a copy in memory, so that neither the start nor a frame ever waits for it. Where it fails, the copy does
/// for this run.
/// </summary>
public sealed class SystemCredentials : CredentialStore
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    readonly ConcurrentDictionary<string, string> entries = new();
    readonly ISecretVault vault;
    readonly string entry;

    /// <summary>What the vault holds. Only the work below touches it, one piece after the other.</summary>
    string stored = "";
    Task work;

    /// <param name="entry">The one that is kept beyond this run.</param>
    public SystemCredentials(ISecretVault vault, string entry)
    {
        (this.vault, this.entry) = (vault, entry);
        work = Task.Run(() => Try(Load));
    }

    /// <param name="folder">The data folder: each has its own player.</param>
    public static CredentialStore Open(string folder, string entry)
    {
        if (OperatingSystem.IsWindows())
        {
            return new SystemCredentials(new ProtectedFiles(folder), entry);
        }

        return OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS") is { Length: > 0 } bus
            ? new SystemCredentials(new SecretService(bus, Path.GetFullPath(folder)), entry)
            : new MemoryCredentials();
    }

    public override string? Get(string entry) => entries.GetValueOrDefault(entry);

    public override void Set(string entry, string secret)
    {
        entries[entry] = secret;
        if (entry == this.entry)
        {
            work = work.ContinueWith(_ => Try(() => Save(secret)), TaskScheduler.Default).Unwrap();
        }
    }

    static async Task Try(Func<Task> step)
    {
        try
        {
            await step().WaitAsync(Patience).ConfigureAwait(false);
        }
        catch (Exception fault)
        {
            EngineLog.Info($"The system's store for passwords does not answer, so they are kept for this run only: {fault.Message}");
        }
    }

    async Task Load()
    {
        if (await vault.Read(entry).ConfigureAwait(false) is not { } secret)
        {
            return;
        }

        stored = secret;
        // The player may have entered a newer secret meanwhile, which stays.
        entries.TryAdd(entry, secret);
    }

    /// <summary>Skips an unchanged secret, since every sign-in sets it again.</summary>
    async Task Save(string secret)
    {
        if (secret == stored)
        {
            return;
        }

        await vault.Write(entry, secret).ConfigureAwait(false);
        stored = secret;
    }
}
