using System.Reflection;

namespace Veltrane.Roads;

/// <summary>
/// Finds events that still call something that has been destroyed: it is never freed, goes on asking the server, and each time its screen is
/// opened there is one more.
/// </summary>
static class ListenerCheck
{
    const BindingFlags Everywhere = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Looks at the static events and those of the player's record.</summary>
    public static void Run(ZVMUserData user)
    {
        var types = new[] { typeof(EngineObject), typeof(ZVMUserData), typeof(ZVCScenManager) }.SelectMany(static one =>
            one.Assembly.GetTypes()
        );
        object[] records = [user, user.m_ArmyData, user.m_InventoryData, user.OfficeData];
        var left = types
            .Where(static type => !type.ContainsGenericParameters)
            .SelectMany(static type => Listeners(type, null))
            .Concat(records.SelectMany(static record => Listeners(record.GetType(), record)))
            .Where(static one => IsGone(one.Listener.Target))
            .Select(static one => $"  {one.Event} calls {one.Listener.Method.DeclaringType}.{one.Listener.Method.Name}")
            .Distinct()
            .ToList();
        if (left.Count > 0)
        {
            throw new RoadFailure($"listeners are left whose objects are gone:\n{string.Join('\n', left)}");
        }
    }

    static IEnumerable<(string Event, Delegate Listener)> Listeners(Type type, object? record) =>
        from one in type.GetEvents(Everywhere | BindingFlags.DeclaredOnly)
        where one.AddMethod!.IsStatic == record is null
        let calls = type.GetField(one.Name, Everywhere)?.GetValue(record) as Delegate
        where calls is not null
        from listener in calls.GetInvocationList()
        select ($"{type.Name}.{one.Name}", listener);

    /// <summary>A lambda holds its object in a field.</summary>
    static bool IsGone(object? target) =>
        target is EngineObject { IsDestroyed: true }
        || (
            target?.GetType().Name.StartsWith("<>c", StringComparison.Ordinal) == true
            && target
                .GetType()
                .GetFields(Everywhere)
                .Any(field => !field.IsStatic && field.GetValue(target) is EngineObject { IsDestroyed: true })
        );
}
