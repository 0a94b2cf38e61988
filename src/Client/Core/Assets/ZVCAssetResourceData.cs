namespace Veltrane.Client;

/// <summary>An open asset, with the number of those who opened it.</summary>
public sealed class ZVCAssetResourceData
{
    public delegate void CallBackHandler(ZVCAssetResourceData resourceData);

    object? m_Asset;

    /// <summary>What the first opener asked for: another type gets nothing.</summary>
    public Type? m_resType { get; private set; }

    public ZVMAssetName m_ZVMAssetName { get; } = new();

    public int m_RefCount { get; set; }

    public bool m_bAsync { get; private set; }

    /// <summary>Called once when the asset has come over several frames.</summary>
    public CallBackHandler? callBack { get; set; }

    public bool m_bLoadFail { get; private set; }

    /// <summary>Seconds of the engine's clock when the loading began.</summary>
    public float m_fTime { get; private set; }

    public AssetBundleLoadAssetOperation? m_Operation { get; set; }

    public void Init(string bundleName, string assetName, bool bAsync)
    {
        Unload();
        (m_ZVMAssetName.m_BundleName, m_ZVMAssetName.m_AssetName) = (bundleName, assetName);
        m_bAsync = bAsync;
        m_RefCount = 1;
        m_bLoadFail = false;
    }

    public void BeginLoad<T>()
        where T : class
    {
        m_resType = typeof(T);
        m_fTime = (float)Time.Now;
        if (m_bAsync)
        {
            m_Operation = AssetBundleManager.LoadAssetAsync(m_ZVMAssetName.m_BundleName, m_ZVMAssetName.m_AssetName, typeof(T));
        }
        else
        {
            m_Asset = AssetBundleManager.LoadAsset<T>(m_ZVMAssetName.m_BundleName, m_ZVMAssetName.m_AssetName);
        }
    }

    public bool IsDone() => !m_bAsync || m_Operation is null || m_Operation.IsDone();

    public T? GetAsset<T>()
        where T : class
    {
        if (m_bAsync && m_Asset is null && !TakeFromOperation())
        {
            return null;
        }

        return m_Asset as T;
    }

    public bool GetLoadFail() => m_bLoadFail;

    /// <summary>Loads at once, since somebody needs the asset in this very frame.</summary>
    public void ForceSyncLoad()
    {
        if (!m_bAsync || m_Operation?.IsDone() != false)
        {
            return;
        }

        m_Operation = null;
        m_bAsync = false;
        m_Asset = AssetBundleManager.LoadAsset(m_ZVMAssetName.m_BundleName, m_ZVMAssetName.m_AssetName, m_resType!);

        // Both ways of loading have taken a reference, and only one is given back at the end.
        AssetBundleManager.UnloadAssetBundle(m_ZVMAssetName.m_BundleName);
    }

    public void Unload()
    {
        if (m_ZVMAssetName.m_BundleName.Length > 1)
        {
            AssetBundleManager.UnloadAssetBundle(m_ZVMAssetName.m_BundleName);
        }

        m_resType = null;
        m_ZVMAssetName.Init();
        m_Asset = null;
        m_RefCount = 0;
        callBack = null;
        m_Operation = null;
    }

    bool TakeFromOperation()
    {
        if (m_Operation is null)
        {
            EngineLog.Error($"Asset Load Operation Null! {m_ZVMAssetName.m_BundleName} {m_ZVMAssetName.m_AssetName}");
            m_bLoadFail = true;
            return false;
        }

        if (!m_Operation.IsDone())
        {
            EngineLog.Warning("Tried loading too soon, wait for IsDone()");
            return false;
        }

        m_Asset = m_Operation.GetAsset<object>();
        return true;
    }
}
