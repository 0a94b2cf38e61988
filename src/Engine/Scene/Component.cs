using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Engine;

/// <summary>
/// Behaviour and looks of a scene object. Layouts fill its public fields before <see cref="OnCreated"/>. An exception in a hook is
/// logged and touches nothing else.
/// </summary>
public abstract class Component : EngineObject
{
    List<Routine>? routines;
    bool enabled = true;
    bool created;

    [AllowNull]
    public SceneObject Object { get; private set; }

    public string Name => Object?.Name ?? "";

    /// <summary>Switched off, a component still gets <see cref="OnCreated"/>, but no frames, and takes no part in drawing and hits.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (IsDestroyed || enabled == value)
            {
                return;
            }

            enabled = value;
            if (value && Object is { IsActive: true })
            {
                Enter();
            }
            else if (!value)
            {
                Leave();
            }
        }
    }

    /// <summary>Enabled, on an object that is active in the hierarchy.</summary>
    public bool IsRunning { get; private set; }

    internal bool Started { get; set; }

    internal int FrameSlot { get; set; } = -1;

    internal int LateSlot { get; set; } = -1;

    internal int MotionSlot { get; set; } = -1;

    /// <summary>Once, the first time the object is active in the hierarchy, inside the call that makes it so.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Directly after <see cref="OnCreated"/>, and on every later activation.</summary>
    protected virtual void OnActivated() { }

    /// <summary>Once, before the first frame step and after <see cref="OnCreated"/> of the whole tree.</summary>
    protected virtual void OnFirstFrame() { }

    /// <summary>Every frame while the component runs.</summary>
    protected virtual void OnFrame() { }

    /// <summary>After all frame steps, routines, tweens and animators of the frame.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>At once when the component, its object or an ancestor is switched off; also before <see cref="OnDestroyed"/>.</summary>
    protected virtual void OnDeactivated() { }

    /// <summary>Once, if <see cref="OnCreated"/> ever ran.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>For the engine's own components: the component has just been put on its object, active or not.</summary>
    internal virtual void OnAttached() { }

    /// <summary>
    /// Runs work spread over frames. Its first stretch runs inside this call. Deactivating the object ends it for good, without any
    /// completion. On an inactive object nothing starts, and an error line says so.
    /// </summary>
    public Routine? StartRoutine(IEnumerator steps)
    {
        if (IsDestroyed || !IsRunning)
        {
            EngineLog.Error($"A routine was started on the inactive object {Object}");
            return null;
        }

        var routine = new Routine(this, steps);
        (routines ??= []).Add(routine);
        routine.Resume();
        return routine;
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines()
    {
        while (routines is { Count: > 0 })
        {
            routines[^1].Stop();
        }
    }

    /// <summary>
    /// Calls back before the frame steps of the first later frame in which so many scaled seconds have passed. Unlike a routine it
    /// does so on an inactive object, too.
    /// </summary>
    public void CallLater(Action call, float seconds = 0) => LaterCalls.Add(this, call, seconds);

    /// <summary>Forgets all that <see cref="CallLater"/> still has to call for this component.</summary>
    public void CancelCalls() => LaterCalls.Cancel(this);

    /// <summary>Destroys only this component, at the end of the frame.</summary>
    public void Destroy() => World.DestroyLater(this);

    public void DestroyNow()
    {
        if (IsDestroyed)
        {
            return;
        }

        var owner = Object;
        Die();
        owner?.Drop(this);
    }

    public T? GetComponent<T>()
        where T : class => Object?.GetComponent<T>();

    internal void RunFirstFrame() => OnFirstFrame();

    internal void RunFrame() => OnFrame();

    internal void RunLateFrame() => OnLateFrame();

    internal void BindTo(SceneObject target) => Object = target;

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void Enter()
    {
        if (IsDestroyed)
        {
            return;
        }

        if (!created)
        {
            created = true;
            Guard.Run(this, static component => component.OnCreated());
        }

        if (IsRunning || !enabled || IsDestroyed || !Object.IsActive)
        {
            return;
        }

        IsRunning = true;
        World.Register(this);
        Guard.Run(this, static component => component.OnActivated());
    }

    internal void Leave()
    {
        if (!IsRunning)
        {
            return;
        }

        IsRunning = false;
        World.Unregister(this);
        StopAllRoutines();
        Guard.Run(this, static component => component.OnDeactivated());
    }

    internal void Die()
    {
        if (IsDestroyed)
        {
            return;
        }

        Leave();
        if (created)
        {
            Guard.Run(this, static component => component.OnDestroyed());
        }

        StopAllRoutines();
        IsDestroyed = true;
    }

    public override string ToString() => $"{GetType().Name} on {Object}";
}
