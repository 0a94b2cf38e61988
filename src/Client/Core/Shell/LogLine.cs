using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>
/// One line of the log, in its own colour: the reader shows them one by one. It is put together only where it is read, and hardly anybody
/// reads the list of them that is kept in memory.
/// </summary>
/// <param name="Time">Only the first line of a message has one.</param>
readonly record struct LogLine(EngineLogType Type, DateTime? Time, string Text)
{
    string Color =>
        Type switch
        {
            EngineLogType.Error or EngineLogType.Assert or EngineLogType.Exception => "#FF0000FF",
            EngineLogType.Warning => "#FFE400FF",
            _ => "#FFFFFFFF",
        };

    /// <summary>The caller has to clear the returned handler.</summary>
    public DefaultInterpolatedStringHandler Compose()
    {
        if (Time is { } time)
        {
            return $"<color={Color}>[{time:T}] {Text}</color>";
        }

        return $"<color={Color}>{Text}</color>";
    }

    public override string ToString()
    {
        var line = Compose();
        return line.ToStringAndClear();
    }
}
