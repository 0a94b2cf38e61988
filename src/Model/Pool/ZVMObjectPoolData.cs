namespace Veltrane.Model;

/// <summary>An object that is recycled: opened each time it is handed out and closed each time it comes back.</summary>
public abstract class ZVMObjectPoolData : IComparable<ZVMObjectPoolData>
{
    /// <summary>Unique in the process.</summary>
    public readonly long m_ObjUID = ZVMObjectPool.GetObjUID();

    public ZVM_OBJECT_POOL_TYPE m_ZVM_OBJECT_POOL_TYPE;
    public string m_ObjectPoolBundleName = "";
    public string m_ObjectPoolName = "";
    public bool m_bIsLoaded;

    /// <summary>The pool may drop the object while it is idle.</summary>
    public bool m_bUnloadable;

    /// <summary>Later kinds first.</summary>
    public virtual int CompareTo(ZVMObjectPoolData? other) =>
        other is null ? 1 : other.m_ZVM_OBJECT_POOL_TYPE.CompareTo(m_ZVM_OBJECT_POOL_TYPE);

    public virtual void Load(bool bAsync) { }

    /// <summary>False when the load has failed.</summary>
    public virtual bool LoadComplete() => true;

    public virtual void Open() { }

    public virtual void Close() { }

    public virtual void Unload() { }
}
