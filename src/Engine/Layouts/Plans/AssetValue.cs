namespace Veltrane.Engine;

/// <summary>An asset, loaded when the first tree is made.</summary>
sealed class AssetValue(string bundle, string asset, Type type) : ValuePlan
{
    object? loaded;

    public override object? Make(in MadeTree made) => loaded ??= AssetSource.Load(bundle, asset, type);
}
