namespace Veltrane.Engine;

/// <summary>An object as a layout describes it; embedded layouts are part of the tree already.</summary>
sealed class ObjectPlan
{
    Placement placement = new();

    public ObjectPlan(string name, ObjectPlan? parent)
    {
        (Name, Parent) = (name, parent);
        parent?.Children.Add(this);
    }

    public string Name { get; set; }

    public ObjectPlan? Parent { get; }

    public List<ObjectPlan> Children { get; } = [];

    public List<ComponentPlan> Components { get; } = [];

    public bool IsActive { get; set; } = true;

    public int? Layer { get; set; }

    public string? Tag { get; set; }

    /// <summary>The place in the order of making: parents before children.</summary>
    public int Index { get; set; }

    /// <summary>What an embedded layout lets its user set.</summary>
    public List<LayoutParameter> Parameters { get; } = [];

    /// <summary>The names of the embedded layout whose root this is.</summary>
    public LayoutScope? InnerScope { get; set; }

    /// <summary>Where an embedded layout puts objects that its user adds.</summary>
    public ObjectPlan ContentHolder
    {
        get => field ?? this;
        set;
    } = null!;

    /// <summary>Takes over an attribute of the object itself: name, flags, place. False for any other.</summary>
    public bool Read(MarkupAttribute attribute, MarkupElement element)
    {
        switch (attribute.Name)
        {
            case "name":
                Name = attribute.Value;
                return true;
            case "active":
                IsActive = element.Parse(attribute, IsActive);
                return true;
            case "layer":
                Layer = element.Parse(attribute, 0);
                return true;
            case "tag":
                Tag = attribute.Value;
                return true;
            default:
                return placement.Read(attribute, element);
        }
    }

    /// <summary>The attributes that <see cref="Read"/> takes.</summary>
    public static bool Knows(string attribute) =>
        attribute
            is "name"
                or "active"
                or "layer"
                or "tag"
                or "anchor"
                or "anchors"
                or "pivot"
                or "pos"
                or "size"
                or "width"
                or "height"
                or "fill"
                or "margin"
                or "scale"
                or "angle"
                or "angles";

    public void Apply(SceneObject target)
    {
        placement.Apply(target);
        if (Layer is { } layer)
        {
            target.Layer = layer;
        }

        if (Tag is not null)
        {
            target.Tag = Tag;
        }

        if (!IsActive)
        {
            target.SetActive(false);
        }
    }

    public bool IsBelow(ObjectPlan other)
    {
        for (ObjectPlan? at = this; at is not null; at = at.Parent)
        {
            if (ReferenceEquals(at, other))
            {
                return true;
            }
        }

        return false;
    }

    public int Depth => Parent is null ? 0 : Parent.Depth + 1;
}
