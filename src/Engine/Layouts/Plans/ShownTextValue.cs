namespace Veltrane.Engine;

/// <summary>Looked up for every tree: the language may have changed since the last.</summary>
sealed class ShownTextValue(string text) : ValuePlan
{
    public override object? Make(in MadeTree made) => Layout.ShownText?.Invoke(text) ?? text;
}
