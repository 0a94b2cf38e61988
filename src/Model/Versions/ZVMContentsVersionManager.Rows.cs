/*
 * Decides whether a table row counts under the tags in currentContentsTag. The overload that takes
 * the Lua reader collects the row's allow and ignore lists through ReadTags, and the other
 * overload judges them with HasAny. The start and end version fields lead to a warning and have no
 * say in the result.
 */
using System.Runtime.CompilerServices;

namespace Veltrane.Model;

// The filter that every table loader runs on every row first.
public static partial class ZVMContentsVersionManager
{
    const string AllowKey = "listContentsTagAllow";
    const string IgnoreKey = "listContentsTagIgnore";

    /// <summary>Whether the row that the reader has open exists under the current tags.</summary>
    public static bool CheckContentsVersion(ZVMLua lua, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        var allow = ReadTags(lua, AllowKey, file, line);
        var ignore = ReadTags(lua, IgnoreKey, file, line);
        lua.GetData("m_ContentsVersionStart", out var start, "");
        lua.GetData("m_ContentsVersionEnd", out var end, "");
        if (start.Length + end.Length > 0)
        {
            Log.Warn($"[ContentsVersion] deprecated. start:{start} end:{end}", file, line);
        }

        if (CheckContentsVersion(ignore, allow))
        {
            return true;
        }

        lua.ForgetMissedFields();
        return false;
    }

    /// <summary>
    /// Ignore beats allow: with A and B current, allow [A] and ignore [B] give false. Both
    /// parameters have the same type and ignore comes first, so swapped arguments still compile.
    /// </summary>
    public static bool CheckContentsVersion(IReadOnlyList<string> listContentsTagIgnore, IReadOnlyList<string> listContentsTagAllow) =>
        (listContentsTagAllow.Count == 0 || HasAny(listContentsTagAllow)) && !HasAny(listContentsTagIgnore);

    // Nearly all rows name no tags: they must not cost a list each.
    static IReadOnlyList<string> ReadTags(ZVMLua lua, string key, string file, int line)
    {
        // A plain value under the key is reported and then treated like a missing list, so it
        // restricts nothing.
        if (!lua.OpenTable(key))
        {
            if (lua.GetData(key, out var text, ""))
            {
                ZVMTempletError.Add($"[ContentsVersion] 데이터 포맷 오류. 리스트 타입이어야 함. keyName:{key} value:{text}", file, line);
            }

            return [];
        }

        var tags = new List<string>();
        var tag = "";
        // Lua lists start at 1, so after two tags the next index asked for is 3. The first index
        // without a value ends the list.
        while (lua.GetData(tags.Count + 1, ref tag))
        {
            tags.Add(tag);
        }

        // Pairs with OpenTable above, so that the next key is read from the row again and not from
        // this list.
        lua.CloseTable();
        return tags;
    }

    static bool HasAny(IReadOnlyList<string> tags)
    {
        for (var i = 0; i < tags.Count; i++)
        {
            if (currentContentsTag.Contains(tags[i]))
            {
                return true;
            }
        }

        return false;
    }
}
