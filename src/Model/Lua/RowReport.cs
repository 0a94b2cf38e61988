namespace Veltrane.Model;

/// <summary>
/// While one of these lives, a row of a table is being read on this thread. A bad row is one error, with its file and place,
/// whoever finds the fault; what else is wrong with it follows as warnings.
/// </summary>
readonly ref struct RowReport
{
    [ThreadStatic]
    static (ZVMLua? Reader, bool HasError) now;

    /// <summary>The report that was open before: reading a row may load another table.</summary>
    readonly (ZVMLua? Reader, bool HasError) outer;

    public RowReport(ZVMLua reader) => (outer, now) = (now, (reader, false));

    public static (LogLevel Level, string? Message) OfError(string? message)
    {
        if (now.Reader is not { } reader)
        {
            return (LogLevel.Error, message);
        }

        var level = now.HasError ? LogLevel.Warn : LogLevel.Error;
        now.HasError = true;
        return (level, message?.Contains("filename:", StringComparison.Ordinal) == true ? message : $"{message} filename:{reader.Place}");
    }

    public void Dispose() => now = outer;
}
