/*
 * Keeps an opened material asset together with a private copy of it. Load opens the asset,
 * LoadComplete makes the copy, and Unload drops both.
 */
namespace Veltrane.Client;

/// <summary>A material that its user may change: a copy of the asset.</summary>
public sealed class ZVCASMaterial : ZVMObjectPoolData
{
    ZVCAssetResourceData? m_MaterialOrg;

    public ZVCASMaterial(string bundleName, string name, bool bAsync)
    {
        m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASMaterial;
        (m_ObjectPoolBundleName, m_ObjectPoolName) = (bundleName, name);
        Load(bAsync);
    }

    public Material? m_Material { get; private set; }

    public override void Load(bool bAsync)
    {
        // Gives back the resource of an earlier load, which would otherwise stay open once the
        // field is overwritten.
        Unload();
        m_MaterialOrg = ZVCAssetResourceManager.OpenResource<Material>(m_ObjectPoolBundleName, m_ObjectPoolName, bAsync);
    }

    /// <summary>
    /// False while there is no asset to copy; m_Material is null then.
    /// </summary>
    public override bool LoadComplete() => (m_Material = m_MaterialOrg?.GetAsset<Material>()?.Copy()) is not null;

    public override void Unload()
    {
        m_Material = null;
        if (m_MaterialOrg is { } resource)
        {
            ZVCAssetResourceManager.CloseResource(resource);
            m_MaterialOrg = null;
        }
    }
}
