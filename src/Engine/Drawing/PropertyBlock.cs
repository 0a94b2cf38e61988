namespace Veltrane.Engine;

/// <summary>Values that go before the material's for one renderer, so that the material needs no copy.</summary>
public sealed class PropertyBlock : PropertySet
{
    /// <summary>Whether it holds anything but the tint, which travels with the corners and so keeps renderers in one batch.</summary>
    internal bool HasMoreThanColor => Values.Count > (Values.ContainsKey(Material.ColorProperty) ? 1 : 0);
}
