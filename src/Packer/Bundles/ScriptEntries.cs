using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Packer;

/// <summary>Data scripts as the client looks for them: under converted names, compiled and enciphered.</summary>
public static class ScriptEntries
{
    const string Postfix = "_C.bytes";

    public static PackedEntry Compiled(string name, string digest, Func<string> read, string place) =>
        new(ZVMLua.GetEncryptedFileName(name) + Postfix, digest, () => Encipher(ScriptCompiler.Compile(read(), place)));

    /// <summary>A script that the packer has written itself.</summary>
    public static PackedEntry Compiled(string name, string text) => Compiled(name, DigestOf(text), () => text, name);

    /// <summary>The list of all files is the one script that stays text.</summary>
    public static PackedEntry Text(string name, string text) =>
        new(name + Postfix, DigestOf(text), () => Encipher(Encoding.UTF8.GetBytes(text)));

    static string DigestOf(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    static byte[] Encipher(byte[] script)
    {
        Crypto2.Encrypt(script, script.Length);
        return script;
    }
}
