/*
 * Collects what BehaviourReader found out about one task, and makes live tasks from it as often as
 * asked. Set, SetOwn and Link fill the plan while the file is read; Make then creates the task,
 * sets its fields and does the same for the plans within. Plans are shared, also between files
 * through Use, so they must not change afterwards.
 */
namespace Veltrane.Engine;

/// <summary>A task as its file describes it. Every figure gets tasks of its own.</summary>
sealed class BehaviourPlan(ClassSchema schema)
{
    readonly List<(LayoutMember Member, object? Value)> values = [];
    readonly List<(LayoutMember Member, string Text)> ownVariables = [];
    readonly List<(LayoutMember Member, string Name)> links = [];

    public List<BehaviourPlan> Tasks { get; } = [];

    public Type Type => schema.Type;

    public IEnumerable<BehaviourPlan> All => Tasks.SelectMany(static plan => plan.All).Prepend(this);

    public void Set(LayoutMember member, object? value) => values.Add((member, value));

    /// <summary>The field gets a variable that nobody else knows.</summary>
    public void SetOwn(LayoutMember member, string text) => ownVariables.Add((member, text));

    public void Link(LayoutMember member, string variable) => links.Add((member, variable));

    public BehaviourTask Make(IReadOnlyDictionary<string, SharedVariable> variables)
    {
        var task = (BehaviourTask)schema.Create();
        foreach (var (member, value) in values)
        {
            member.Set(task, value);
        }

        foreach (var (member, text) in ownVariables)
        {
            // Made anew for each task, so that figures don't share its value.
            var variable = (SharedVariable)Activator.CreateInstance(member.Type)!;
            variable.TryParse(text);
            member.Set(task, variable);
        }

        foreach (var (member, name) in links)
        {
            // Throws where the name is missing, so the dictionary must hold every linked variable.
            member.Set(task, variables[name]);
        }

        (task as BehaviourGroup)?.Fill([.. Tasks.Select(plan => plan.Make(variables))]);
        return task;
    }
}
