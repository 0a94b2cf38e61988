namespace Veltrane.Engine;

/// <summary>Habits, as one file of the content describes them. Shared by all who have them.</summary>
public sealed class BehaviourData : IAsset
{
    readonly IReadOnlyList<(string Name, Type Type, string? Value)> variables;
    readonly BehaviourPlan root;

    internal BehaviourData(string name, IReadOnlyList<(string, Type, string?)> variables, BehaviourPlan root) =>
        (Name, this.variables, this.root) = (name, variables, root);

    public string Name { get; }

    internal Dictionary<string, SharedVariable> MakeVariables()
    {
        var made = new Dictionary<string, SharedVariable>();
        foreach (var (name, type, value) in variables)
        {
            made[name] = (SharedVariable)Activator.CreateInstance(type)!;
            if (value is not null)
            {
                made[name].TryParse(value);
            }
        }

        return made;
    }

    internal BehaviourTask MakeTasks(IReadOnlyDictionary<string, SharedVariable> own) => root.Make(own);
}
