namespace Veltrane.Client;

/// <summary>Lets other figures of an illustration make the movements of its main one, and holds an effect that belongs to its background.</summary>
public sealed class ZVC_FX_SPINE_ILLUST : Component
{
    AnimationState? listened;

    /// <summary>None: the one on the own object.</summary>
    public SkeletonGraphic? TargetIllust;
    public SceneObject? ExceptionalVFX;
    public bool UseSpineLink;
    public SkeletonGraphic?[] LinkedSpine = [];

    public void EnableExceptionalVfx(bool bOn) => ZVCUtil.SetGameobjectActive(ExceptionalVFX, bOn);

    /// <summary>To be called whenever the figure may have been made anew.</summary>
    public void InitEventListener()
    {
        RemoveEventListener();
        listened = (TargetIllust ??= GetComponent<SkeletonGraphic>())?.State;
        listened?.Start += OnStart;
    }

    public void RemoveEventListener() => listened?.Start -= OnStart;

    protected override void OnFirstFrame() => InitEventListener();

    protected override void OnDestroyed() => RemoveEventListener();

    void OnStart(TrackEntry entry)
    {
        for (var i = 0; UseSpineLink && i < LinkedSpine.Length; i++)
        {
            if (LinkedSpine[i] is not { IsDestroyed: false } linked)
            {
                EffectWorld.Warn(this, $"Null LinkedSpine, Index : {i}");
            }
            else if (linked.Data is { } data && data.FindAnimation(entry.Animation.Name) is null)
            {
                EffectWorld.Warn(this, "No exist animation : " + entry.Animation.Name);
            }
            else
            {
                linked.State?.SetAnimation(entry.TrackIndex, entry.Animation.Name, entry.Loop);
            }
        }
    }
}
