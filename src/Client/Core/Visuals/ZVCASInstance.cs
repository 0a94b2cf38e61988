namespace Veltrane.Client;

/// <summary>A recycled object that is made of one layout: shown while it is in use, hidden while it waits.</summary>
public abstract class ZVCASInstance : ZVMObjectPoolData
{
    protected ZVCASInstance(ZVM_OBJECT_POOL_TYPE kind, string bundleName, string name)
    {
        m_ZVM_OBJECT_POOL_TYPE = kind;
        (m_ObjectPoolBundleName, m_ObjectPoolName) = (bundleName, name);
    }

    protected ZVCAssetInstanceData? Record { get; private set; }

    /// <summary>Null before it is loaded and after a scene has taken it along.</summary>
    protected SceneObject? Instance => Record?.m_Instant is { IsDestroyed: false } instance ? instance : null;

    protected virtual (string Bundle, string Asset) Template => (m_ObjectPoolBundleName, m_ObjectPoolName);

    /// <summary>A second load replaces the first: the pool tries again at once what did not come over the frames.</summary>
    public override void Load(bool bAsync)
    {
        CloseRecord();
        Record = ZVCAssetResourceManager.OpenInstance<Layout>(Template.Bundle, Template.Asset, bAsync);
    }

    public override void Open() => Instance?.Show();

    public override void Close() => Instance?.Hide();

    public override void Unload() => CloseRecord();

    protected void CloseRecord()
    {
        if (Record is not null)
        {
            ZVCAssetResourceManager.CloseInstance(Record);
            Record = null;
        }
    }
}
