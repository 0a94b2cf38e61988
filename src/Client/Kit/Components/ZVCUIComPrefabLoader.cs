using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// Fills a place of a layout with another layout when it is first shown. What the layout itself has there stays, unless it is a figure
/// without its skeleton.
/// </summary>
public sealed class ZVCUIComPrefabLoader : Component, IZVCUIValidator
{
    bool m_bValidated;
    ZVCAssetInstanceData? m_InstanceData;

    public string m_BundleName = "";
    public string m_AssetName = "";

    /// <summary>Where the copy stands.</summary>
    public Vector3 Position;

    public Vector3 Scale = Vector3.One;

    /// <summary>What stands there already; afterwards what is shown.</summary>
    public SceneObject? m_targetObj;

    public void Validate()
    {
        if (!m_bValidated)
        {
            m_bValidated = true;
            if (m_targetObj is not { IsDestroyed: false } target || IsBroken(target))
            {
                ReplaceObject();
            }
        }
    }

    protected override void OnCreated() => Validate();

    protected override void OnDestroyed() => ZVCAssetResourceManager.CloseInstance(m_InstanceData);

    static bool IsBroken(SceneObject target) =>
        target.GetComponentsBelow<SkeletonGraphic>(withInactive: true).Any(static figure => figure.Data is null);

    void ReplaceObject()
    {
        m_targetObj?.Destroy();
        m_InstanceData ??= ZVCAssetResourceManager.OpenInstance<Layout>(m_BundleName, m_AssetName, parent: Object);
        m_targetObj = m_InstanceData?.m_Instant;
        if (m_targetObj is { } copy)
        {
            (copy.LocalPosition, copy.LocalScale) = (Position, Scale);
        }
    }
}
