/*
 * Runs a data script in its own Lua state and turns the tables it leaves in global variables into
 * rows. The constructor notes which globals exist before the script runs, and Rows later walks
 * only those that came after. Keys and Collect work on the table at the top of the Lua stack and
 * leave the stack as they found it.
 */
using System.Text;
using KeraLua;

namespace Veltrane.Packer;

/// <summary>The tables that a data script leaves behind.</summary>
sealed class ScriptValues : IDisposable
{
    readonly Lua lua = new() { Encoding = Encoding.UTF8 };
    readonly HashSet<string> libraries = [];

    public ScriptValues(string source, string place)
    {
        // Runs before the globals are noted, so what the calendar defines is not taken for a table
        // of the script.
        lua.DoString(Encoding.UTF8.GetString(ScriptCalendar.At(ServiceTime.Now)));
        lua.PushGlobalTable();
        foreach (var name in Keys())
        {
            libraries.Add(name);
        }

        lua.Pop(1);
        // "t" admits only source text, and "@" makes Lua use the place as a file name in its
        // messages.
        if (lua.LoadBuffer(Encoding.UTF8.GetBytes(source), "@" + place, "t") != LuaStatus.OK || lua.PCall(0, 0, 0) != LuaStatus.OK)
        {
            Mistake = lua.ToString(-1);
        }
    }

    /// <summary>What the interpreter says where the script fails: "file:line: message".</summary>
    public string? Mistake { get; }

    /// <summary>Each table that holds texts or whole numbers: as a rule a row.</summary>
    public List<ScriptRow> Rows()
    {
        var rows = new List<ScriptRow>();
        lua.PushGlobalTable();
        foreach (var name in Keys().Where(name => !libraries.Contains(name)))
        {
            lua.GetField(-1, name);
            if (lua.IsTable(-1))
            {
                Collect(rows, name, 0);
            }

            lua.Pop(1);
        }

        lua.Pop(1);
        return rows;
    }

    public void Dispose() => lua.Dispose();

    List<string> Keys()
    {
        var keys = new List<string>();
        lua.PushNil();
        while (lua.Next(-2))
        {
            // Asked before ToString, which would turn a number key into a string in place and
            // confuse Next.
            if (lua.Type(-2) == LuaType.String)
            {
                keys.Add(lua.ToString(-2));
            }

            // Drops the value but leaves the key, from which Next goes on.
            lua.Pop(1);
        }

        return keys;
    }

    void Collect(List<ScriptRow> rows, string name, int depth)
    {
        // Tables that hold each other would never end.
        if (depth > 20 || !lua.CheckStack(4))
        {
            return;
        }

        var own = new ScriptRow();
        lua.PushNil();
        while (lua.Next(-2))
        {
            var column = lua.Type(-2) == LuaType.String ? lua.ToString(-2) : "";
            if (lua.Type(-1) == LuaType.String)
            {
                own.Add(column, lua.ToString(-1));
            }

            if (lua.IsTable(-1))
            {
                // A table without a name of its own takes that of the table around it.
                Collect(rows, column.Length > 0 ? column : name, depth + 1);
            }
            else if (lua.Type(-1) == LuaType.String || lua.IsInteger(-1))
            {
                own.Cells.Add((column.Length > 0 ? column : name, lua.ToString(-1)));
            }

            lua.Pop(1);
        }

        if (own.Cells.Count > 0)
        {
            rows.Add(own);
        }
    }
}
