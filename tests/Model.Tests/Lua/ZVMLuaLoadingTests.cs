/*
 * Checks how ZVMLua finds, deciphers and runs stored scripts, and how it reports those that fail.
 * The constructor puts an in-memory store into the static ZVMLua.Source, a test fills its
 * dictionary with enciphered bytes, and Load or LoadText runs one file in a fresh ZVMLua and reads
 * back the global v. Source and InstructionLimit are static and outlive a test, so they have to be
 * put back after it. The last test works on the cipher alone.
 */
namespace Veltrane.Model.Tests;

public sealed class ZVMLuaLoadingTests : IDisposable
{
    readonly LogLines _log = new();
    readonly StoredScripts _stored = new();

    public ZVMLuaLoadingTests() => ZVMLua.Source = _stored;

    public void Dispose()
    {
        ZVMLua.Source = new ScriptTexts();
        _log.Dispose();
    }

    [Fact]
    public void A_loose_file_goes_before_the_bundle()
    {
        var name = ZVMLua.GetEncryptedFileName("LUA_ITEM");
        Assert.NotEqual("LUA_ITEM", name);
        // The name goes back in upper case to show that the reverse lookup does not depend on its
        // case.
        Assert.Equal("LUA_ITEM", ZVMLua.GetDecryptedFileName(name.ToUpperInvariant()));

        _stored.Assets[$"ab_script/{name}_c"] = Compiled("v = 1");
        Assert.Equal(1, Load("LUA_ITEM"));
        // The first entry stays in place, so getting the text instead of 1 shows that this
        // spelling of the path is tried first. The dictionary tells upper from lower case, so both
        // keys can stand side by side.
        _stored.Assets[$"AB_SCRIPT/{name}_C.bytes"] = Compiled("v = '둘'");
        Assert.Equal("둘", LoadText("LUA_ITEM"));
        Assert.True(ZVMLua.CheckCommonFileExist("ab_script", "LUA_ITEM", true));
        Assert.False(ZVMLua.CheckCommonFileExist("ab_script", "LUA_ITEM", false));
    }

    [Fact]
    public void The_bundle_file_list_is_source_text_under_its_own_name()
    {
        // The byte order mark checks that the loader gets past it before it reads the Lua text.
        _stored.Assets["ab_script/LUA_ASSET_BUNDLE_FILE_LIST_c"] = Encipher("\uFEFFv = 3"u8.ToArray());
        Assert.Equal(3, Load("LUA_ASSET_BUNDLE_FILE_LIST"));
    }

    /// <summary>
    /// In the fourth row pcall catches the error raised at the limit and the outer loop goes on, so
    /// stopping the script once is not enough. A null text stands for a source that lacks the
    /// script.
    /// </summary>
    [Theory]
    [InlineData("v = = 1", "unexpected symbol near '='")]
    [InlineData("v = nothing.x", "attempt to index a nil value")]
    [InlineData("while true do end", "the script does not end")]
    [InlineData("while true do pcall(function() while true do end end) end", "the script does not end")]
    [InlineData("io.open('x')", "attempt to index a nil value (global 'io')")]
    [InlineData("os.execute('x')", "attempt to call a nil value")]
    [InlineData("dofile('x')", "attempt to call a nil value")]
    [InlineData(null, "no script LUA_BAD")]
    public void A_bad_script_is_reported_and_does_not_hang(string? text, string expected)
    {
        var limit = ZVMLua.InstructionLimit;
        ZVMLua.InstructionLimit = 100_000;
        ZVMLua.Source = text is null ? new ScriptTexts() : new ScriptTexts { ["LUA_BAD"] = text };
        try
        {
            using var lua = new ZVMLua();
            Assert.False(lua.LoadCommonPath("AB_SCRIPT", "LUA_BAD", true));
        }
        finally
        {
            ZVMLua.InstructionLimit = limit;
        }

        Assert.Contains(
            _log.Errors,
            line => line.StartsWith("Lua parse Error from LUA_BAD : ", StringComparison.Ordinal) && line.Contains(expected)
        );
        Assert.Contains(
            _log.Errors,
            line => line.StartsWith("LUA Loading Error. FileName:LUA_BAD BundleName:AB_SCRIPT error:", StringComparison.Ordinal)
        );
    }

    [Fact]
    public void The_cipher_undoes_itself_from_any_offset()
    {
        var plain = Enumerable.Range(0, 300).Select(i => (byte)i).ToArray();
        var bytes = plain.ToArray();
        // Enciphers positions 3 to 292 in place, so 3 bytes before them and 7 after them must stay
        // as they were.
        Crypto2.Encrypt(bytes, 3, 290);
        Assert.Equal(plain[..3], bytes[..3]);
        Assert.Equal(plain[293..], bytes[293..]);
        // A byte may encipher to itself by chance, so a few matches among the 290 are allowed.
        Assert.True(bytes.Zip(plain).Skip(3).Take(290).Count(pair => pair.First == pair.Second) < 10);
        Crypto2.Decrypt(bytes, 3, 290);
        Assert.Equal(plain, bytes);
    }

    static int Load(string fileName)
    {
        using var lua = new ZVMLua();
        Assert.True(lua.LoadCommonPath("ab_script", fileName, true));
        return lua.GetInt32("v");
    }

    static string LoadText(string fileName)
    {
        using var lua = new ZVMLua();
        Assert.True(lua.LoadCommonPath("ab_script", fileName, true));
        return lua.GetString("v");
    }

    static byte[] Compiled(string text) => Encipher(ScriptCompiler.Compile(text, "LUA_ITEM.lua"));

    /// <summary>
    /// Changes the array it is given and returns that same array.
    /// </summary>
    static byte[] Encipher(byte[] bytes)
    {
        Crypto2.Encrypt(bytes, bytes.Length);
        return bytes;
    }

    sealed class StoredScripts : IScriptSource
    {
        public Dictionary<string, byte[]> Assets { get; } = [];

        /// <summary>
        /// Loose files and bundle assets share one dictionary, so only the spelling of the key
        /// tells them apart. A missing key gives null.
        /// </summary>
        public byte[]? ReadLooseFile(string path) => Assets.GetValueOrDefault(path);

        public byte[]? ReadAsset(string bundleName, string assetName) => Assets.GetValueOrDefault($"{bundleName}/{assetName}");

        public bool HasAsset(string bundleName, string assetName) => Assets.ContainsKey($"{bundleName}/{assetName}");
    }
}
