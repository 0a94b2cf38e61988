namespace Veltrane.Engine;

public sealed partial class SceneObject
{
    /// <summary>The direct child of that name, or the object at the end of a path "A/B/C"; inactive ones too.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            at = at.ChildNamed(path.AsSpan()[part]);
            if (at is null)
            {
                return null;
            }
        }

        return at;
    }

    /// <summary>The first object of that name at any depth below this one, in hierarchy order.</summary>
    public SceneObject? FindDeep(string wanted)
    {
        foreach (var child in children)
        {
            if (child.name == wanted)
            {
                return child;
            }

            if (child.FindDeep(wanted) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The component of that class or interface on this object.</summary>
    public T? GetComponent<T>()
        where T : class
    {
        foreach (var component in components)
        {
            if (component is T wanted)
            {
                return wanted;
            }
        }

        return null;
    }

    public Component? GetComponent(Type type) => components.Find(type.IsInstanceOfType);

    /// <summary>The first component of that class on this object or below it, in hierarchy order.</summary>
    public T? GetComponentBelow<T>(bool withInactive = false)
        where T : class
    {
        if (!withInactive && !IsActive)
        {
            return null;
        }

        if (GetComponent<T>() is { } own)
        {
            return own;
        }

        foreach (var child in children)
        {
            if (child.GetComponentBelow<T>(withInactive) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>All components of that class on this object and below it, in hierarchy order.</summary>
    public List<T> GetComponentsBelow<T>(bool withInactive = false)
        where T : class
    {
        var found = new List<T>();
        CollectComponents(found, withInactive);
        return found;
    }

    public void CollectComponents<T>(List<T> into, bool withInactive = false)
        where T : class
    {
        if (!withInactive && !IsActive)
        {
            return;
        }

        foreach (var component in components)
        {
            if (component is T wanted)
            {
                into.Add(wanted);
            }
        }

        foreach (var child in children)
        {
            child.CollectComponents(into, withInactive);
        }
    }

    /// <summary>The nearest component of that class on this object or an ancestor.</summary>
    public T? GetComponentAbove<T>()
        where T : class
    {
        for (SceneObject? at = this; at is not null; at = at.parent)
        {
            if (at.GetComponent<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    SceneObject? ChildNamed(ReadOnlySpan<char> wanted)
    {
        foreach (var child in children)
        {
            if (wanted.SequenceEqual(child.name))
            {
                return child;
            }
        }

        return null;
    }
}
