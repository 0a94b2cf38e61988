namespace Veltrane.Engine;

/// <summary>
/// A node of the scene: a name, an active flag, a place (<see cref="LocalPosition"/> and the rectangle members), children and
/// components. Objects without a parent stand at the top of the scene.
/// </summary>
public sealed partial class SceneObject : EngineObject
{
    readonly List<Component> components = [];
    bool active = true;
    bool held;

    /// <summary>Switched on below something that is out of sight.</summary>
    bool entersLater;

    public SceneObject(string name = "", SceneObject? parent = null)
        : this(name, parent, held: false) { }

    SceneObject(string name, SceneObject? parent, bool held)
    {
        this.name = name;
        this.held = held;
        this.parent = parent is null || parent.IsDestroyed ? null : parent;
        (this.parent?.children ?? World.RootList).Add(this);
        Layer = this.parent?.Layer ?? 0;
        RefreshActive();
    }

    string name;

    public string Name
    {
        get => name;
        set => name = value;
    }

    /// <summary>A word by which effects find active objects.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The render layer (0 to 31) that cameras choose by their mask. Children made below an object start with its layer.</summary>
    public int Layer { get; set; }

    /// <summary>Top objects with this mark outlive the load of another scene.</summary>
    public bool SurvivesSceneLoad { get; set; }

    public IReadOnlyList<Component> Components => components;

    /// <summary>The list itself: walking over it makes no garbage.</summary>
    internal List<Component> ComponentList => components;

    /// <summary>The object's own flag.</summary>
    public bool ActiveSelf => active && !IsDestroyed;

    /// <summary>The own flag and those of all ancestors.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Grows whenever the object becomes active: for those that start anew then, even while their component is switched off.</summary>
    internal int Activations { get; private set; }

    /// <summary>The same without those that only ended a time behind something else: see <see cref="ShowAgain"/>.</summary>
    internal int Entrances { get; private set; }

    /// <summary>
    /// Makes an object whose components get no hook until <see cref="Release"/>: for building a tree and filling its fields first.
    /// </summary>
    public static SceneObject Hold(string name, SceneObject? parent) => new(name, parent, held: true);

    /// <summary>Ends the building of an object made by <see cref="Hold"/>: from now on it lives like any other.</summary>
    public void Release()
    {
        held = false;
        RefreshActive();
        World.MarkLayout(parent);
    }

    public void SetActive(bool value)
    {
        if (IsDestroyed || active == value)
        {
            return;
        }

        active = value;
        RefreshActive();
        entersLater = value && !IsActive;
        World.MarkLayout(parent);
    }

    public void Show() => SetActive(true);

    public void Hide() => SetActive(false);

    /// <summary>
    /// Brings back what <see cref="Hide"/> took away only because something else covered it: looks that somebody has chosen since it was
    /// shown are still there, where <see cref="Show"/> begins anew.
    /// </summary>
    public void ShowAgain()
    {
        if (!IsDestroyed && !active)
        {
            active = true;
            RefreshActive(isReturn: true);
            World.MarkLayout(parent);
        }
    }

    public T AddComponent<T>()
        where T : Component, new() => Attach(new T());

    /// <summary>Puts a component, whose fields may be filled already, on this object.</summary>
    public T Attach<T>(T component)
        where T : Component
    {
        if (IsDestroyed)
        {
            return component;
        }

        component.BindTo(this);
        components.Add(component);
        component.OnAttached();
        if (IsActive)
        {
            component.Enter();
        }

        return component;
    }

    /// <summary>Destroys the object and all below it at the end of the frame; until then it is still found and counted.</summary>
    public void Destroy() => World.DestroyLater(this);

    /// <summary>The same after so many scaled seconds.</summary>
    public void DestroyAfter(float seconds) => LaterCalls.Add(this, Destroy, seconds);

    /// <summary>Destroys the object and all below it before the call returns.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
        {
            return;
        }

        active = false;
        RefreshActive();
        (parent?.children ?? World.RootList).Remove(this);
        World.MarkLayout(parent);
        DestroyTree();
    }

    internal void Drop(Component component) => components.Remove(component);

    void DestroyTree()
    {
        foreach (var component in components.ToArray())
        {
            component.Die();
        }

        foreach (var child in children.ToArray())
        {
            child.DestroyTree();
        }

        components.Clear();
        children.Clear();
        parent = null;
        IsDestroyed = true;
    }

    /// <summary>
    /// Brings the hierarchy flag up to date and runs the hooks that follow from it, parents before children. A hook may switch its
    /// own object off again, so every step asks anew.
    /// </summary>
    void RefreshActive(bool isReturn = false)
    {
        var now = active && !held && !IsDestroyed && (parent is null || parent.IsActive);
        if (now == IsActive)
        {
            return;
        }

        IsActive = now;
        if (now)
        {
            isReturn &= !entersLater;
            entersLater = false;
            Activations++;
            Entrances += isReturn ? 0 : 1;
        }

        using (var own = Snapshot<Component>.Of(components))
        {
            foreach (var component in own.Items)
            {
                if (IsActive != now)
                {
                    return;
                }

                if (now)
                {
                    component.Enter();
                }
                else
                {
                    component.Leave();
                }
            }
        }

        using var below = Snapshot<SceneObject>.Of(children);
        foreach (var child in below.Items)
        {
            child.RefreshActive(isReturn);
        }
    }

    public override string ToString() => IsDestroyed ? $"{name} (destroyed)" : Path;
}
