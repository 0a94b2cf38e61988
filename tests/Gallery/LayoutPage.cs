using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>
/// A layout by itself. Where it has parameters, its texts show their parameters' names, and all of them stand below it: that is how it
/// is embedded.
/// </summary>
sealed class LayoutPage(string bundle, string name) : GalleryPage
{
    /// <summary>Smaller things are shown twice as large.</summary>
    static readonly Vector2 Small = new(700, 300);

    public override string Name { get; } = bundle == "gallery" ? name : $"{bundle}@{name}";

    public override void Show(SceneObject stage)
    {
        if (AssetSource.Load<Layout>(bundle, name) is not { } layout)
        {
            return;
        }

        var parameters = layout.Parameters.ToList();
        if (parameters.Count == 0 || bundle == "gallery")
        {
            Enlarge(layout.Create(stage));
            return;
        }

        var texts = parameters
            .Where(static parameter => parameter.Sets.EndsWith("Label.Text", StringComparison.Ordinal) || parameter.Sets == "text")
            .Select(static parameter => $" {parameter.Name}=\"{parameter.Name}\"");
        var use = MarkupFile.Parse(name, $"<Use layout=\"{bundle}@{name}\"{string.Concat(texts)}/>");
        Enlarge(Layout.Read(bundle, name + " in use", use)!.Create(stage));
        List(stage, parameters.Select(static parameter => parameter.Name));
    }

    static void Enlarge(SceneObject shown)
    {
        if (shown.AnchorMin == shown.AnchorMax && shown.Size.X <= Small.X && shown.Size.Y <= Small.Y)
        {
            shown.LocalScale = new Vector3(2, 2, 1);
        }
    }

    static void List(SceneObject stage, IEnumerable<string> parameters)
    {
        var line = new SceneObject("Parameters", stage)
        {
            AnchorMin = new Vector2(0, 0),
            AnchorMax = new Vector2(1, 0),
            AnchoredPosition = new Vector2(0, 48),
            SizeDelta = new Vector2(-96, 64),
        };
        line.Attach(
            new Label
            {
                Text = string.Join("   ", parameters),
                Size = 19,
                Align = TextAlign.MiddleCenter,
                Color = new Color(0.58f, 0.63f, 0.74f),
            }
        );
    }
}
