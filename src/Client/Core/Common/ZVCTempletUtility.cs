namespace Veltrane.Client;

public static class ZVCTempletUtility
{
    /// <summary>What depends on the intervals that the server sends at every join.</summary>
    public static void PostJoin() => GameTables.PostJoin();

    public static void CleanupAllTemplets()
    {
        GameTables.Drop();
        ZVCStringTable.Clear();
    }
}
