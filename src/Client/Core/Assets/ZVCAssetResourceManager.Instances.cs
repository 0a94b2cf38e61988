using System.Collections;

namespace Veltrane.Client;

/// <remarks>Objects made of layouts.</remarks>
public static partial class ZVCAssetResourceManager
{
    static readonly LinkedList<ZVCAssetInstanceData> m_linklistZVCInstanceDataAsyncReady = [];
    static readonly LinkedList<ZVCAssetInstanceData> m_linklistZVCInstanceDataAsync = [];
    static readonly HashSet<ZVCAssetInstanceData> m_setZVCAssetInstanceDataToReservedClose = [];
    static int m_InstantDataLoadCountMax;

    /// <summary>The sleeping object of the main scene that new objects wait under until their owner places them.</summary>
    public static SceneObject? NewInstanceRoot
    {
        get => field is { IsDestroyed: false } root ? root : null;
        set;
    }

    /// <summary>Makes an object of a layout: below the parent, or waiting for its owner.</summary>
    /// <param name="bAsync">The object comes over the next frames: ask <see cref="ZVCAssetInstanceData.m_bLoad"/>.</param>
    public static ZVCAssetInstanceData? OpenInstance<T>(
        string bundleName,
        string assetName,
        bool bAsync = false,
        SceneObject? parent = null
    )
        where T : class
    {
        var resource = OpenResource<T>(bundleName, assetName, bAsync);
        var instance = GetInstanceDataFromPool();
        instance.m_BundleName = bundleName;
        instance.m_AssetName = assetName;
        instance.m_InstantOrg = resource;
        instance.m_bLoadTypeAsync = bAsync;
        if (bAsync)
        {
            m_linklistZVCInstanceDataAsyncReady.AddLast(instance);
            m_linklistZVCInstanceDataAsync.AddLast(instance);
            m_InstantDataLoadCountMax = m_linklistZVCInstanceDataAsync.Count;
            return instance;
        }

        if (resource?.GetAsset<Layout>() is { } layout)
        {
            Make(instance, layout, parent);
            return instance;
        }

        // Without an object nobody can close the layout later.
        if (resource is not null)
        {
            CloseResource(resource);
        }

        return null;
    }

    public static ZVCAssetInstanceData? OpenInstance<T>(ZVMAssetName cZVMAssetName, bool bAsync = false, SceneObject? parent = null)
        where T : class => OpenInstance<T>(cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName, bAsync, parent);

    /// <summary>Makes a part of a screen of a layout that a table names. None, and a warning, where the layout or the component is missing.</summary>
    /// <param name="instance">For the owner to close.</param>
    public static T? OpenPart<T>(ZVMAssetName name, SceneObject parent, out ZVCAssetInstanceData? instance)
        where T : Component
    {
        instance = OpenInstance<Layout>(name, parent: parent);
        var part = instance?.m_Instant?.GetComponent<T>();
        if (part is null)
        {
            EngineLog.Warning($"no {typeof(T).Name} in {name}");
            CloseInstance(instance);
            instance = null;
        }

        return part;
    }

    /// <summary>Destroys the object and closes its layout; while it is still being made, as soon as all loading is over.</summary>
    public static void CloseInstance(ZVCAssetInstanceData? instance)
    {
        if (instance is null)
        {
            return;
        }

        if (!instance.m_bLoadTypeAsync || instance.m_bLoad || !m_linklistZVCInstanceDataAsync.Contains(instance))
        {
            instance.Unload();
        }
        else if (!m_setZVCAssetInstanceDataToReservedClose.Add(instance))
        {
            EngineLog.Warning(
                $"AssetResourceMgr.CloseInstance fail because this instance is already reserved to close, assetName : {instance.m_AssetName}"
            );
        }
    }

    static void Make(ZVCAssetInstanceData instance, Layout layout, SceneObject? parent)
    {
        instance.m_Instant = layout.Create(parent);
        instance.m_bLoad = true;
        if (parent is null && NewInstanceRoot is { } root)
        {
            instance.m_Instant.SetParent(root);
        }
    }

    static IEnumerator LoadInstanceAsync(ZVCAssetInstanceData instance)
    {
        while (instance is { m_InstantOrg: { } waited } && !instance.GetLoadFail() && waited.GetAsset<Layout>() is null)
        {
            yield return null;
        }

        if (instance.m_InstantOrg is { } template && !instance.GetLoadFail() && template.GetAsset<Layout>() is { } layout)
        {
            Make(instance, layout, null);
        }
    }
}
