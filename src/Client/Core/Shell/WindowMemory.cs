using System.Numerics;

namespace Veltrane.Client;

/// <summary>The window comes back at the size at which the player has left it. The first time it takes the room that the monitor has.</summary>
public static class WindowMemory
{
    const string KnownKey = "ZVM_LOCAL_SAVE_WINDOWED_FULL_RESOLUTION_FOR_PC";
    const string WidthKey = "ZVM_LOCAL_SAVE_WINDOW_WIDTH";
    const string HeightKey = "ZVM_LOCAL_SAVE_WINDOW_HEIGHT";

    /// <summary>Of the monitor. The window's title and the system's own bars want the rest.</summary>
    const float Room = 0.9f;

    public static void Begin()
    {
        var (store, room) = (StoredSettings.Store, Screen.Resolution * Room);
        var size =
            store.GetInt(KnownKey) == 1
                ? new Vector2(store.GetInt(WidthKey, Screen.Width), store.GetInt(HeightKey, Screen.Height))
                : LargestSize(room);
        store.SetInt(KnownKey, 1);
        Screen.SetWindow(Vector2.Min(size, room), fullScreen: false);
        World.Quitting += Keep;
    }

    static Vector2 LargestSize(Vector2 room)
    {
        var (width, height) = ZVCGameOptionDataSt.GetAspect(GameOptionGraphicAspectRatio.Ratio16_9);
        return new Vector2(width, height) * Math.Min(room.X / width, room.Y / height);
    }

    static void Keep()
    {
        StoredSettings.Store.SetInt(WidthKey, Screen.Width);
        StoredSettings.Store.SetInt(HeightKey, Screen.Height);
    }
}
