namespace Veltrane.Client;

/// <summary>For systems without a store of their own: what it keeps is forgotten when the program ends, never written in the clear.</summary>
public sealed class MemoryCredentials : CredentialStore
{
    readonly Dictionary<string, string> entries = [];

    public override string? Get(string entry) => entries.GetValueOrDefault(entry);

    public override void Set(string entry, string secret) => entries[entry] = secret;
}
