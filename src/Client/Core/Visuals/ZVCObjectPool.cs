/*
 * Adds the client's visual kinds to the base pool and remembers the keys that failed, so a
 * repeated request gets null without another attempt. OpenObj finishes an object that is not
 * loaded yet at once when the caller does not ask for async loading; what waits in
 * m_qAsyncLoadObject is completed by Update instead. Both ways go through Finish, which either
 * marks the object loaded and opens it or records its key in the missing set.
 */
namespace Veltrane.Client;

/// <summary>The battle's pool with all that players see of it. What loads over the frames is finished here.</summary>
public sealed class ZVCObjectPool : ZVMObjectPool
{
    /// <summary>
    /// Counts every entry taken from the queue, even one that is only dropped: 250 waiting entries
    /// need at least three calls of Update.
    /// </summary>
    const int MostInOneFrame = 100;

    /// <summary>What could not be loaded. It is not tried again, and so not logged again, until the pool is unloaded.</summary>
    readonly HashSet<(ZVM_OBJECT_POOL_TYPE Kind, string Bundle, string Name)> missing = [];

    public override ZVMObjectPoolData? OpenObj(ZVM_OBJECT_POOL_TYPE typeT, string bundleName = "", string name = "", bool bAsync = false)
    {
        // The count check avoids building and hashing the key as long as nothing has failed.
        if (missing.Count > 0 && missing.Contains((typeT, bundleName, name)))
        {
            return null;
        }

        var opened = base.OpenObj(typeT, bundleName, name, bAsync);
        if (opened is null)
        {
            // The key leaves out bAsync, so a failure in one mode also blocks requests in the
            // other.
            missing.Add((typeT, bundleName, name));
        }
        else if (!opened.m_bIsLoaded && !bAsync)
        {
            // Its last user has given it back while it was loading.
            Finish(opened);
            // Finish leaves the flag false when it fails; the caller then gets null and not a
            // half-loaded object.
            return opened.m_bIsLoaded ? opened : null;
        }

        return opened;
    }

    public override void Unload()
    {
        base.Unload();
        // Makes the failed keys eligible for a new attempt.
        missing.Clear();
    }

    public override ZVMObjectPoolData? CreateNewObj(ZVM_OBJECT_POOL_TYPE typeT, string bundleName, string name, bool bAsync)
    {
        // The base pool is asked first; CreateVisual only gets the kinds for which it returns
        // null.
        var created = base.CreateNewObj(typeT, bundleName, name, bAsync) ?? CreateVisual(typeT, bundleName, name, bAsync);
        if (created is null)
        {
            Log.Error($"CreateNewObj null typeT:{typeT}, bundleName:{bundleName}, name:{name}, bAsync:{bAsync}");
        }

        return created;
    }

    /// <summary>Waits until no asset is loading any more: what is completed earlier would have to load at once.</summary>
    public override void Update()
    {
        // IsLoadEnd is asked again before each entry, so the loop stops as soon as loading is
        // under way again.
        for (var i = 0; i < MostInOneFrame && m_qAsyncLoadObject.Count > 0 && ZVCAssetResourceManager.IsLoadEnd(); i++)
        {
            // OpenObj may have finished an entry while it was still queued; such an entry is
            // dropped here, or it would be opened a second time.
            if (m_qAsyncLoadObject.Dequeue() is { m_bIsLoaded: false } waiting)
            {
                Finish(waiting);
            }
        }
    }

    void Finish(ZVMObjectPoolData loaded)
    {
        var isComplete = loaded.LoadComplete();
        if (!isComplete)
        {
            // A failed completion gets one more attempt after another Load; only the second
            // failure counts as missing.
            loaded.Load(false);
            isComplete = loaded.LoadComplete();
        }

        if (isComplete)
        {
            // OpenObj and Update both test this flag, which keeps a finished object from being
            // finished again.
            loaded.m_bIsLoaded = true;
            loaded.Open();
        }
        else
        {
            Log.Info($"LoadComplete Fail {loaded.m_ObjectPoolName}");
            missing.Add((loaded.m_ZVM_OBJECT_POOL_TYPE, loaded.m_ObjectPoolBundleName, loaded.m_ObjectPoolName));
        }
    }

    static ZVMObjectPoolData? CreateVisual(ZVM_OBJECT_POOL_TYPE kind, string bundle, string name, bool isAsync) =>
        kind switch
        {
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASMaterial => new ZVCASMaterial(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASLensFlare => new ZVCASLensFlare(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitShadow => new ZVCASUnitShadow(isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitMiniMapFace => new ZVCASUnitMiniMapFace(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUISpineIllust => new ZVCASUISpineIllust(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSprite => new ZVCASUnitSprite(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSpineSprite => new ZVCASUnitSpineSprite(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitViewerSpineSprite => new ZVCASUnitViewerSpineSprite(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect => new ZVCASEffect(bundle, name, isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCEffectReserveData => new ZVCEffectReserveData(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCDamageEffect => new ZVCDamageEffect(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASDangerChargeUI => new ZVCASDangerChargeUI(isAsync),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCUnitClient => new ZVCUnitClient(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVCUnitViewer => new ZVCUnitViewer(),
            _ => null,
        };
}
