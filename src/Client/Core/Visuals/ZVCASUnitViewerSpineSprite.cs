namespace Veltrane.Client;

/// <summary>A unit's figure that is only looked at: it makes no sounds and shows no effects.</summary>
public sealed class ZVCASUnitViewerSpineSprite : ZVCASUnitSpineSprite
{
    public ZVCASUnitViewerSpineSprite(string bundleName, string name, bool bAsync)
        : base(bundleName, name, bAsync) => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitViewerSpineSprite;

    public override bool LoadComplete()
    {
        if (!base.LoadComplete() || Instance is not { } figure)
        {
            Log.Error($"ZVCASUnitSpineSprite 로드 실패. {Names}");
            return false;
        }

        figure.Find("VFX")?.Destroy();
        figure.Find("VFX_STATIC")?.Destroy();
        if (m_SPINE_SkeletonAnimation?.GetComponent<ZVCComSpineSkeletonAnimationEvent>() is { } events)
        {
            // The figure lives until the end of the frame and must fire no more events.
            events.m_bActiveEvent = false;
            events.Destroy();
        }
        else
        {
            Log.Error($"ZVCComSpineSkeletonAnimationEvent를 찾지 못했습니다. {Names}");
        }

        return true;
    }

    string Names => $"ObjectPoolBundlename : {m_ObjectPoolBundleName} / ObjectPoolName : {m_ObjectPoolName}";
}
