using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>The game's own tables for all tests of a class, and what goes wrong in its battles.</summary>
public sealed class LoadedTables : IDisposable
{
    readonly IScriptSource source = ZVMLua.Source;
    readonly Action<LogLevel, string, object?>? log = ModelCallbacks.Log;

    public LoadedTables()
    {
        ModelCallbacks.Log = (level, text, _) =>
        {
            if (level >= LogLevel.Error)
            {
                Errors.Add(text);
            }
        };
        OwnTables.Load(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        // The content check tells these better.
        Errors.Clear();
    }

    public List<string> Errors { get; } = [];

    public void Dispose()
    {
        GameTables.Drop();
        ZVMContentsVersionManager.Drop();
        ZVMLua.Source = source;
        ModelCallbacks.Log = log;
        PerThreadRandom.Instance = new();
    }
}
