using System.Numerics;

namespace Veltrane.Client;

// What the events of movements do.
public sealed partial class ZVCComSpineSkeletonAnimationEvent
{
    /// <summary>The "effect:bone" texts of all skeletons, cut once and not at every blow.</summary>
    static readonly Dictionary<string, string[]> splitTexts = [];

    /// <summary>Shorter texts name nothing.</summary>
    const int LeastName = 2;
    const float SoundRange = 800;

    /// <summary>Of the takes that a sound names, each is played in turn: a crowd does not shoot all the same shot.</summary>
    static uint takes;

    readonly HashSet<SceneObject> switchedOn = [];
    readonly Dictionary<string, List<SceneObject>> m_dicGlobalEffect = [];
    SceneObject? m_ZVM_GLOBAL_EFFECT;

    void OnSkeletonAnimationEvent(TrackEntry trackEntry, SkeletonEvent e)
    {
        if (!m_bActiveEvent || !IsRunning)
        {
            return;
        }

        if (e.Name is not ("SE_ACTIVE" or "SE_ACTIVE_GLOBAL" or "SE_SOUND"))
        {
            Log.Warn($"Invalid Event Name : [{e.Name}]");
            return;
        }

        if (e.Text.Length < LeastName)
        {
            return;
        }

        if (!splitTexts.TryGetValue(e.Text, out var names))
        {
            splitTexts[e.Text] = names = e.Text.Split(':');
        }

        var bone = names.Length > 1 ? names[1] : "";
        switch (e.Name)
        {
            case "SE_ACTIVE":
                Event_ACTIVE((SPINE_EVENT_OPTION)e.Number, e.Name, names[0], bone);
                break;
            case "SE_ACTIVE_GLOBAL":
                Event_ACTIVE_GLOBAL(e.Name, names[0], bone);
                break;
            // Tools show figures without sound.
            case "SE_SOUND" when ZVCSoundManager.IsInit():
                ZVCSoundManager.PlaySound(names[takes++ % names.Length], 1, (m_EFFECT_ROOT ?? Object).Position.X, SoundRange);
                break;
        }
    }

    void Event_ACTIVE(SPINE_EVENT_OPTION eSPINE_EVENT_OPTION, string eventName, string objectName, string boneName)
    {
        if (FindEffect(eventName, objectName) is not { } effect)
        {
            return;
        }

        if (eSPINE_EVENT_OPTION == SPINE_EVENT_OPTION.SEO_NORMAL)
        {
            effect.Hide();
        }

        PlaceAtBone(effect, eventName, boneName);
        effect.Show();
        switchedOn.Add(effect);
    }

    /// <summary>Copies that have switched themselves off are used again.</summary>
    void Event_ACTIVE_GLOBAL(string eventName, string objectName, string boneName)
    {
        if (FindEffect(eventName, objectName) is not { } template)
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
            copy.Hide();
        }

        // One that is used again stands in the world, as the figure stood then.
        copy.SetParent(m_EFFECT_ROOT, keepWorld: false);
        (copy.LocalPosition, copy.LocalAngles, copy.LocalScale) = (template.LocalPosition, template.LocalAngles, template.LocalScale);
        PlaceAtBone(copy, eventName, boneName);
        copy.SetParent(m_ZVM_GLOBAL_EFFECT ??= World.Find("ZVM_GLOBAL_EFFECT"));
        copy.Show();
    }

    SceneObject? FindEffect(string eventName, string objectName)
    {
        var effect = m_EFFECT_ROOT?.Find(objectName);
        if (effect is null)
        {
            var fault = m_EFFECT_ROOT is null ? "m_EFFECT_ROOT null" : "invalid objectName";
            LogOnce.Error($"Event_ACTIVE {fault}: {listened?.State.Data.Name}, {eventName}, {objectName}");
        }

        return effect;
    }

    /// <summary>An effect whose bone the figure lacks stays where it is.</summary>
    void PlaceAtBone(SceneObject effect, string eventName, string boneName)
    {
        if (boneName.Length < LeastName)
        {
            return;
        }

        if (listened?.Skeleton.FindBone(boneName) is { } bone)
        {
            effect.LocalPosition = new Vector3(bone.Position, effect.LocalPosition.Z);
        }
        else
        {
            LogOnce.Error($"Event_ACTIVE cBone null: {listened?.State.Data.Name}, {eventName}, {effect.Name}, {boneName}");
        }
    }
}
