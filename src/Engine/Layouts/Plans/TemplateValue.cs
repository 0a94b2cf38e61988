namespace Veltrane.Engine;

/// <summary>A layout of its own where a field wants an object or component to copy: all trees share its sleeping prototype.</summary>
sealed class TemplateValue(string bundle, string asset, Type type) : ValuePlan
{
    public Layout? Loaded { get; private set; }

    public Layout? Load() => Loaded ??= AssetSource.Load<Layout>(bundle, asset);

    public override object? Make(in MadeTree made)
    {
        var prototype = Load()?.Prototype;
        return type == typeof(SceneObject) ? prototype : prototype?.GetComponent(type);
    }
}
