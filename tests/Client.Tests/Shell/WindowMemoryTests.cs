using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class WindowMemoryTests : IDisposable
{
    readonly IStoredSettings before = StoredSettings.Store;

    public WindowMemoryTests() => StoredSettings.Store = new MemorySettings();

    public void Dispose() => StoredSettings.Store = before;

    [Fact]
    public void The_window_fills_the_monitor_at_first_and_comes_back_as_it_was_left()
    {
        Assert.Equal(new Vector2(1651.2f, 928.8f), Play(monitor: new(1920, 1080), leaves: new(1500, 900)));
        Assert.Equal(new Vector2(1500, 900), Play(monitor: new(1920, 1080), leaves: null));
        Assert.Equal(new Vector2(1440, 720), Play(monitor: new(1600, 800), leaves: null));
    }

    [Fact]
    public void Whoever_left_in_full_screen_begins_there_and_has_the_window_behind_it_still()
    {
        Play(monitor: new(1920, 1080), leaves: new(1500, 900), fills: true);
        Assert.Equal(new Vector2(1920, 1080), Play(monitor: new(1920, 1080), leaves: null, fills: true));
        Assert.Equal(new Vector2(1500, 900), Play(monitor: new(1920, 1080), leaves: null));
    }

    [Fact]
    public void A_window_comes_back_with_no_more_than_the_room_that_its_monitor_has_by_then()
    {
        var platform = new NullPlatform { MonitorSize = new(1920, 1080) };
        using var loop = new GameLoop(platform);
        WindowMemory.Begin();
        loop.RunFrame();
        platform.ScreenSize = new(1920, 1050);
        PressF11(loop);
        PressF11(loop);
        Assert.Equal(new Vector2(1920, 1050), Screen.Size);
        PressF11(loop);
        platform.MonitorSize = new(1280, 720);
        PressF11(loop);
        Assert.Equal(new Vector2(1152, 648), Screen.Size);
        World.Quit();
    }

    [Fact]
    public void A_window_of_every_shape_has_room_on_its_monitor_and_full_screen_lasts_until_F11()
    {
        var platform = new NullPlatform { MonitorSize = new(1920, 1080) };
        using var loop = new GameLoop(platform);
        WindowMemory.Begin();
        WindowMemory.TakeShape(GameOptionGraphicAspectRatio.Ratio21_9);
        loop.RunFrame();
        Assert.Equal((1651, 707), (Screen.Width, Screen.Height));
        PressF11(loop);
        WindowMemory.TakeShape(GameOptionGraphicAspectRatio.Ratio4_3);
        loop.RunFrame();
        Assert.Equal((1920, 1080), (Screen.Width, Screen.Height));
        PressF11(loop);
        Assert.Equal((1238, 928), (Screen.Width, Screen.Height));
        World.Quit();
    }

    /// <param name="fills">Presses F11 once, at the end.</param>
    /// <returns>The size that the window began with.</returns>
    static Vector2 Play(Vector2 monitor, Vector2? leaves, bool fills = false)
    {
        var platform = new NullPlatform { MonitorSize = monitor, ScreenSize = new(1280, 720) };
        using var loop = new GameLoop(platform);
        WindowMemory.Begin();
        loop.RunFrame();
        var began = Screen.Size;
        platform.ScreenSize = leaves ?? began;
        if (fills)
        {
            PressF11(loop);
        }

        platform.IsCloseWanted = true;
        loop.RunFrame();
        World.Quit();
        return began;
    }

    static void PressF11(GameLoop loop)
    {
        loop.RunFrame();
        Input.SetKey(Key.F11, true);
        loop.RunFrame();
        Input.SetKey(Key.F11, false);
        loop.RunFrame();
    }
}
