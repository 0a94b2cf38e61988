using System.Globalization;
using System.Security.Cryptography;

namespace Veltrane.LocalServer;

/// <summary>Salted hashes in place of passwords.</summary>
static class Passwords
{
    const int Rounds = 100_000;
    const int SaltLength = 16;
    const int HashLength = 32;

    /// <summary>Rounds, salt and hash: what older records were hashed with stays known.</summary>
    public static string Hash(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltLength);
        // An empty one is anybody's first guess.
        var rounds = password.Length > 0 ? Rounds : 1;
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{rounds}.{Convert.ToBase64String(salt)}.{Convert.ToBase64String(Hash(password, salt, rounds, HashLength))}"
        );
    }

    public static bool Check(string password, string stored)
    {
        var parts = stored.Split('.');
        var hash = Convert.FromBase64String(parts[2]);
        var rounds = int.Parse(parts[0], CultureInfo.InvariantCulture);
        return CryptographicOperations.FixedTimeEquals(hash, Hash(password, Convert.FromBase64String(parts[1]), rounds, hash.Length));
    }

    static byte[] Hash(string password, byte[] salt, int rounds, int length) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, length);
}
