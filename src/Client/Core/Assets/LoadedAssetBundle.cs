namespace Veltrane.Client;

/// <summary>A loaded bundle with the number of those who need it.</summary>
public sealed class LoadedAssetBundle(IBundle bundle, Stream stream)
{
    public IBundle? m_AssetBundle { get; private set; } = bundle;

    public int m_ReferencedCount { get; set; } = 1;

    public Action? unload { get; set; }

    /// <summary>Unloads the bundle. Assets loaded from it stay.</summary>
    public void OnUnload()
    {
        m_AssetBundle?.Unload();
        unload?.Invoke();
        stream.Dispose();
        m_AssetBundle = null;
    }
}
