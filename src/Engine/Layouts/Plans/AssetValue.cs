namespace Veltrane.Engine;

/// <summary>An asset, loaded when the first tree is made, or before.</summary>
sealed class AssetValue(string bundle, string asset, Type type) : ValuePlan
{
    object? loaded;

    public override object? Make(in MadeTree made) => loaded ??= AssetSource.Load(bundle, asset, type);

    /// <summary>Null where the asset is loaded already, or cannot be loaded in the background.</summary>
    public IRequest<object>? Request() => loaded is null ? AssetSource.LoadAsync(bundle, asset, type) : null;

    public void Forget() => loaded = null;

    public void Take(object? result) => loaded ??= result;
}
