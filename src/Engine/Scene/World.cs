namespace Veltrane.Engine;

/// <summary>The scene's top objects and the frame loop. All of it belongs to the main thread.</summary>
public static partial class World
{
    static readonly SortedList<int, StepList> FrameSteps = [];
    static readonly StepList LateSteps = new(StepKind.Late);
    static readonly List<Component> Starting = [];
    static readonly List<EngineObject> Doomed = [];
    static List<Routine> polled = [];
    static List<Routine> polling = [];
    static List<Routine> ending = [];
    static List<Routine> endingNow = [];

    internal static List<SceneObject> RootList { get; } = [];

    public static IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>
    /// Raised once when the program ends, before the scene is destroyed. Whoever came first hears it last: the settings are saved once all
    /// others have stored what they keep.
    /// </summary>
    public static event Action? Quitting;

    /// <summary>The object at the top of the scene with that name, or at the end of a path that begins there; inactive ones too.</summary>
    public static SceneObject? Find(string path)
    {
        var slash = path.IndexOf('/', StringComparison.Ordinal);
        var first = slash < 0 ? path : path[..slash];
        foreach (var root in RootList)
        {
            if (root.Name == first && (slash < 0 ? root : root.Find(path[(slash + 1)..])) is { } found)
            {
                return found;
            }
        }

        // A path that begins at no root may mean an object further down.
        foreach (var root in RootList)
        {
            if (root.FindDeep(first) is { } deeper && (slash < 0 ? deeper : deeper.Find(path[(slash + 1)..])) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>Fills the list with the active objects that carry the tag, in hierarchy order.</summary>
    public static void FindTagged(string tag, List<SceneObject> into)
    {
        into.Clear();
        Collect(RootList);

        void Collect(List<SceneObject> objects)
        {
            foreach (var one in objects)
            {
                if (!one.IsActive)
                {
                    continue;
                }

                if (tag.Length > 0 && one.Tag == tag)
                {
                    into.Add(one);
                }

                Collect(one.ChildList);
            }
        }
    }

    /// <summary>Destroys everything but the objects marked to survive, ready for another scene.</summary>
    public static void Clear(bool evenSurvivors = false)
    {
        foreach (var root in RootList.ToArray())
        {
            if (evenSurvivors || !root.SurvivesSceneLoad)
            {
                root.DestroyNow();
            }
        }
    }

    /// <summary>The one way out of the program: quit callbacks, then the end of every object.</summary>
    public static void Quit()
    {
        foreach (var listener in Quitting?.GetInvocationList().Reverse() ?? [])
        {
            // One that fails must not keep the others from closing connections and saving settings.
            Guard.Run("Quitting", (Action)listener);
        }

        Quitting = null;
        Clear(evenSurvivors: true);
    }

    /// <summary>Forgets everything: each test starts with an empty world.</summary>
    public static void Reset()
    {
        Clear(evenSurvivors: true);
        FrameSteps.Clear();
        LateSteps.Clear();
        Starting.Clear();
        Doomed.Clear();
        Opening.Clear();
        polled.Clear();
        ending.Clear();
        Quitting = null;
        Time.Reset();
        ResetSystems();
    }

    internal static void Register(Component component)
    {
        DrawOrder.Register(component);
        Animators.Register(component);
        var kind = ComponentKind.Of(component);
        if (kind.HasFrame)
        {
            if (!FrameSteps.TryGetValue(kind.Order, out var steps))
            {
                FrameSteps.Add(kind.Order, steps = new StepList(StepKind.Frame));
            }

            steps.Add(component);
        }

        if (kind.HasLateFrame)
        {
            LateSteps.Add(component);
        }

        if (kind.HasFirstFrame && !component.Started)
        {
            Starting.Add(component);
        }
    }

    internal static void Unregister(Component component)
    {
        DrawOrder.Unregister(component);
        Animators.Unregister(component);
        if (component.FrameSlot >= 0)
        {
            FrameSteps[ComponentKind.Of(component).Order].Remove(component);
        }

        if (component.LateSlot >= 0)
        {
            LateSteps.Remove(component);
        }
    }

    /// <summary>Runs the hook before the first frame, if it is still due.</summary>
    internal static void StartFirst(Component component)
    {
        if (component.Started || !component.IsRunning)
        {
            return;
        }

        component.Started = true;
        Guard.Run(component, static component => component.RunFirstFrame());
    }

    internal static void Schedule(Routine routine, bool atEndOfFrame) => (atEndOfFrame ? ending : polled).Add(routine);

    internal static void DestroyLater(EngineObject target)
    {
        if (!target.IsDestroyed)
        {
            Doomed.Add(target);
        }
    }

    static void RunStarting()
    {
        for (var i = 0; i < Starting.Count; i++)
        {
            StartFirst(Starting[i]);
        }

        Starting.Clear();
    }

    static void RunFrameSteps()
    {
        // An order may be added during the walk: an enumerator would fail, and an earlier one moves those that had their turn up again.
        int? last = null;
        for (var i = 0; i < FrameSteps.Count; i++)
        {
            var order = FrameSteps.GetKeyAtIndex(i);
            if (!(order <= last))
            {
                last = order;
                FrameSteps.GetValueAtIndex(i).Run();
            }
        }
    }

    static void RunRoutines()
    {
        (polling, polled) = (polled, polling);
        foreach (var routine in polling)
        {
            if (!routine.IsRunning)
            {
                continue;
            }

            if (!routine.Poll())
            {
                polled.Add(routine);
            }
        }

        polling.Clear();
    }

    static void RunEndOfFrame()
    {
        (endingNow, ending) = (ending, endingNow);
        foreach (var routine in endingNow)
        {
            routine.Poll();
        }

        endingNow.Clear();
    }

    static void RunDestruction()
    {
        for (var i = 0; i < Doomed.Count; i++)
        {
            switch (Doomed[i])
            {
                case SceneObject target:
                    target.DestroyNow();
                    break;
                case Component component:
                    component.DestroyNow();
                    break;
            }
        }

        Doomed.Clear();
    }
}
