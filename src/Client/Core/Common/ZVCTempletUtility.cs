namespace Veltrane.Client;

public static class ZVCTempletUtility
{
    public static void InvokeJoin() => ZVCTempletContainerUtil.InvokeJoin();

    /// <summary>What depends on the intervals that the server sends at every join.</summary>
    public static void PostJoin()
    {
        ZVCLoginCutSceneManager.PostJoin();
        GameTables.PostJoin();
    }

    public static void CleanupAllTemplets()
    {
        ZVCStringTable.Clear();
        GameTables.Drop();
    }

    /// <summary>A random entry, picked by weight; null when nothing weighs anything.</summary>
    public static T? PickRatio<T>(IEnumerable<T>? lstTargets, Func<T, int> ratioSelector)
        where T : class
    {
        var total = lstTargets?.Sum(ratioSelector) ?? 0;
        var draw = total > 0 ? RandomGenerator.Next(total) : 0;
        return lstTargets?.FirstOrDefault(target => (draw -= ratioSelector(target)) < 0);
    }

    /// <summary>The only one of a list is taken whatever it weighs.</summary>
    public static T? PickRatio<T>(List<T>? lstTargets, Func<T, int> ratioSelector)
        where T : class => lstTargets is [var only] ? only : PickRatio(lstTargets?.AsEnumerable(), ratioSelector);
}
