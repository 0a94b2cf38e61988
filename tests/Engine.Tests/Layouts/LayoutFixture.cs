namespace Veltrane.Engine.Tests;

/// <summary>Layouts given as text, embedded by the name "kit@NAME".</summary>
public abstract class LayoutFixture : IDisposable
{
    readonly Dictionary<string, string> files = [];
    readonly Dictionary<string, Layout?> layouts = [];

    protected LayoutFixture()
    {
        World.Reset();
        EngineLog.ToConsole = false;
        EngineLog.Logged += Log;
        ComponentTypes.AddHome(typeof(LayoutFixture).Assembly);
        AssetSource.Loader = (_, name, type) =>
            type == typeof(Layout) ? Load(name)
            : type == typeof(Texture) ? new Texture(1, 1, null, name)
            : null;
    }

    protected List<string> Logged { get; } = [];

    public void Dispose()
    {
        EngineLog.Logged -= Log;
        EngineLog.ToConsole = true;
        AssetSource.Loader = null;
        World.Reset();
        GC.SuppressFinalize(this);
    }

    protected Layout Given(string name, string xml)
    {
        files[name] = xml;
        layouts.Remove(name);
        return Load(name)!;
    }

    protected SceneObject Made(string xml)
    {
        var layout = Given("TEST", xml);
        Assert.Empty(layout.Source.Mistakes);
        var made = layout.Create();
        Assert.Empty(Logged);
        return made;
    }

    void Log(string message, string stack, EngineLogType type) => Logged.Add(message);

    Layout? Load(string name)
    {
        if (!layouts.TryGetValue(name, out var layout) && files.TryGetValue(name, out var xml))
        {
            layouts[name] = layout = Layout.Read("kit", name, MarkupFile.Parse($"{name}.xml", xml));
        }

        return layout;
    }
}
