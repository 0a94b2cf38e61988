/*
 * Reports done from the first query and needs no frame steps; asking for another type than the
 * object's gives null.
 */
namespace Veltrane.Client;

/// <summary>An operation whose asset is loaded already.</summary>
public sealed class AssetBundleLoadAssetOperationSimulation(object? simulatedObject) : AssetBundleLoadAssetOperation
{
    public override bool Update() => false;

    public override bool IsDone() => true;

    public override T? GetAsset<T>()
        where T : class => simulatedObject as T;
}
