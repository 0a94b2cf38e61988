using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>
/// The contents version and the contents tags of this run. They decide which rows of the tables exist, so a change
/// takes effect only when the tables are loaded again.
/// </summary>
public static partial class ZVMContentsVersionManager
{
    public const string FileName = "LUA_CONTENTS_VERSION";
    public const string VersionVariableName = "ContentsVersion";

    public const string m_LOCAL_SAVE_CONTENTS_VERSION_KEY = "LOCAL_SAVE_CONTENTS_VERSION_KEY";
    public const string m_LOCAL_SAVE_CONTENTS_TAG_KEY = "LOCAL_SAVE_CONTENTS_TAG_KEY";
    public const string m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP = "LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP";
    public const string m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT = "LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT";

    static readonly string[] CountryTag = Enum.GetNames<CountryTagType>();
    static readonly string[] DataFormatChangeTag = Enum.GetNames<DataFormatChangeTagType>();
    static readonly HashSet<string> currentContentsTag = new(StringComparer.Ordinal);

    public static ZVMContentsVersion? CurrentVersion { get; set; }

    public static IReadOnlySet<string> CurrentContentsTag => currentContentsTag;

    public static IEnumerable<string> CurrentTagList => currentContentsTag;

    /// <summary>Makes the version current that the data bundle names.</summary>
    public static void LoadDefaultVersion()
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath("AB_SCRIPT", FileName, bAddCompiledLuaPostFix: true))
        {
            Log.Error($"[ContentsVersion] loading file failed:{FileName}");
        }

        var literal = "";
        if (!lua.GetData(VersionVariableName, ref literal))
        {
            Log.Error($"[ContentsVersion] loading default version failed:{VersionVariableName}");
        }

        if (!SetCurrent(literal))
        {
            Log.Error($"[ContentsVersion] parsing version value failed:{literal}");
        }
    }

    /// <summary>A text that is no version leaves none current.</summary>
    public static bool SetCurrent(string literal)
    {
        CurrentVersion = ZVMContentsVersion.Create(literal);
        if (CurrentVersion is null)
        {
            return false;
        }

        Log.Info($"[ContentsVersion] ContentsVersion:{CurrentVersion}");
        return true;
    }

    public static void AddTag(string? tag)
    {
        if (!string.IsNullOrEmpty(tag))
        {
            currentContentsTag.Add(tag);
        }
    }

    public static bool HasTag(string tag) =>
        string.IsNullOrWhiteSpace(tag) ? throw new ArgumentException($"[ContentsTag] param:{tag}") : currentContentsTag.Contains(tag);

    /// <summary>Whether something under this tag exists; without a tag it always does.</summary>
    public static bool CheckIfValid(string? tag) => string.IsNullOrWhiteSpace(tag) || HasTag(tag);

    public static bool HasCountryTag(CountryTagType countryTagType) => HasTag(CountryTag[(int)countryTagType]);

    public static bool HasDFChangeTagType(DataFormatChangeTagType tagType) => HasTag(DataFormatChangeTag[(int)tagType]);

    /// <summary>The first region, in the order of the enumeration, whose tag is current, or an empty text.</summary>
    public static string GetCountryTag() => Array.Find(CountryTag, HasTag) ?? "";

    public static string Dump() => $"version:{CurrentVersion} #tags:{currentContentsTag.Count}";

    /// <summary>Forgets the tags; the version stays.</summary>
    public static void Drop() => currentContentsTag.Clear();

    public static void DeleteLocalTag()
    {
        Log.Info("DeleteLocalTags");
        StoredSettings.Store.Delete(m_LOCAL_SAVE_CONTENTS_TAG_KEY);
        StoredSettings.Store.Delete(m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP);
        StoredSettings.Store.Delete(m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT);
    }
}
