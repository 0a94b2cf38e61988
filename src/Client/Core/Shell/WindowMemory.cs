using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The window comes back as the player has left it. The first time it takes the room that the monitor has. F11 lets it fill the screen.
/// </summary>
public sealed class WindowMemory : Component
{
    const string KnownKey = "ZVM_LOCAL_SAVE_WINDOWED_FULL_RESOLUTION_FOR_PC";
    const string WidthKey = "ZVM_LOCAL_SAVE_WINDOW_WIDTH";
    const string HeightKey = "ZVM_LOCAL_SAVE_WINDOW_HEIGHT";
    const string FullKey = "ZVM_LOCAL_SAVE_FULL_SCREEN";

    /// <summary>Of the monitor. The window's title and the system's own bars want the rest.</summary>
    const float Room = 0.9f;

    /// <summary>What is free on most laptops: Windows enlarges its task bar there.</summary>
    const float FirstRoom = 0.86f;

    /// <summary>Its size before it filled the screen.</summary>
    static Vector2 window;

    /// <summary>The resolution of its monitor then.</summary>
    static Vector2 monitor;

    public static void Begin()
    {
        var (store, room) = (StoredSettings.Store, Screen.Resolution * Room);
        var size = LargestSize(GameOptionGraphicAspectRatio.Ratio16_9);
        if (store.GetInt(KnownKey) == 1)
        {
            size = new Vector2(store.GetInt(WidthKey, (int)size.X), store.GetInt(HeightKey, (int)size.Y));
        }

        store.SetInt(KnownKey, 1);
        (window, monitor) = (Vector2.Min(size, room), Screen.Resolution);
        Screen.SetWindow(window, fullScreen: store.GetInt(FullKey) == 1);
        new SceneObject(nameof(WindowMemory)) { SurvivesSceneLoad = true }.AddComponent<WindowMemory>();
        World.Quitting += Keep;
        // Windows ends programs without a word when their user signs out or shuts down. By then he has turned away from the game.
        App.FocusChanged += static hasFocus =>
        {
            if (!hasFocus)
            {
                Keep();
                StoredSettings.Store.Save();
            }
        };
    }

    /// <summary>As large as the monitor has room for. What fills the screen takes the shape once it is a window again.</summary>
    public static void TakeShape(GameOptionGraphicAspectRatio shape)
    {
        (window, monitor) = (LargestSize(shape), Screen.Resolution);
        Screen.SetWindow(window, Screen.IsFull);
    }

    protected override void OnFrame()
    {
        if (Engine.Input.IsPressed(Key.F11))
        {
            if (!Screen.IsFull)
            {
                (window, monitor) = (Screen.Size, Screen.Resolution);
            }
            else if (Screen.Resolution != monitor)
            {
                // It may have become too small for the window.
                window = Vector2.Min(window, Screen.Resolution * Room);
            }

            Screen.SetWindow(window, fullScreen: !Screen.IsFull);
        }
    }

    static Vector2 LargestSize(GameOptionGraphicAspectRatio shape)
    {
        var room = Screen.Resolution * FirstRoom;
        var (width, height) = ZVCGameOptionDataSt.GetAspect(shape);
        return new Vector2(width, height) * Math.Min(room.X / width, room.Y / height);
    }

    static void Keep()
    {
        var size = Screen.IsFull ? window : Screen.Size;
        StoredSettings.Store.SetInt(WidthKey, (int)size.X);
        StoredSettings.Store.SetInt(HeightKey, (int)size.Y);
        StoredSettings.Store.SetInt(FullKey, Screen.IsFull ? 1 : 0);
    }
}
