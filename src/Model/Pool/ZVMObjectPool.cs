using System.Runtime.InteropServices;

namespace Veltrane.Model;

/// <summary>
/// Recycles the short-lived objects of a battle. An object handed out belongs to the caller until it is closed; one
/// that never comes back is simply dropped. Each pool is used by one thread.
/// </summary>
public class ZVMObjectPool
{
    const int PreparedPerKind = 100;

    static readonly ZVM_OBJECT_POOL_TYPE[] PreparedKinds =
    [
        ZVM_OBJECT_POOL_TYPE.NOPT_ZVMGameUnitRespawnData,
        ZVM_OBJECT_POOL_TYPE.NOPT_ZVMStateCoolTime,
        ZVM_OBJECT_POOL_TYPE.NOPT_ZVMTimeStamp,
        ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageInst,
        ZVM_OBJECT_POOL_TYPE.NOPT_ZVMBuffData,
    ];

    static long m_ObjUidIndex = 1;

    /// <summary>Made for loading in the background and not loaded yet.</summary>
    protected readonly Queue<ZVMObjectPoolData> m_qAsyncLoadObject = new();

    /// <summary>The queue's length when it last grew.</summary>
    protected int m_LoadCountMax;

    readonly Dictionary<ZVM_OBJECT_POOL_TYPE, ZVMObjectPoolList> m_dicObjectPoolList = [];
    readonly List<ZVMObjectPoolData> m_listUnloadObjectTemp = [];
    int m_ObjectCount;

    /// <summary>How many idle objects the pool holds.</summary>
    public int ObjectCount => m_ObjectCount;

    public static long GetObjUID() => Interlocked.Increment(ref m_ObjUidIndex);

    /// <summary>Makes the most frequent objects in advance.</summary>
    public virtual void Init()
    {
        foreach (var kind in PreparedKinds)
        {
            var prepared = Enumerable.Range(0, PreparedPerKind).Select(_ => OpenObj(kind, "", "", false)).ToList();
            prepared.ForEach(CloseObj);
        }
    }

    /// <summary>Drops the idle objects that may be unloaded. Those that still load would begin anew: they stay until the next time.</summary>
    public virtual void Unload()
    {
        foreach (var idle in IdleObjects())
        {
            m_listUnloadObjectTemp.AddRange(
                idle.Values.Where(candidate => candidate.m_bUnloadable && !m_qAsyncLoadObject.Contains(candidate))
            );
            foreach (var unloaded in m_listUnloadObjectTemp)
            {
                unloaded.Unload();
                if (idle.Remove(unloaded.m_ObjUID))
                {
                    m_ObjectCount--;
                }
            }

            m_listUnloadObjectTemp.Clear();
        }
    }

    public virtual void Update() { }

    /// <summary>Null for a kind that this pool does not know.</summary>
    public virtual ZVMObjectPoolData? CreateNewObj(ZVM_OBJECT_POOL_TYPE typeT, string bundleName, string name, bool bAsync) =>
        typeT switch
        {
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVMGameUnitRespawnData => new ZVMGameUnitRespawnData(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVMStateCoolTime => new ZVMStateCoolTime(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVMTimeStamp => new ZVMTimeStamp(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageInst => new ZVMDamageInst(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageEffect => new ZVMDamageEffect(),
            ZVM_OBJECT_POOL_TYPE.NOPT_ZVMBuffData => new ZVMBuffData(),
            _ => null,
        };

    public virtual ZVMObjectPoolData? OpenObj(ZVM_OBJECT_POOL_TYPE typeT, ZVMAssetName cZVMAssetName, bool bAsync) =>
        OpenObj(typeT, cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName, bAsync);

    /// <summary>An idle object or a new one. A new one that loads in the background comes back unopened.</summary>
    public virtual ZVMObjectPoolData? OpenObj(ZVM_OBJECT_POOL_TYPE typeT, string bundleName = "", string name = "", bool bAsync = false)
    {
        if (TakeIdle(typeT, bundleName, name) is { } idle)
        {
            idle.Open();
            return idle;
        }

        var created = CreateNewObj(typeT, bundleName, name, bAsync);
        if (created is not null && bAsync)
        {
            m_qAsyncLoadObject.Enqueue(created);
            m_LoadCountMax = m_qAsyncLoadObject.Count;
            return created;
        }

        // A load that fails gets one more try.
        if (created is not null && !created.LoadComplete())
        {
            created = CreateAgain(typeT, bundleName, name);
        }

        if (created is null)
        {
            return null;
        }

        created.m_bIsLoaded = true;
        created.Open();
        return created;
    }

    /// <summary>Takes an object back. One that is idle already stays so.</summary>
    public virtual void CloseObj(ZVMObjectPoolData? closeObj)
    {
        if (closeObj is null)
        {
            return;
        }

        var list = Level(m_dicObjectPoolList, closeObj.m_ZVM_OBJECT_POOL_TYPE);
        var bundle = Level(list.m_dicZVCObjectPoolDataBundle, closeObj.m_ObjectPoolBundleName);
        var names = Level(bundle.m_dicZVCObjectPoolDataName, closeObj.m_ObjectPoolName);
        if (names.m_dicZVCObjectPoolData.TryAdd(closeObj.m_ObjUID, closeObj))
        {
            m_ObjectCount++;
        }

        closeObj.Close();
    }

    public bool IsLoadComplete()
    {
        if (m_qAsyncLoadObject.Count > 0)
        {
            return false;
        }

        m_LoadCountMax = 0;
        return true;
    }

    /// <summary>From 0 to 1.</summary>
    public float GetLoadProgress() => m_LoadCountMax == 0 ? 1 : 1 - (float)m_qAsyncLoadObject.Count / m_LoadCountMax;

    static TLevel Level<TKey, TLevel>(Dictionary<TKey, TLevel> levels, TKey key)
        where TKey : notnull
        where TLevel : new()
    {
        ref var level = ref CollectionsMarshal.GetValueRefOrAddDefault(levels, key, out var exists);
        return exists ? level! : level = new();
    }

    ZVMObjectPoolData? CreateAgain(ZVM_OBJECT_POOL_TYPE typeT, string bundleName, string name)
    {
        var created = CreateNewObj(typeT, bundleName, name, false);
        if (created is null || created.LoadComplete())
        {
            return created;
        }

        Log.ErrorAndExit(
            $"LoadComplete 실패 [m_ObjectPoolBundleName :{created.m_ObjectPoolBundleName}] m_ObjectPoolName:{created.m_ObjectPoolName}"
        );
        return null;
    }

    ZVMObjectPoolData? TakeIdle(ZVM_OBJECT_POOL_TYPE typeT, string bundleName, string name)
    {
        if (
            !m_dicObjectPoolList.TryGetValue(typeT, out var list)
            || !list.m_dicZVCObjectPoolDataBundle.TryGetValue(bundleName, out var bundle)
            || !bundle.m_dicZVCObjectPoolDataName.TryGetValue(name, out var names)
        )
        {
            return null;
        }

        foreach (var (uid, idle) in names.m_dicZVCObjectPoolData)
        {
            names.m_dicZVCObjectPoolData.Remove(uid);
            m_ObjectCount--;
            return idle;
        }

        return null;
    }

    IEnumerable<Dictionary<long, ZVMObjectPoolData>> IdleObjects() =>
        from list in m_dicObjectPoolList.Values
        from bundle in list.m_dicZVCObjectPoolDataBundle.Values
        from names in bundle.m_dicZVCObjectPoolDataName.Values
        select names.m_dicZVCObjectPoolData;
}
