/*
 * Fills the shared text dictionary from the script tables in one asset bundle. Loading by language
 * sets the present language, lists the bundle's assets, keeps those whose names fit the language,
 * and reads each file's rows into the dictionary. Nothing is emptied first, so texts loaded
 * earlier stay unless a later row has the same key.
 */
namespace Veltrane.Client;

public static partial class ZVCStringTable
{
    const string BundleName = "AB_SCRIPT_STRING_TABLE";
    const string CompiledPostfix = "_C";

    /// <summary>Adds the language's files to what is there already.</summary>
    public static bool LoadFromLUA(ZVM_NATIONAL_CODE eNationalCode)
    {
        // Set before the bundle is tried, so the language has changed even when false is returned.
        m_NationalCode = eNationalCode;
        var bundle = BundleName.ToLowerInvariant();
        AssetBundleManager.LoadAssetBundle(bundle, false);
        if (AssetBundleManager.GetAllAssetNameInBundle(bundle) is not { } names)
        {
            Log.Error("load fail, String Table Asset Bundle");
            return false;
        }

        foreach (var fileName in FilesOf(eNationalCode, names))
        {
            Log.Info("[stringTableFile] => " + fileName);
            LoadFromLUA(fileName, BundleName);
        }

        return true;
    }

    /// <summary>A key that is there already gets the new text.</summary>
    public static bool LoadFromLUA(string fileName, string bundleName)
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(bundleName, fileName, true))
        {
            return true;
        }

        if (!lua.OpenTable("m_dicString"))
        {
            Log.Error("StringTable can't find m_dicString table, fileName : " + fileName);
            return true;
        }

        // Rows are numbered from 1, and the first number that doesn't open ends the reading, so
        // rows after a gap are not reached.
        for (var row = 1; lua.OpenTable(row); row++)
        {
            var (key, text) = ("", "");
            lua.GetData(1, ref key);
            lua.GetData(2, ref text);
            if (!m_dicString.TryAdd(key, text))
            {
                Log.Error($"Duplicate String: {m_NationalCode}, {fileName} - {key}");
                m_dicString[key] = text;
            }

            lua.CloseTable();
        }

        return true;
    }

    /// <summary>The plain names of the language's files; developers' own are left out.</summary>
    static List<string> FilesOf(ZVM_NATIONAL_CODE code, IEnumerable<string> assetNames)
    {
        var ending = GetNationalPostfix(code) + CompiledPostfix;
        var found = new List<string>();
        foreach (var assetName in assetNames)
        {
            var isConverted = assetName.EndsWith(CompiledPostfix, StringComparison.OrdinalIgnoreCase);
            // The "_C" comes off before the name is decrypted, since it is not part of the
            // encrypted name.
            var plain = isConverted ? ZVMLua.GetDecryptedFileName(assetName[..^CompiledPostfix.Length]) : assetName;
            // For NNC_ENG the ending is "_ENG_C": "A_ENG" plus "_C" fits, while "A_KOREA" and
            // "A_ENG_DEV" are passed over.
            if (
                plain.EndsWith("_DEV", StringComparison.OrdinalIgnoreCase)
                || !(plain + CompiledPostfix).EndsWith(ending, StringComparison.OrdinalIgnoreCase)
            )
            {
                continue;
            }

            // A converted and a plain asset can yield the same name; only the first is kept.
            if (found.Contains(plain))
            {
                Log.Error($"Duplicate String Table File Name: {code}, {plain}");
                continue;
            }

            found.Add(plain);
        }

        return found;
    }
}
