using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows how much memory the program holds, in the label on or below its object. There is one at most, for all scenes.</summary>
public sealed class ZVCMemoryStats : Component
{
    static ZVCMemoryStats? instance;

    public int fontSize = 50;

    /// <summary>Where the label stands, from the upper left corner of its parent.</summary>
    public Rect rect = new(10, 10, 1000, 250);

    /// <summary>Bytes; 0 while no overlay runs.</summary>
    public static long TotalUsedMemory => instance?.GetTotalUsedMemory() ?? 0;

    public long GetTotalUsedMemory() => IsRunning ? GC.GetTotalMemory(forceFullCollection: false) : 0;

    protected override void OnCreated()
    {
        if (instance != null)
        {
            Object.Destroy();
            return;
        }

        (instance, Object.SurvivesSceneLoad) = (this, true);
        if (Object.GetComponentBelow<Label>(withInactive: true) is { Object: var area } label)
        {
            area.AnchorMin = area.AnchorMax = area.Pivot = Vector2.UnitY;
            (label.Size, area.AnchoredPosition, area.SizeDelta) = (fontSize, rect.Min * new Vector2(1, -1), rect.Size);
        }
    }

    protected override void OnFrame()
    {
        var heap = GC.GetGCMemoryInfo();
        Object
            .GetComponentBelow<Label>()
            ?.Text = $"""
                Total Reserved Memory: {heap.TotalCommittedBytes:#,0}
                GC Reserved Memory: {heap.HeapSizeBytes:#,0}
                System Used Memory: {Environment.WorkingSet:#,0}
                Total Used Memory: {GetTotalUsedMemory():#,0}
                """;
    }
}
