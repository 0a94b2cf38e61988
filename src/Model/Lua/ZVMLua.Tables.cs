using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;
using KeraLua;

namespace Veltrane.Model;

// Walks down into the tables of the script and up again, and remembers the way for error messages. The innermost open table, or the globals
// when none is open, always lies on top of the interpreter's stack.
public sealed unsafe partial class ZVMLua
{
    const int MaxStackKey = 256;

    // Room for a field's name and value on top of the open tables.
    const int StackReserve = 4;

    /// <summary>The names and elements of the open tables: for each either a name or an element's number.</summary>
    readonly List<(string? Name, int Index)> _path = [];

    ZVMLuaTableOpener? _opener;

    /// <summary>The script's plain name, shown in messages.</summary>
    string fileNameForDebug = "";

    /// <summary>The first field since the row began that was asked for without a default and not found.</summary>
    string? _missedField;

    /// <summary>The row has at least one of the columns that it was asked for.</summary>
    bool _hasField;

    /// <summary>The row that is being read has all the columns that it must have.</summary>
    internal bool IsWholeRow { get; private set; } = true;

    /// <summary>Those of the innermost open table, or of the file. Null in the game.</summary>
    TableColumns? _columns;

    /// <summary>How many tables are open.</summary>
    int m_TableDepth => _path.Count;

    /// <summary>File, table and row that are being read, such as "LUA_ITEM ITEM_TEMPLET[12]".</summary>
    public string Place
    {
        get
        {
            var place = new StringBuilder(fileNameForDebug);
            foreach (var (name, index) in _path)
            {
                if (name is null)
                {
                    place.Append(CultureInfo.InvariantCulture, $"[{index}]");
                }
                else
                {
                    place.Append(place.Length == fileNameForDebug.Length ? ' ' : '.').Append(name);
                }
            }

            return place.ToString();
        }
    }

    public bool OpenTable(string tableName) => KeepTable(PushField(tableName), tableName, 0);

    public bool OpenTable(int iIndex) => m_TableDepth > 0 && KeepTable(PushElement(iIndex), null, iIndex);

    /// <summary>Opens a table that must be there: the result closes it, and null says, after an error line, that it is not.</summary>
    public IDisposable? OpenTable(
        string tableName,
        string errorMessage,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    ) => OpenerOrError(OpenTable(tableName), errorMessage, file, line);

    public IDisposable? OpenTable(int index, string errorMessage, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        OpenerOrError(OpenTable(index), errorMessage, file, line);

    public bool CloseTable()
    {
        if (m_TableDepth == 0)
        {
            return false;
        }

        LuaNative.Pop(state);
        _path.RemoveAt(_path.Count - 1);
        if (_columns is not null)
        {
            _columns = _columns.Outer;
        }

        return true;
    }

    /// <summary>
    /// Hands the row with that number to its factory. False when there is no such row. A row that the factory leaves
    /// out for want of a field is reported, and tables that it leaves open are closed.
    /// </summary>
    internal bool ReadRow<T>(int row, Func<ZVMLua, T?> factory, out T? templet)
        where T : class
    {
        templet = null;
        var depth = m_TableDepth;
        if (!OpenTable(row))
        {
            return false;
        }

        using var report = new RowReport(this);
        (_missedField, _hasField, IsWholeRow) = (null, false, true);
        templet = factory(this);
        while (m_TableDepth > depth + 1)
        {
            CloseTable();
        }

        if (templet is null && _missedField is not null)
        {
            Log.Error($"[{typeof(T).Name}] row left out, no {_missedField}. filename:{Place}");
        }
        else if (templet is not null && !_hasField)
        {
            ReportStranger();
            templet = null;
        }

        templet = IsWholeRow ? templet : null;

        return CloseTable();
    }

    /// <summary>Reads a row into a record that the caller holds.</summary>
    internal bool ReadRow(int row, Action<ZVMLua> read)
    {
        if (!OpenTable(row))
        {
            return false;
        }

        using var report = new RowReport(this);
        var isOuterWhole = IsWholeRow;
        (_hasField, IsWholeRow) = (false, true);
        read(this);
        if (!_hasField)
        {
            ReportStranger();
        }

        // The row may be part of another row, whose state is put back here.
        (_hasField, IsWholeRow) = (true, isOuterWhole);

        return CloseTable();
    }

    /// <summary>For a row that is left out for another reason than a missing field.</summary>
    internal void ForgetMissedFields() => _missedField = null;

    /// <summary>Some tables can do without every single column, but not without all of them.</summary>
    void ReportStranger() => Log.Error($"row left out, it has none of the table's columns. filename:{Place}");

    bool Miss(string keyName)
    {
        _missedField ??= keyName;
        return false;
    }

    ZVMLuaTableOpener? OpenerOrError(bool opened, string errorMessage, string file, int line)
    {
        if (opened)
        {
            return _opener ??= new(this);
        }

        Log.ErrorAndExit(errorMessage, file, line);
        return null;
    }

    bool KeepTable(int type, string? name, int index)
    {
        if (type != LuaNative.TypeTable || LuaNative.lua_checkstack(state, StackReserve) == 0)
        {
            LuaNative.Pop(state);
            return false;
        }

        _path.Add((name, index));
        if (_columns is not null)
        {
            _columns = _columns.Open(name);
            NoteColumns(_columns);
        }

        return true;
    }

    void NoteColumns(TableColumns columns)
    {
        m_LuaSvr.PushNil();
        while (m_LuaSvr.Next(-2))
        {
            // An empty text asks for nothing.
            if (m_LuaSvr.Type(-2) == LuaType.String && (m_LuaSvr.Type(-1) != LuaType.String || m_LuaSvr.ToString(-1).Length > 0))
            {
                columns.Note(m_LuaSvr.ToString(-2), this);
            }

            LuaNative.Pop(state);
        }
    }

    /// <summary>Pushes a field of the innermost table, or a global, and returns its type.</summary>
    int PushField(string name)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        _columns?.Ask(name);
        if (name.Length * 3 > MaxStackKey)
        {
            return PushField(Encoding.UTF8.GetBytes(name));
        }

        Span<byte> key = stackalloc byte[MaxStackKey];
        return PushField(key[..Encoding.UTF8.GetBytes(name, key)]);
    }

    int PushField(ReadOnlySpan<byte> name)
    {
        fixed (byte* key = name)
        {
            LuaNative.lua_pushlstring(state, key, (nuint)name.Length);
        }

        return Found(LuaNative.lua_rawget(state, -2));
    }

    int PushElement(int index)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        return Found(LuaNative.lua_rawgeti(state, -1, index));
    }

    int Found(int type)
    {
        _hasField |= type != LuaNative.TypeNil;
        return type;
    }
}
