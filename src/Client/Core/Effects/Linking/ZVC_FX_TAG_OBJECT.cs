namespace Veltrane.Client;

/// <summary>A mark that a <see cref="ZVC_FX_FIND_TAG_OBJECT"/> can link to. Those of one tag are numbered in order of activation.</summary>
public sealed class ZVC_FX_TAG_OBJECT : Component
{
    readonly List<SceneObject> taggedObjs = [];
    bool isConnetect;

    [NotInLayout]
    public int Index { get; set; }

    [NotInLayout]
    public ZVC_FX_FIND_TAG_OBJECT? LinkedTagObj { get; set; }

    /// <summary>Setting it fires the event for a gained or lost connection.</summary>
    [NotInLayout]
    public bool IsConnetect
    {
        get => isConnetect;
        set
        {
            isConnetect = value;
            ConnectionEvent(value);
        }
    }

    protected override void OnActivated()
    {
        (Index, isConnetect) = (0, false);
        SetIndex();
    }

    protected override void OnDeactivated() => (Index, isConnetect) = (0, false);

    void SetIndex()
    {
        World.FindTagged(Object.Tag, taggedObjs);
        var biggestIndex = 0;
        foreach (var tagged in taggedObjs)
        {
            if (tagged.GetComponent<ZVC_FX_TAG_OBJECT>() is { } other)
            {
                biggestIndex = Math.Max(biggestIndex, other.Index);
            }
            else
            {
                EffectWorld.Warn(this, "Null ZVC_FX_TAG_OBJECT");
            }
        }

        Index = taggedObjs.Count > 1 ? biggestIndex + 1 : 0;
    }

    void ConnectionEvent(bool isConnected) => (isConnected ? LinkedTagObj?.ConnectionEvent : LinkedTagObj?.DisconnectionEvent)?.Execute();
}
