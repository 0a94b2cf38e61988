using System.Runtime.Versioning;
using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Client;

/// <summary>Windows encrypts for its user; the result lies in a file of its own.</summary>
[SupportedOSPlatform("windows")]
public sealed class ProtectedFiles(string folder) : ISecretVault
{
    public Task<string?> Read(string entry)
    {
        var path = PathOf(entry);
        return Task.FromResult(
            File.Exists(path)
                ? Encoding.UTF8.GetString(ProtectedData.Unprotect(File.ReadAllBytes(path), null, DataProtectionScope.CurrentUser))
                : null
        );
    }

    public Task Write(string entry, string secret)
    {
        var hidden = ProtectedData.Protect(Encoding.UTF8.GetBytes(secret), null, DataProtectionScope.CurrentUser);
        WholeFile.Write(PathOf(entry), file => file.Write(hidden));
        return Task.CompletedTask;
    }

    string PathOf(string entry) => Path.Combine(folder, entry + ".protected");
}
