using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>The game's own classes read their tables, as at the start. What tables say of each other is checked once all are there.</summary>
sealed partial class GameTableCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings)
    {
        var scripts = new NotingScripts(content.Assets.Where(static file => file.Extension == ".lua"))
        {
            [AnimationTable.Name] = AnimationTable.Write(content),
        };
        var (source, log) = (ZVMLua.Source, ModelCallbacks.Log);
        ZVMLua.Source = scripts;
        ModelCallbacks.Log = (level, text, _) =>
        {
            if (level >= LogLevel.Error)
                Add(SourcePosition().Replace(text, ""), scripts, findings);
        };
        try
        {
            GameTables.LoadFoundation();
            ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
            GameTables.Load();
            if (scripts.Absent.Count == 0)
            {
                GameTables.Join();
                ZVCTempletContainerUtil.InvokeValidate();
                ZVMConst.Validate();
            }
        }
        finally
        {
            GameTables.Drop();
            (ZVMLua.Source, ModelCallbacks.Log) = (source, log);
        }
    }

    /// <summary>While tables are still to be written, only mistakes with a place count: the others may follow from what is missing.</summary>
    static void Add(string message, NotingScripts scripts, Findings findings)
    {
        if (Place().Match(message) is { Success: true } place && scripts.Find(place.Groups[1].Value) is { } file)
            findings.Add(file, LineOf(file, message, place.Groups[2].Value), message);
        else if (scripts.Absent.Count == 0)
            findings.Add(message);
    }

    static int LineOf(SourceFile file, string message, string key)
    {
        var lines = file.ReadText().Split('\n');
        var line = Array.FindIndex(lines, line => key.Length > 0 && Regex.IsMatch(line, $@"\b{Regex.Escape(key)}\b"));
        return line >= 0 ? line + 1 : new RowLines(string.Join('\n', lines), [[message]]).Find([message], message);
    }

    /// <summary>Where in the program the message was written.</summary>
    [GeneratedRegex(@" \(\S+\.cs:\d+\)$")]
    private static partial Regex SourcePosition();

    [GeneratedRegex(@"filename:(\w+).*?(?:key:(\w+)|$)")]
    private static partial Regex Place();
}
