namespace Veltrane.Client;

/// <summary>Hides an object at first, and shows it by chance at an activation. Nothing here hides it again.</summary>
public sealed class ZVC_FX_RANDOM_ACTIVATER : Component
{
    bool init;

    public SceneObject Obj = null!;

    /// <summary>The chance that it stays hidden.</summary>
    public float rate = 0.5f;

    protected override void OnCreated()
    {
        // Its own flag: an object below this one is not active yet while this one is being made.
        init = Obj.ActiveSelf;
        Obj.Hide();
    }

    protected override void OnActivated()
    {
        if (init && EffectWorld.Chance > rate)
        {
            Obj.Show();
        }
    }
}
