namespace Veltrane.Engine;

/// <summary>Turns the platform's frames into frames of the world: input, world, cameras, and what follows the picture.</summary>
public sealed class GameLoop : IDisposable
{
    readonly IPlatform platform;
    readonly SpareTime spareTime = new();

    public GameLoop(IPlatform platform)
    {
        this.platform = platform;
        App.Platform = platform;
        Screen.Size = platform.ScreenSize;
        Font.Preload();
    }

    /// <summary>Runs until someone asks to quit or closes the window.</summary>
    public void Run()
    {
        while (!App.IsQuitWanted)
        {
            RunFrame();
        }

        World.Quit();
    }

    public void RunFrame() => RunFrame(draws: true);

    /// <summary>Nobody sees a minimised window. Some systems give it no size, and then all stays laid out as it was.</summary>
    /// <param name="draws">False where nobody looks at this frame.</param>
    public void RunFrame(bool draws)
    {
        var seconds = platform.BeginFrame();
        spareTime.BeginFrame();
        draws &= !platform.IsMinimized;
        Screen.Size = platform.IsMinimized ? Screen.Size : platform.ScreenSize;
        App.Watch(platform);
        World.Step(seconds);
        if (draws)
        {
            Camera.RenderAll();
            Picture.ServeRequests();
        }

        World.EndFrame();
        spareTime.EndFrame();
        platform.EndFrame();
    }

    public void Dispose()
    {
        App.Platform = new NullPlatform();
        platform.Dispose();
    }
}
