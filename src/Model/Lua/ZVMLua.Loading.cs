namespace Veltrane.Model;

// Finds, deciphers and runs the data scripts of the download folder and the bundles.
public sealed partial class ZVMLua
{
    const string BundleFileList = "LUA_ASSET_BUNDLE_FILE_LIST";
    const string DevPostfix = "_DEV";
    const int BytesPerMegabyte = 1_048_576;

    static readonly IStrConverter _converter = new EasyStrConverter();

    static int m_LUA_STATIC_BUF_SIZE = 2 * BytesPerMegabyte;

    // Shared by all readers, so two loads must never run at the same time. It only grows.
    static byte[] m_LUA_STATIC_BUF = new byte[m_LUA_STATIC_BUF_SIZE];

    /// <summary>Where scripts come from; the program sets it before the first load. Until then names are those of packed scripts.</summary>
    public static IScriptSource Source { get; set; } = new ScriptTexts { Form = ScriptForm.Packed };

    /// <summary>For the content check: the columns of the files that are read, by their names. The game has none.</summary>
    public static TableColumns? Columns { get; set; }

    /// <summary>The plain name of a script as it is stored.</summary>
    public static string GetEncryptedFileName(string fileName)
    {
        if (!HasConvertedName(fileName))
        {
            return fileName;
        }

        if (Source.Form.UpperCaseNames)
        {
            Log.Info($"[GetEncryptedFileName FileName convert to uppercase] : {fileName}");
            fileName = fileName.ToUpperInvariant();
        }

        return _converter.Encryption(fileName);
    }

    /// <summary>The plain name of a stored one.</summary>
    public static string GetDecryptedFileName(string fileName) => HasConvertedName(fileName) ? _converter.Decryption(fileName) : fileName;

    /// <summary>Whether the bundle, which must be loaded, holds the script. Loose files are not asked.</summary>
    public static bool CheckCommonFileExist(string bundleName, string fileName, bool bAddCompiledLuaPostFix) =>
        Source.HasAsset(bundleName, AssetName(GetEncryptedFileName(fileName), bAddCompiledLuaPostFix));

    /// <summary>Loads and runs one script. A failure is logged, and the caller decides what a missing table means.</summary>
    public bool LoadCommonPath(string bundleName, string fileName, bool bAddCompiledLuaPostFix)
    {
        if (LoadCommonPathBase(bundleName, fileName, bAddCompiledLuaPostFix, Source.Form.DevScripts, out var errorMessage))
        {
            return true;
        }

        Log.ErrorAndExit($"LUA Loading Error. FileName:{fileName} BundleName:{bundleName} error:{errorMessage}");
        Log.ErrorAndExit(errorMessage);
        return false;
    }

    public bool LoadCommonPathBase(
        string bundleName,
        string fileName,
        bool bAddCompiledLuaPostFix,
        bool bUseDevScript,
        out string errorMessage
    )
    {
        errorMessage = "";
        fileNameForDebug = fileName;
        _columns = Columns?.Open(fileName);
        var stored = GetEncryptedFileName(fileName);
        if (RunLooseFile(bundleName, stored, bAddCompiledLuaPostFix))
        {
            return true;
        }

        try
        {
            var assetName = AssetName(stored, bAddCompiledLuaPostFix);
            var asset = Source.ReadAsset(bundleName, assetName);
            if (asset is null)
            {
                Log.Error($"Resources.Load null: {assetName}");
            }

            if (bUseDevScript && CheckCommonFileExist(bundleName, fileName + DevPostfix, bAddCompiledLuaPostFix))
            {
                return LoadCommonPathBase(bundleName, fileName + DevPostfix, bAddCompiledLuaPostFix, false, out errorMessage);
            }

            RunAsset(asset ?? throw new FileNotFoundException($"no script {fileName} in bundle {bundleName}"), assetName);
            return true;
        }
        catch (Exception exception)
        {
            errorMessage = exception.Message;
            Log.ErrorFormat("Lua parse Error from {0} : {1}", fileName, errorMessage);
            return false;
        }
    }

    public static void LoadServerPath(string fileName) =>
        throw new NotSupportedException($"trying to load server path sript. fileName:{fileName}");

    static bool HasConvertedName(string fileName) => Source.Form.ConvertedNames && !IsBundleFileList(fileName);

    // The bundle file list is needed to find everything else: always source text under its plain name.
    static bool IsBundleFileList(string name) => name.Contains(BundleFileList, StringComparison.Ordinal);

    static string AssetName(string stored, bool compiledPostfix) => compiledPostfix ? stored + "_c" : stored;

    bool RunLooseFile(string bundleName, string stored, bool compiledPostfix)
    {
        var bytes = Source.ReadLooseFile($"{bundleName.ToUpperInvariant()}/{stored}{(compiledPostfix ? "_C.bytes" : ".bytes")}");
        if (bytes is null)
        {
            return false;
        }

        Crypto2.Decrypt(bytes, bytes.Length);
        RunDeciphered(bytes, stored);
        return true;
    }

    void RunAsset(byte[] asset, string assetName)
    {
        GrowBuffer(asset.Length);
        asset.CopyTo(m_LUA_STATIC_BUF, 0);
        Crypto2.Decrypt(m_LUA_STATIC_BUF, asset.Length);
        RunDeciphered(m_LUA_STATIC_BUF.AsSpan(0, asset.Length), assetName);
    }

    void RunDeciphered(ReadOnlySpan<byte> script, string name)
    {
        if (Source.Form.Compiled && !IsBundleFileList(name))
        {
            Run(script, name, ChunkForm.Compiled);
        }
        else
        {
            Run(script.StartsWith("\uFEFF"u8) ? script["\uFEFF"u8.Length..] : script, name, ChunkForm.Source);
        }
    }

    static void GrowBuffer(int length)
    {
        if (m_LUA_STATIC_BUF_SIZE >= length + 10)
        {
            return;
        }

        m_LUA_STATIC_BUF_SIZE = length * 2 + 20;
        m_LUA_STATIC_BUF = new byte[m_LUA_STATIC_BUF_SIZE];
        Log.Debug($"루아 버퍼 확장 : {m_LUA_STATIC_BUF_SIZE / BytesPerMegabyte} Mb");
    }
}
