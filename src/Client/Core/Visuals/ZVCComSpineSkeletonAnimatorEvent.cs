namespace Veltrane.Client;

/// <summary>For objects that an animator moves: its states call this by name to switch effects on.</summary>
public sealed class ZVCComSpineSkeletonAnimatorEvent : Component
{
    public SceneObject? m_EFFECT_ROOT;

    /// <summary>Switches the object on; one that is on already starts over.</summary>
    public void Event_ACTIVE(string objectName)
    {
        if (m_EFFECT_ROOT?.Find(objectName) is not { } effect)
        {
            EngineLog.Warning($"{Object.Parent?.Name} has no effect {objectName}");
            return;
        }

        effect.Hide();
        effect.Show();
    }

    public void ChildAllDisable()
    {
        foreach (var effect in m_EFFECT_ROOT?.Children ?? [])
        {
            effect.Hide();
        }
    }

    protected override void OnCreated() => ChildAllDisable();

    protected override void OnDeactivated() => ChildAllDisable();
}
