namespace Veltrane.Client;

/// <summary>An object made of a layout that is open for as long as the object lives.</summary>
public sealed class ZVCAssetInstanceData
{
    readonly Dictionary<string, SceneObject> m_dicTransform = [];
    readonly List<SceneObject> m_Transforms = [];

    /// <summary>The bundle's name as the opener wrote it.</summary>
    public string m_BundleName { get; set; } = "";

    public string m_AssetName { get; set; } = "";

    public ZVCAssetResourceData? m_InstantOrg { get; set; }

    public SceneObject? m_Instant { get; set; }

    /// <summary>The object exists.</summary>
    public bool m_bLoad { get; set; }

    /// <summary>Seconds of the engine's clock when the making began.</summary>
    public float m_fTime { get; set; }

    public bool m_bLoadTypeAsync { get; set; }

    public void Init()
    {
        m_BundleName = m_AssetName = "";
        m_InstantOrg = null;
        m_Instant = null;
        m_bLoad = m_bLoadTypeAsync = false;
        m_fTime = 0;
        m_Transforms.Clear();
        m_dicTransform.Clear();
    }

    public bool GetLoadFail()
    {
        if (m_InstantOrg is not { } template)
        {
            return false;
        }

        if (template is { m_bAsync: true, m_Operation: { } operation } && !operation.IsDone())
        {
            return template.m_bLoadFail;
        }

        return template.GetAsset<object>() is null || template.m_bLoadFail;
    }

    /// <summary>Destroys the object and closes its layout.</summary>
    public void Unload()
    {
        m_Instant?.Destroy();
        if (m_InstantOrg is { } template)
        {
            ZVCAssetResourceManager.CloseResource(template);
        }

        Init();
    }

    /// <summary>Puts the object away for its owner's next use.</summary>
    public void Close()
    {
        if (m_Instant is not { IsDestroyed: false } instance)
        {
            return;
        }

        if (ZVCAssetResourceManager.NewInstanceRoot is { } root)
        {
            instance.SetParent(root, keepWorld: false);
        }

        ResetTransformToOrg();
        instance.Hide();
    }

    /// <summary>Puts the object back to the place that its layout gives it.</summary>
    public void ResetTransformToOrg()
    {
        if (m_Instant is { IsDestroyed: false } instance && m_InstantOrg?.GetAsset<Layout>() is { } layout)
        {
            layout.PlaceAsMade(instance);
        }
    }

    public void BuildTranformDic()
    {
        m_dicTransform.Clear();
        m_Transforms.Clear();
        if (m_Instant is { IsDestroyed: false } instance)
        {
            Collect(instance);
        }

        foreach (var transform in m_Transforms)
        {
            m_dicTransform.TryAdd(transform.Name, transform);
        }
    }

    /// <summary>A part of the object by its name. Parts that were switched off when somebody first asked are never found.</summary>
    public SceneObject? GetTransform(string boneName)
    {
        if (m_dicTransform.Count == 0)
        {
            BuildTranformDic();
        }

        return m_dicTransform.GetValueOrDefault(boneName);
    }

    void Collect(SceneObject target)
    {
        m_Transforms.Add(target);
        foreach (var child in target.Children)
        {
            if (child.IsActive)
            {
                Collect(child);
            }
        }
    }
}
