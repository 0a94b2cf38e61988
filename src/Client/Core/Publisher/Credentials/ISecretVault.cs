namespace Veltrane.Client;

/// <summary>A place where the system keeps secrets, encrypted. It may be slow and may fail; it is never called by the frames.</summary>
public interface ISecretVault
{
    Task<string?> Read(string entry);

    Task Write(string entry, string secret);
}
