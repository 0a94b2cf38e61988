namespace Veltrane.Engine;

/// <summary>
/// Gives its object a will of its own: runs the tasks of a <see cref="BehaviourData"/> from the root, every frame as far as they
/// come. Whoever is switched off ends its tasks, and begins at the root again when switched on.
/// </summary>
public sealed class BehaviourTree : Component
{
    Dictionary<string, SharedVariable> variables = [];
    BehaviourTask? root;
    bool isOn;
    bool isRepeating;
    int stops;

    /// <summary>Raised before the root starts again by itself.</summary>
    public event Action? Restarted;

    public BehaviourData? Data
    {
        get;
        set
        {
            Stop();
            (field, root, variables) = (value, null, value?.MakeVariables() ?? []);
        }
    }

    /// <summary>Otherwise somebody has to call <see cref="Begin"/>.</summary>
    public bool StartsWhenEnabled { get; set; } = true;

    public bool RestartsWhenComplete { get; set; }

    /// <summary>Switches the component on, too. A tree that is under way goes on.</summary>
    public void Begin()
    {
        isOn = true;
        Enabled = true;
    }

    /// <summary>Ends what is under way, until <see cref="Begin"/>. May be called from within a task.</summary>
    public void Stop()
    {
        isOn = false;
        EndTasks();
    }

    public IReadOnlyDictionary<string, SharedVariable> Variables => variables;

    public SharedVariable? FindVariable(string name) => variables.GetValueOrDefault(name);

    /// <summary>Tasks are tied to their variables when they run for the first time.</summary>
    public void SetVariable(string name, SharedVariable variable) => variables[name] = variable;

    protected override void OnActivated() => isOn |= StartsWhenEnabled;

    protected override void OnDeactivated() => EndTasks();

    protected override void OnFrame()
    {
        if (!isOn || Data is null)
        {
            return;
        }

        if (root is null)
        {
            root = Data.MakeTasks(variables);
            root.SetUp(this);
        }

        if (isRepeating)
        {
            isRepeating = false;
            Restarted?.Invoke();
        }

        // A tree that is done begins again in the next frame: in the same one it might never come to an end.
        var before = stops;
        if (root.Run() != BehaviourStatus.Running && stops == before)
        {
            isOn = isRepeating = RestartsWhenComplete;
        }
    }

    void EndTasks()
    {
        stops++;
        isRepeating = false;
        root?.End();
    }
}
