/*
 * Checks the exact text, level and context that the Log methods hand to ModelCallbacks.Log. It
 * installs its own callback rather than LogLines, which would strip the source position that is
 * under test.
 */
namespace Veltrane.Model.Tests;

public class LogTests
{
    /// <summary>
    /// Only the file name is kept, with either kind of slash. A null message counts as empty, and
    /// an empty file name still leaves " (:7)".
    /// </summary>
    [Theory]
    [InlineData("hello", "/src/Lua/Reader.cs", "hello (Reader.cs:7)")]
    [InlineData("hello", @"C:\src\Reader.cs", "hello (Reader.cs:7)")]
    [InlineData("", "Reader.cs", " (Reader.cs:7)")]
    [InlineData(null, "", " (:7)")]
    public void A_line_ends_in_its_source_position(string? message, string file, string expected)
    {
        var lines = new List<(LogLevel, string, object?)>();
        var before = ModelCallbacks.Log;
        ModelCallbacks.Log = (level, text, context) => lines.Add((level, text, context));
        try
        {
            Log.ErrorAndExit(message, file, 7);
            Log.Warn(message, this, file, 7);
            Log.ErrorFormat("{0} of {1}", 1, 2);
            // A broken format string must not throw: the raw text is logged with its arguments in
            // brackets, "{broken [1]".
            Log.ErrorFormat("{broken", 1);
        }
        finally
        {
            ModelCallbacks.Log = before;
        }

        Assert.Equal(
            [
                (LogLevel.Error, expected, null),
                (LogLevel.Warn, expected, this),
                (LogLevel.Error, "1 of 2", null),
                (LogLevel.Error, "{broken [1]", null),
            ],
            lines
        );
    }
}
