namespace Veltrane.Client;

/// <summary>Keeps passwords, encrypted by the system or not at all.</summary>
public abstract class CredentialStore
{
    /// <summary>Set once at start.</summary>
    public static CredentialStore Current { get; set; } = new MemoryCredentials();

    public abstract string? Get(string entry);

    public abstract void Set(string entry, string secret);
}
