namespace Veltrane.Engine;

/// <summary>The one selected object, the field that is typed into for instance.</summary>
public static class Selection
{
    static SceneObject? current;

    public static SceneObject? Current => current is { IsDestroyed: false } ? current : null;

    /// <summary>A change is under way: whoever reacts to it must not start another one.</summary>
    public static bool IsChanging { get; private set; }

    /// <summary>Selects an object, or nothing. During another change the call is ignored.</summary>
    public static void Set(SceneObject? target)
    {
        target = target is { IsDestroyed: false } ? target : null;
        if (IsChanging || ReferenceEquals(target, Current))
        {
            return;
        }

        IsChanging = true;
        try
        {
            var left = Current;
            current = target;
            Tell(left, selected: false);
            Tell(target, selected: true);
        }
        finally
        {
            IsChanging = false;
        }
    }

    public static void Clear() => Set(null);

    /// <summary>What a press on an object selects: the nearest one, from it upwards, that can be selected.</summary>
    internal static SceneObject? Below(SceneObject? pressed)
    {
        for (var at = pressed; at is not null; at = at.Parent)
        {
            foreach (var component in at.ComponentList)
            {
                if (component is ISelectable { CanSelect: true } && component.IsRunning)
                {
                    return at;
                }
            }
        }

        return null;
    }

    internal static void Reset() => (current, IsChanging) = (null, false);

    static void Tell(SceneObject? target, bool selected)
    {
        if (target is null)
        {
            return;
        }

        using var listeners = Snapshot<Component>.Of(target.ComponentList);
        foreach (var component in listeners.Items)
        {
            if (component is not ISelectable selectable)
            {
                continue;
            }

            try
            {
                if (selected)
                {
                    selectable.OnSelected();
                }
                else
                {
                    selectable.OnDeselected();
                }
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, component.ToString());
            }
        }
    }
}
