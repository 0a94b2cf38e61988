namespace Veltrane.Engine;

/// <summary>
/// Lets particles go and moves them; the <see cref="ParticleRenderer"/> beside it draws them. Inactive objects lose their particles, and
/// start anew when they become active.
/// </summary>
public sealed partial class ParticleSystem : Component, IMoving
{
    static uint seeds = 1;

    ParticleRandom random = new(1);
    float time;
    bool isRunning;

    public ParticleData? Data { get; set; }

    /// <summary>Begins when the object becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    public float SimulationSpeed { get; set; } = 1;

    /// <summary>Off: the system runs, but nothing comes out.</summary>
    public bool EmissionEnabled { get; set; } = true;

    /// <summary>A new seed for every run.</summary>
    public bool AutoSeed { get; set; } = true;

    public uint Seed { get; set; } = 1;

    public ParticleSpace? Space { get; set; }

    /// <summary>Degrees that the shape is turned by.</summary>
    public float ShapeAngle { get; set; }

    public float ShapeScale { get; set; } = 1;

    /// <summary>Particles still come, or will.</summary>
    public bool IsEmitting { get; private set; }

    /// <summary>Nothing comes any more and nothing flies.</summary>
    public bool IsStopped => !IsEmitting && Count == 0;

    /// <summary>Once after each run: nothing comes and flies any more. A seed set in here counts for the next run.</summary>
    public event Action<ParticleSystem>? Stopped;

    int IMoving.MovingOrder => Animators.ParticleOrder;

    /// <summary>Plays this system and all below it. One that runs already goes on.</summary>
    public void Play(bool withChildren = true)
    {
        if (!IsEmitting)
        {
            Start();
        }

        Below(withChildren, static system => system.Play());
    }

    /// <summary>No more come; those that fly finish, unless they are cleared.</summary>
    public void Stop(bool withChildren = true, bool clear = false)
    {
        IsEmitting = false;
        if (clear)
        {
            Count = 0;
        }

        CheckEnd();
        Below(withChildren, clear ? static system => system.Stop(clear: true) : static system => system.Stop());
    }

    public void Clear(bool withChildren = true)
    {
        Count = 0;
        Below(withChildren, static system => system.Clear());
    }

    public bool IsAlive(bool withChildren = true)
    {
        if (!IsStopped || !withChildren || IsDestroyed)
        {
            return !IsStopped;
        }

        return IsAliveBelow(Object);

        static bool IsAliveBelow(SceneObject at)
        {
            foreach (var child in at.ChildList)
            {
                if (child.IsActive && (child.GetComponent<ParticleSystem>() is { IsStopped: false } || IsAliveBelow(child)))
                {
                    return true;
                }
            }

            return false;
        }
    }

    /// <summary>Jumps to how it looks after so many seconds, from the start or from now.</summary>
    public void Simulate(float seconds, bool withChildren = true, bool restart = true)
    {
        if (restart)
        {
            Count = 0;
            Start();
        }

        Advance(seconds);
        Below(withChildren, system => system.Simulate(seconds, restart: restart));
    }

    void IMoving.StepFrame()
    {
        if (isRunning)
        {
            Advance(Time.Delta * SimulationSpeed);
        }
    }

    protected override void OnCreated()
    {
        if (GetComponent<ParticleRenderer>() is null)
        {
            Object.AddComponent<ParticleRenderer>();
        }
    }

    protected override void OnActivated()
    {
        if (PlaysAtOnce)
        {
            Start();
        }
    }

    protected override void OnDeactivated()
    {
        (Count, IsEmitting, isRunning) = (0, false, false);
    }

    void Start()
    {
        if (Data is null)
        {
            return;
        }

        if (AutoSeed)
        {
            Seed = unchecked(seeds++ * 747796405);
        }

        random = new ParticleRandom(Seed);
        (time, owed, IsEmitting, isRunning) = (-Data.Delay, 0, true, true);
    }

    void CheckEnd()
    {
        if (isRunning && IsStopped)
        {
            isRunning = false;
            Stopped?.Invoke(this);
        }
    }

    void Below(bool wanted, Action<ParticleSystem> action)
    {
        if (!wanted || IsDestroyed)
        {
            return;
        }

        using var children = Snapshot<SceneObject>.Of(Object.ChildList);
        foreach (var child in children.Items)
        {
            if (child.GetComponentBelow<ParticleSystem>() is not null)
            {
                Reach(child, action);
            }
        }
    }

    /// <summary>Hands the action to the nearest systems below, each of which hands it on to those below itself.</summary>
    static void Reach(SceneObject at, Action<ParticleSystem> action)
    {
        if (at.GetComponent<ParticleSystem>() is { } system)
        {
            action(system);
            return;
        }

        using var children = Snapshot<SceneObject>.Of(at.ChildList);
        foreach (var child in children.Items)
        {
            Reach(child, action);
        }
    }
}
