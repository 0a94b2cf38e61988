using System.Globalization;

namespace Veltrane.Model;

/// <summary>Keeps banned words and emoji out of what players write.</summary>
public static class ZVCFilterManager
{
    static CFilter cFilter = new();
    static CFilter cGuildnameFilter = new();

    public static void LoadFromLua()
    {
        StringValidSet.Init();
        cFilter = Load("LUA_BAD_CHAT_FILTER_TEMPLET", "BAD_CHAT_FILTER_TEMPLET");
        cGuildnameFilter = Load("LUA_BAD_GUILD_NAME_FILTER_TEMPLET", "BAD_GUILD_NAME_FILTER_TEMPLET");
    }

    [DropsTables]
    public static void Drop() => (cFilter, cGuildnameFilter) = (new(), new());

    /// <summary>Emoji go first: one in the middle of a word would hide it.</summary>
    public static string CheckBadChat(string? text) => cFilter.Filter(RemoveEmoji(text ?? ""));

    /// <summary>True for a name that may be used.</summary>
    public static bool CheckNickNameFilter(string text) => cFilter.CheckNickNameFilter(text);

    /// <summary>True for a name that may be used.</summary>
    public static bool CheckBadGuildname(string text) => cGuildnameFilter.CheckNickNameFilter(text);

    public static string RemoveEmoji(string text) => string.Concat(text.Where(static letter => !IsEmoji(letter)));

    /// <summary>For input fields, which drop a NUL.</summary>
    public static char FilterEmojiInput(string text, int charIndex, char addedChar) => IsEmoji(addedChar) ? '\0' : addedChar;

    static bool IsEmoji(char letter) => char.GetUnicodeCategory(letter) is UnicodeCategory.Surrogate or UnicodeCategory.OtherSymbol;

    static CFilter Load(string file, string table)
    {
        var filter = new CFilter();
        TableFiles.ForEachRow(
            file,
            table,
            lua =>
            {
                // An empty word would be found in every text.
                if (lua.GetString("WORD") is { Length: > 0 } word)
                {
                    filter.AddFilterString(word);
                }
            }
        );
        return filter;
    }
}
