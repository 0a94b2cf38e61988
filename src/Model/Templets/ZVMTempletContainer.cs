using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>
/// All rows of one record type, by key and for some types by text key too. Filled by the start-up load, emptied on
/// the return to the patch scene and filled again. Main thread only.
/// </summary>
/// <remarks>Rows are never removed one by one, so the maps enumerate in the order in which they were added.</remarks>
public static partial class ZVMTempletContainer<T>
    where T : class, IZVMTemplet
{
    static readonly string templetTypeName = typeof(T).Name;

    static Dictionary<int, T> data = [];
    static Dictionary<string, T> strData = new(StringComparer.Ordinal);

    /// <summary>The files and the table that the rows come from, for error messages.</summary>
    static string? source;

    public static Dictionary<int, T>.ValueCollection Values => data.Values;

    public static Dictionary<int, T>.KeyCollection Keys => data.Keys;

    public static Dictionary<string, T>.KeyCollection StrKeys => strData.Keys;

    public static bool HasValue => data.Count > 0;

    public static bool TryGetValue(int key, [MaybeNullWhen(false)] out T templet) => data.TryGetValue(key, out templet);

    public static T? Find(int key) => data.GetValueOrDefault(key);

    public static T? Find(string key) => strData.GetValueOrDefault(key);

    /// <summary>The first row, in added order, that the predicate accepts.</summary>
    public static T? Find(Func<T, bool> predicate)
    {
        foreach (var templet in data.Values)
        {
            if (predicate(templet))
            {
                return templet;
            }
        }

        return null;
    }

    public static void Join() => Pass(templet => templet.Join());

    /// <summary>Only for types with a second pass.</summary>
    public static void PostJoin() => Pass(templet => ((IZVMTempletEx)templet).PostJoin());

    public static void Validate() => Pass(templet => templet.Validate());

    public static void Drop()
    {
        data.Clear();
        strData.Clear();
        source = null;
    }

    public static void SetForTest(int key, T templet) => data[key] = templet;

    static void Pass(Action<T> run)
    {
        try
        {
            foreach (var templet in data.Values)
            {
                ZVMTempletError.Row = source is null ? null : (source, templet.Key);
                run(templet);
            }
        }
        finally
        {
            ZVMTempletError.Row = null;
        }
    }
}
