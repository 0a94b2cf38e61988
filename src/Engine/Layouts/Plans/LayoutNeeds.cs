namespace Veltrane.Engine;

/// <summary>All that a layout names outside its own file.</summary>
sealed class LayoutNeeds
{
    public List<AssetValue> Assets { get; } = [];

    public List<TemplateValue> Templates { get; } = [];

    /// <summary>Held so that the next screen that embeds them need not read their files again.</summary>
    public HashSet<Layout> Embedded { get; } = [];
}
