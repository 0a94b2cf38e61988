namespace Veltrane.Engine;

/// <summary>Habits, as one file of the content describes them. Shared by all who have them.</summary>
public sealed class BehaviourData : IAsset
{
    internal BehaviourData(string name, IReadOnlyList<(string, Type, string?)> variables, BehaviourPlan root) =>
        (Name, Variables, Root) = (name, variables, root);

    public string Name { get; }

    /// <summary>From the root on, each before those within it.</summary>
    public IEnumerable<Type> Tasks => Root.All.Select(static plan => plan.Type);

    internal IReadOnlyList<(string Name, Type Type, string? Value)> Variables { get; }

    internal BehaviourPlan Root { get; }

    internal Dictionary<string, SharedVariable> MakeVariables()
    {
        var made = new Dictionary<string, SharedVariable>();
        foreach (var (name, type, value) in Variables)
        {
            made[name] = (SharedVariable)Activator.CreateInstance(type)!;
            if (value is not null)
            {
                made[name].TryParse(value);
            }
        }

        return made;
    }

    internal BehaviourTask MakeTasks(IReadOnlyDictionary<string, SharedVariable> own) => Root.Make(own);
}
