using System.Collections.Concurrent;

namespace Veltrane.Client.Tests;

public sealed class SystemCredentialsTests
{
    const string Entry = "PASSWORD";

    [Fact]
    public void A_password_outlives_the_run_and_what_was_typed_beats_what_was_stored()
    {
        var vault = new SlowVault();
        var first = new SystemCredentials(vault, Entry);
        first.Set(Entry, "old");
        Assert.Equal("old", first.Get(Entry));
        vault.Answer.SetResult();
        Spin.Until(() => vault.Secrets.GetValueOrDefault(Entry) == "old", "the first password in the store");

        var second = new SystemCredentials(vault, Entry);
        Spin.Until(() => second.Get(Entry) == "old", "the stored password");

        vault.Answer = new();
        var third = new SystemCredentials(vault, Entry);
        third.Set(Entry, "new");
        vault.Answer.SetResult();
        Spin.Until(() => vault.Secrets[Entry] == "new", "the second password in the store");
        Assert.Equal("new", third.Get(Entry));
    }

    [Fact]
    public void A_store_that_fails_costs_nothing_but_the_next_start()
    {
        var vault = new SlowVault();
        vault.Answer.SetException(new IOException("no store"));
        var credentials = new SystemCredentials(vault, Entry);
        Assert.Null(credentials.Get(Entry));
        credentials.Set(Entry, "secret");
        Spin.Until(() => vault.Calls == 2, "the attempt to store");
        Assert.Equal("secret", credentials.Get(Entry));
    }

    /// <summary>Answers when the test says so.</summary>
    sealed class SlowVault : ISecretVault
    {
        int calls;

        public TaskCompletionSource Answer { get; set; } = new();

        public ConcurrentDictionary<string, string> Secrets { get; } = new();

        public int Calls => Volatile.Read(ref calls);

        public async Task<string?> Read(string entry)
        {
            Interlocked.Increment(ref calls);
            await Answer.Task;
            return Secrets.GetValueOrDefault(entry);
        }

        public async Task Write(string entry, string secret)
        {
            Interlocked.Increment(ref calls);
            await Answer.Task;
            Secrets[entry] = secret;
        }
    }
}
