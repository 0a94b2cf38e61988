using System.Collections;

namespace Veltrane.Client;

/// <summary>The patch screen; still it takes the data as it lies there.</summary>
public sealed class ZVCPatcher : Component
{
    public IEnumerator ProcessPatch()
    {
        yield return AssetBundleManager.Initialize();
    }
}
