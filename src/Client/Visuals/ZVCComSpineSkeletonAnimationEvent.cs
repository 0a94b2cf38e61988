/*
 * Listens to the state of the object's SkeletonAnimation, or else its SkeletonGraphic, and turns
 * skeleton events into effects and sounds. AddEvent attaches the handler on creation and on each
 * activation, and moves it when the state has been replaced. The handler splits the event's text
 * into effect and bone and picks the action by event name. Effects switched on in place are hidden
 * on deactivation; global copies are pooled by effect name and last until the component is
 * destroyed.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// Answers to the moments that are marked in a skeleton's movements: effects below "VFX" switch on, at a bone if one is named, copies of
/// them stay behind in the world, and sounds play.
/// </summary>
public sealed class ZVCComSpineSkeletonAnimationEvent : Component
{
    /// <summary>
    /// The event number that hides an effect before showing it, so that it begins again; other
    /// numbers leave a running effect alone.
    /// </summary>
    const int RestartsWhatIsOn = 0;
    const float SoundRange = 800;

    readonly HashSet<SceneObject> switchedOn = [];
    readonly Dictionary<string, List<SceneObject>> m_dicGlobalEffect = [];
    AnimationState? listened;

    /// <summary>The effects, as children by name.</summary>
    public SceneObject? m_EFFECT_ROOT;

    /// <summary>Off: the moments pass unanswered.</summary>
    public bool m_bActiveEvent = true;

    Skeleton? Skeleton => GetComponent<SkeletonAnimation>()?.Skeleton ?? GetComponent<SkeletonGraphic>()?.Skeleton;

    /// <summary>
    /// Converts bone positions to the units of a graphic; without a SkeletonGraphic they are taken
    /// as they are.
    /// </summary>
    float UnitScale => GetComponent<SkeletonGraphic>()?.UnitScale ?? 1;

    public void SetActiveEvent(bool bActiveEvent) => m_bActiveEvent = bActiveEvent;

    /// <summary>Also after the skeleton has been made anew.</summary>
    public void AddEvent()
    {
        var state = GetComponent<SkeletonAnimation>()?.State ?? GetComponent<SkeletonGraphic>()?.State;
        // Activation calls this again and again; without the comparison the handler would be
        // attached twice and each event answered twice.
        if (!ReferenceEquals(state, listened))
        {
            StopListening();
            listened = state;
            listened?.Event += OnSkeletonAnimationEvent;
        }
    }

    protected override void OnCreated()
    {
        // A root that is already set wins, then "VFX" below this object, then "VFX" below its
        // parent.
        m_EFFECT_ROOT ??= Object.Find("VFX") ?? Object.Parent?.Find("VFX");
        AddEvent();
    }

    protected override void OnActivated() => AddEvent();

    protected override void OnDeactivated()
    {
        foreach (var effect in switchedOn)
        {
            effect.Hide();
        }

        switchedOn.Clear();
    }

    protected override void OnDestroyed()
    {
        StopListening();
        // The copies hang outside this object, so its own destruction would not take them along.
        foreach (var copy in m_dicGlobalEffect.Values.SelectMany(static copies => copies))
        {
            copy.Destroy();
        }
    }

    void StopListening()
    {
        listened?.Event -= OnSkeletonAnimationEvent;
        listened = null;
    }

    void OnSkeletonAnimationEvent(TrackEntry trackEntry, SkeletonEvent e)
    {
        if (!m_bActiveEvent || !IsRunning || e.Text.Length < 2)
        {
            return;
        }

        // "Hit:hand" gives the effect "Hit" and the bone "hand". "Hit" alone gives an empty bone
        // name, and the effect keeps its place. Parts after a second colon are ignored.
        var names = e.Text.Split(':');
        var bone = names.Length > 1 ? names[1] : "";
        switch (e.Name)
        {
            case "SE_ACTIVE":
                Event_ACTIVE(e.Number, names[0], bone);
                break;
            case "SE_ACTIVE_GLOBAL":
                Event_ACTIVE_GLOBAL(names[0], bone);
                break;
            case "SE_SOUND":
                // The whole text is the clip name here, colons included; only the horizontal
                // position is passed on.
                ZVCSoundManager.PlaySound(e.Text, 1, (m_EFFECT_ROOT ?? Object).Position.X, SoundRange);
                break;
            default:
                Log.Warn($"Invalid Event Name : [{e.Name}]");
                break;
        }
    }

    void Event_ACTIVE(int option, string objectName, string boneName)
    {
        if (FindEffect(objectName) is not { } effect)
        {
            return;
        }

        if (option == RestartsWhatIsOn)
        {
            effect.Hide();
        }

        // Moved before it is shown, so it does not start at the place of its last use.
        PlaceAtBone(effect, boneName);
        effect.Show();
        switchedOn.Add(effect);
    }

    /// <summary>Copies that have switched themselves off are used again.</summary>
    void Event_ACTIVE_GLOBAL(string objectName, string boneName)
    {
        if (FindEffect(objectName) is not { } template)
        {
            return;
        }

        if (!m_dicGlobalEffect.TryGetValue(objectName, out var copies))
        {
            m_dicGlobalEffect.Add(objectName, copies = []);
        }

        var copy = copies.Find(static copy => !copy.ActiveSelf);
        if (copy is null)
        {
            copies.Add(copy = template.Copy(m_EFFECT_ROOT));
        }

        // Positions are set while the copy hangs under the effect root, because the template's
        // local position counts from there. Set after the move to the global parent, the same
        // numbers would mean another place. A reused copy still hangs under that parent and has to
        // come back first.
        copy.SetParent(m_EFFECT_ROOT, keepWorld: false);
        copy.LocalPosition = template.LocalPosition;
        PlaceAtBone(copy, boneName);
        copy.SetParent(World.Find("ZVM_GLOBAL_EFFECT"));
        copy.Show();
    }

    SceneObject? FindEffect(string objectName)
    {
        var effect = m_EFFECT_ROOT?.Find(objectName);
        if (effect is null)
        {
            // Logged once, since a looping movement repeats the same event.
            LogOnce.Error($"Event_ACTIVE invalid objectName: {Skeleton?.Data.Name}, {objectName}");
        }

        return effect;
    }

    void PlaceAtBone(SceneObject effect, string boneName)
    {
        // A name of fewer than two characters counts as no bone, without an error.
        if (boneName.Length < 2)
        {
            return;
        }

        if (Skeleton?.FindBone(boneName) is { } bone)
        {
            // Replaces X and Y only: a bone at (3, 4) with a scale of 100 puts the effect at (300,
            // 400) and keeps its depth.
            effect.LocalPosition = new Vector3(bone.Position * UnitScale, effect.LocalPosition.Z);
        }
        else
        {
            LogOnce.Error($"Event_ACTIVE cBone null: {Skeleton?.Data.Name}, {effect.Name}, {boneName}");
        }
    }
}
