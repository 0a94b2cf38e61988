namespace Veltrane.Packer;

/// <summary>All that is drawn from descriptions: people and furniture, with the assets that follow from their files.</summary>
public sealed class Drawings(string contentRoot)
{
    readonly Cast cast = new(contentRoot);
    readonly Furnishings furnishings = new(contentRoot);

    /// <summary>The mistakes met so far. Most are found only when somebody asks for a drawing.</summary>
    public IEnumerable<Mistake> Mistakes => cast.Mistakes.Concat(furnishings.Mistakes);

    /// <summary>Lets content folders give what is derived here.</summary>
    public static void Register() =>
        ContentFolder.Derive = static root => new Drawings(root).Bundles(static mistake => EngineLog.Error($"{mistake}"));

    /// <summary>Whether a file of the content folder is read here, and is no asset itself.</summary>
    public static bool IsSource(string path) => Cast.IsSource(path) || Furnishings.IsSource(path);

    public IEnumerable<DerivedBundle> Bundles(Action<Mistake>? report = null) => cast.Bundles(report).Concat(furnishings.Bundles(report));
}
