namespace Veltrane.Client;

/// <summary>An open asset.</summary>
public sealed class ZVCAssetResourceData(ZVMAssetName name, object? asset)
{
    public ZVMAssetName m_ZVMAssetName { get; } = name;

    public bool IsDone() => true;

    public T? GetAsset<T>()
        where T : class => asset as T;
}
