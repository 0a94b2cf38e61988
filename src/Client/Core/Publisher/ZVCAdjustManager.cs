namespace Veltrane.Client;

/// <summary>Milestones for a tracker, which this edition has none of.</summary>
public static class ZVCAdjustManager
{
    public static void Init() { }

    public static void OnCustomEvent(string? name) => Log.Debug($"Milestone {name}");

    public static void OnTrackPurchase(ShopItemTemplet product) { }

    public static void OnEnterDungeon(int dungeonID) { }

    public static void OnClearDungeon(int dungeonID) { }

    public static void OnWarfareResult(int warfareID) { }

    public static void OnPlayTutorial(int eventID) { }

    public static void OnPlayCutScene(int cutsceneID) { }
}
