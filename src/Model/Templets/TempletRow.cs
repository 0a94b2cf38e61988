using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>What the readers of tables share.</summary>
static class TempletRow
{
    /// <summary>The row itself, or null after an error line when a required column is missing.</summary>
    public static T? WhenComplete<T>(this T templet, bool complete, ZVMLua lua, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
        where T : class
    {
        if (!complete)
            Log.Error($"[{typeof(T).Name}] a required column is missing. filename:{lua.Place}", file, line);
        return complete ? templet : null;
    }

    /// <summary>Hands over the rows of the open table that exist under the current contents tags.</summary>
    public static void ForEachRow(this ZVMLua lua, Action<ZVMLua> read)
    {
        for (var row = 1; lua.OpenTable(row); row++)
        {
            if (ZVMContentsVersionManager.CheckContentsVersion(lua))
                read(lua);
            lua.CloseTable();
        }
    }
}
