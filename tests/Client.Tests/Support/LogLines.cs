namespace Veltrane.Client.Tests;

static class LogLines
{
    /// <summary>What a piece of work logs itself: connections of earlier tests may still tell of their end on other threads.</summary>
    public static List<string> Of(Action work)
    {
        var (before, thread, lines) = (ModelCallbacks.Log, Environment.CurrentManagedThreadId, new List<string>());
        ModelCallbacks.Log = (_, text, _) =>
        {
            if (Environment.CurrentManagedThreadId == thread)
            {
                lines.Add(text);
            }
        };
        try
        {
            work();
        }
        finally
        {
            ModelCallbacks.Log = before;
        }

        return lines;
    }
}
