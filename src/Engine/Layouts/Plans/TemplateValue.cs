namespace Veltrane.Engine;

/// <summary>A layout of its own where a field wants an object or component to copy: all trees share its sleeping prototype.</summary>
sealed class TemplateValue(string bundle, string asset, Type type) : ValuePlan
{
    Layout? layout;

    public override object? Make(in MadeTree made)
    {
        var prototype = (layout ??= AssetSource.Load<Layout>(bundle, asset))?.Prototype;
        return type == typeof(SceneObject) ? prototype : prototype?.GetComponent(type);
    }
}
