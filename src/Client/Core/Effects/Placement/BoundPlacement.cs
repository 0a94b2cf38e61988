namespace Veltrane.Client;

/// <summary>The base of components that place the parts below them whose <see cref="ZVC_FX_BINDING"/> has their ID.</summary>
public abstract class BoundPlacement : Component
{
    /// <summary>Places them every frame, not only at each activation.</summary>
    public bool SyncUpdate;
    public string BindingID = "NONAME";

    /// <summary>Gathered at the first activation that finds any.</summary>
    public List<SceneObject> m_Transform = [];

    protected abstract void Place(SceneObject target, int index);

    protected override void OnActivated()
    {
        if (m_Transform.Count == 0)
        {
            GetTranform(Object);
        }

        PlaceAll();
    }

    protected override void OnFrame()
    {
        if (SyncUpdate)
        {
            PlaceAll();
        }
    }

    /// <summary>By the objects' own flags: those below learn of an activation only after this one.</summary>
    void GetTranform(SceneObject at)
    {
        if (at.GetComponent<ZVC_FX_BINDING>()?.ID == BindingID)
        {
            m_Transform.Add(at);
        }

        foreach (var child in at.Children.Where(static child => child.ActiveSelf))
        {
            GetTranform(child);
        }
    }

    void PlaceAll()
    {
        for (var i = 0; i < m_Transform.Count; i++)
        {
            Place(m_Transform[i], i);
        }
    }
}
