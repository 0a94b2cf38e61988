namespace Veltrane.Engine;

/// <summary>A layout of its own where a field wants an object or component to copy: all trees share its sleeping prototype.</summary>
sealed class TemplateValue(string bundle, string asset, Type type) : ValuePlan
{
    public override object? Make(in MadeTree made)
    {
        var prototype = AssetSource.Load<Layout>(bundle, asset)?.Prototype;
        return type == typeof(SceneObject) ? prototype : prototype?.GetComponent(type);
    }
}
