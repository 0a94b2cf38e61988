namespace Veltrane.Client;

/// <summary>At each activation links to the oldest free <see cref="ZVC_FX_TAG_OBJECT"/> of a tag: a shot finds the mark set for it.</summary>
public sealed class ZVC_FX_FIND_TAG_OBJECT : Component
{
    readonly List<SceneObject> taggedObjs = [];
    ZVC_FX_TAG_OBJECT? obj;
    bool executed;

    public string Tag = "";

    /// <summary>Keeps its own object on the linked one.</summary>
    public bool SyncTargetPosition;
    public ZVC_FX_EVENT? ConnectionEvent;
    public ZVC_FX_EVENT? DisconnectionEvent;
    public ZVC_FX_EVENT? MoveCompleteEvent;

    /// <summary>Null where none was free.</summary>
    public SceneObject? Target => obj?.Object;

    protected override void OnActivated()
    {
        executed = false;
        World.FindTagged(Tag, taggedObjs);
        FindTarget();
    }

    protected override void OnFrame()
    {
        if (!SyncTargetPosition || Target == null)
        {
            return;
        }

        Object.Position = Target.Position;
        if (!executed)
        {
            executed = true;
            MoveCompleteEvent?.Execute();
        }
    }

    protected override void OnDeactivated()
    {
        // The mark may have been used anew meanwhile, and belong to another finder.
        if (obj is not null && ReferenceEquals(obj.LinkedTagObj, this))
        {
            obj.IsConnetect = false;
        }

        obj = null;
    }

    void FindTarget()
    {
        foreach (var tagged in taggedObjs)
        {
            if (tagged.GetComponent<ZVC_FX_TAG_OBJECT>() is { IsRunning: true, IsConnetect: false } free && !(free.Index > obj?.Index))
            {
                obj = free;
            }
        }

        obj?.LinkedTagObj = this;
        obj?.IsConnetect = true;
    }
}
