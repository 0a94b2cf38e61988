using static Veltrane.Client.ZVM_NATIONAL_CODE;

namespace Veltrane.Client;

/// <summary>How the names of voice actors are written in each language.</summary>
public static class ZVCVoiceActorStringTemplet
{
    public const string Nobody = " - ";

    static readonly Dictionary<string, Names> voiceActorStringList = [];

    public static void LoadFromLua()
    {
        voiceActorStringList.Clear();
        foreach (var voices in (string[])["KOR", "JPN", "CHN"])
        {
            TableFiles.ForEachRow($"LUA_STRING_VOICE_ACTOR_NAME_{voices}", "STRING_VOICE_ACTOR_NAME", Add);
        }
    }

    public static string FindVoiceActorName(string? key) =>
        voiceActorStringList.GetValueOrDefault(key ?? "")?.In(ZVCGameOptionData.LoadLanguageCode(NNC_KOREA)) is { Length: > 0 } name
            ? name
            : Nobody;

    static void Add(ZVMLua lua)
    {
        var names = new Names(
            lua.GetText("StringValue_KOR"),
            lua.GetText("StringValue_ENG"),
            lua.GetText("StringValue_JPN"),
            lua.GetText("StringValue_CHN")
        );
        if (lua.GetString("StringKey") is { Length: > 0 } key && !voiceActorStringList.TryAdd(key, names))
        {
            Log.Error($"StringKey: {key} already exist in LUA_STRING_VOICE_ACTOR_NAME_TEMPLET");
        }
    }

    sealed record Names(string Korean, string English, string Japanese, string Chinese)
    {
        public string In(ZVM_NATIONAL_CODE language) =>
            language switch
            {
                NNC_KOREA => Korean,
                NNC_JAPAN => Japanese,
                NNC_CENSORED_CHINESE or NNC_SIMPLIFIED_CHINESE => Chinese,
                _ => English,
            };
    }
}
