using System.Globalization;

namespace Veltrane.Client;

/// <summary>The languages that the program brings along for a country, before any server has named its own.</summary>
static class ShippedLanguages
{
    /// <param name="code">As the system or a store names the language: ko, zh-hans.</param>
    /// <param name="log">Told of each step on the way.</param>
    /// <param name="missing">What kept it from being found, where anything did.</param>
    public static ZVM_NATIONAL_CODE? Find(string code, CountryTagType country, Action<string> log, out string missing)
    {
        missing = "";
        var tag = ZVCLocalization.GetLangTagByLangCode(code);
        log($"- LanguageTag [{tag}]");
        if (string.IsNullOrWhiteSpace(tag))
        {
            missing = $"Can't Find LangCode By [{code}]";
            return null;
        }

        if (BuiltInAssets.ReadText(ZVCContentsVersionManager.LUA_DEFAULT_CONTENTS_TAG) is { Length: > 0 } script)
        {
            log("- patcherStringLua");
            using var lua = new ZVMLua();
            List<string> tags = [];
            if (!lua.DoString(script))
            {
                missing = "Can't load DEFAULT_CONTENTS_TAG";
                return null;
            }

            if (!lua.GetData(country.ToString(), tags))
            {
                missing = $"Can't load {CultureInfo.InvariantCulture.TextInfo.ToTitleCase($"{country}".ToLowerInvariant())} taglist";
                return null;
            }

            if (tags.Contains(tag))
            {
                log("- FoundLangTagInDefaultTags");
                if (ZVCLocalization.s_dicLanguageTag.TryGetValue(tag, out var language))
                {
                    return language;
                }
            }
        }

        missing = "Couldn't set default language";
        return null;
    }
}
