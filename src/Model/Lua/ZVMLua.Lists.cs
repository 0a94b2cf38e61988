/*
 * Reads Lua lists into collections, and single numbers into a position of an existing list.
 * AppendList opens the field's table, runs a typed reader over the positions until one fails, then
 * closes the table. The GetData overloads for collections append to what the caller has,
 * GetDataList creates a new list, and GetDataListEnum clears first unless told not to.
 */
namespace Veltrane.Model;

// Reads list tables. A list ends at its first gap or element of another kind.
public sealed partial class ZVMLua
{
    /// <summary>
    /// A delegate of its own, because Func cannot carry an out parameter.
    /// </summary>
    delegate bool ElementReader<T>(ZVMLua lua, int index, out T value);

    /// <summary>Writes the number into that position of a list that is long enough.</summary>
    public bool GetData(string keyName, IList<float> list, int position)
    {
        var value = 0f;
        // The list is touched only after a successful read, so a miss keeps the earlier number.
        if (!GetData(keyName, ref value))
        {
            return false;
        }

        list[position] = value;
        return true;
    }

    public bool GetData(int iIndex, IList<float> list, int position)
    {
        var value = 0f;
        if (!GetData(iIndex, ref value))
        {
            return false;
        }

        list[position] = value;
        return true;
    }

    public bool GetData(string keyName, ICollection<int>? list) => AppendList(keyName, list, ReadInt);

    public bool GetData(string keyName, ICollection<string>? list) => AppendList(keyName, list, ReadString);

    /// <summary>
    /// The new list is assigned before AppendList runs, so an absent field gives the caller an
    /// empty list, not null.
    /// </summary>
    public bool GetDataList(string keyName, out List<int> list) => AppendList(keyName, list = [], ReadInt);

    public bool GetDataList(string keyName, out List<float> list) => AppendList(keyName, list = [], ReadFloat);

    public bool GetDataList(string keyName, out List<string> list) => AppendList(keyName, list = [], ReadString);

    public bool GetDataListEnum<T>(string keyName, ICollection<T>? list, bool bClearList = true)
        where T : struct, Enum
    {
        if (list is null)
        {
            return false;
        }

        // Clearing happens before the table is opened, so an absent field still empties the list.
        // Pass false to keep the content and append.
        if (bClearList)
        {
            list.Clear();
        }

        // An unknown member name also ends the list; elements after it are not read.
        return AppendList(keyName, list, static (ZVMLua lua, int index, out T value) => lua.GetDataEnum(index, out value));
    }

    /// <summary>
    /// When the read returns false, AppendList stops and does not add the 0 given as default.
    /// </summary>
    static bool ReadInt(ZVMLua lua, int index, out int value) => lua.GetData(index, out value, 0);

    static bool ReadFloat(ZVMLua lua, int index, out float value) => lua.GetData(index, out value, 0);

    static bool ReadString(ZVMLua lua, int index, out string value)
    {
        value = "";
        return lua.GetData(index, ref value);
    }

    bool AppendList<T>(string keyName, ICollection<T>? list, ElementReader<T> read)
    {
        if (list is null || !OpenTable(keyName))
        {
            return false;
        }

        // Lua lists count from 1. The list { 5, 7, nil, 9 } adds 5 and 7 and stops at position 3.
        for (var i = 1; read(this, i, out var value); i++)
        {
            list.Add(value);
        }

        // An empty table ends here too, so the result does not tell whether anything was added.
        return CloseTable();
    }
}
