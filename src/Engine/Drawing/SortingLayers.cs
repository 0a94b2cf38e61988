namespace Veltrane.Engine;

/// <summary>The named layers that go first in drawing order, lowest first.</summary>
public static class SortingLayers
{
    public const string Default = "Default";

    static readonly List<string> Known = [Default, "UNIT_C", "GAME_UI_FRONT"];

    /// <summary>An unknown name counts as the default layer and is reported once.</summary>
    public static int IndexOf(string name)
    {
        var index = Known.IndexOf(name);
        if (index < 0)
        {
            LogOnce.Warning($"Unknown sorting layer '{name}'");
        }

        return Math.Max(index, 0);
    }
}
