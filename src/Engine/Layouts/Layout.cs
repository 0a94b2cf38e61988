namespace Veltrane.Engine;

/// <summary>A tree of objects with filled components, read from a file and made as often as it is needed.</summary>
public sealed class Layout : IAsset
{
    readonly List<ObjectPlan> objects = [];
    readonly List<ComponentPlan> components = [];
    readonly LayoutNeeds needs = new();
    SceneObject? prototype;
    SceneObject? place;

    Layout(string bundle, string name, MarkupFile source) => (Bundle, Name, Source) = (bundle, name, source);

    /// <summary>What the player reads where a layout says this: the game may look it up in the player's language.</summary>
    public static Func<string, string>? ShownText { get; set; }

    public string Bundle { get; }

    public string Name { get; }

    /// <summary>The file with the mistakes found in it.</summary>
    public MarkupFile Source { get; }

    /// <summary>What an embedding layout may set, each with what it means inside: "Label.Text", "active".</summary>
    public IEnumerable<(string Name, string Sets)> Parameters =>
        Root.Parameters.Select(static parameter => (parameter.Name, parameter.Sets)).DistinctBy(static parameter => parameter.Name);

    /// <summary>
    /// A sleeping instance that fields hold as a template to copy. It stands outside the scene, so no search by name finds it, and
    /// goes with the last who holds it.
    /// </summary>
    internal SceneObject Prototype
    {
        get
        {
            if (prototype == null)
            {
                prototype = Make(null);
                World.RootList.Remove(prototype);
            }

            return prototype;
        }
    }

    ObjectPlan Root
    {
        get
        {
            Plan();
            return objects[0];
        }
    }

    /// <summary>
    /// Reads a layout. What is wrong with it stands in <see cref="MarkupFile.Mistakes"/> of its source; the rest of it works.
    /// Null where the file is no XML.
    /// </summary>
    public static Layout? Read(string bundle, string name, MarkupFile source)
    {
        if (source.Root is null)
        {
            return null;
        }

        var layout = new Layout(bundle, name, source);

        // Its user reads it into a tree of their own, and most parts of the kit are never made alone. A check wants all mistakes now.
        if (!LayoutReader.IsEmbedding || AssetSource.Exists is not null)
        {
            layout.Plan();
        }

        return layout;
    }

    /// <summary>
    /// Makes the tree. Without a parent it comes to life at the top of the scene at once; under one it follows the parent's state.
    /// All fields are filled before the first hook runs.
    /// </summary>
    public SceneObject Create(SceneObject? parent = null)
    {
        var root = Make(parent);
        root.Release();
        return root;
    }

    /// <summary>Moves a tree that was made of this layout back to where its root stood at first.</summary>
    public void PlaceAsMade(SceneObject root)
    {
        if (place is null)
        {
            place = SceneObject.Hold("", null);
            World.RootList.Remove(place);
            Root.Apply(place);
        }

        root.AnchoredPosition = place.AnchoredPosition;
        root.LocalPosition = root.LocalPosition with { Z = place.LocalPosition.Z };
        root.LocalAngles = place.LocalAngles;
        root.LocalScale = place.LocalScale;
    }

    /// <summary>Brings what the trees show while the game goes on, so that making the first one need not wait for pictures.</summary>
    public IWait Preload()
    {
        Plan();
        return new LayoutPreload(needs.Assets);
    }

    /// <summary>Reads its templates too, but no pictures: what is left to the first tree is making it.</summary>
    public void ReadAhead()
    {
        foreach (var layout in WithTemplates(static template => template.Load()))
        {
            layout.Plan();
        }
    }

    /// <summary>Lets go of pictures and the like, for one that is kept while no tree of it stands. The next tree loads them again.</summary>
    public void ForgetAssets()
    {
        foreach (var layout in WithTemplates(static template => template.Loaded))
        {
            layout.prototype = null;
            layout.needs.Assets.ForEach(static asset => asset.Forget());
        }
    }

    IEnumerable<Layout> WithTemplates(Func<TemplateValue, Layout?> layoutOf)
    {
        List<Layout> found = [this];
        for (var i = 0; i < found.Count; i++)
        {
            yield return found[i];
            found.AddRange(found[i].needs.Templates.Select(layoutOf).OfType<Layout>().Except(found).ToList());
        }
    }

    void Plan()
    {
        if (objects.Count == 0)
        {
            Number(LayoutReader.Read(this, Source.Root!, needs));
        }
    }

    void Number(ObjectPlan plan)
    {
        plan.Index = objects.Count;
        plan.InnerScope = null;
        objects.Add(plan);
        foreach (var component in plan.Components)
        {
            component.Index = components.Count;
            components.Add(component);
        }

        foreach (var child in plan.Children)
        {
            Number(child);
        }
    }

    SceneObject Make(SceneObject? parent)
    {
        Plan();
        var made = new MadeTree(new SceneObject[objects.Count], new Component[components.Count]);
        foreach (var plan in objects)
        {
            var target = plan.Parent is null
                ? SceneObject.Hold(plan.Name, parent)
                : new SceneObject(plan.Name, made.Objects[plan.Parent.Index]);
            made.Objects[plan.Index] = target;
            plan.Apply(target);
        }

        foreach (var plan in components)
        {
            made.Components[plan.Index] = made.Objects[plan.Owner.Index].Attach((Component)plan.Schema.Create());
        }

        foreach (var plan in components)
        {
            plan.Fields.Fill(made.Components[plan.Index], made);
        }

        return made.Objects[0];
    }
}
