namespace Veltrane.Client;

/// <summary>
/// Holds the effects of a figure. They begin hidden, and whenever the figure goes they are stopped, hidden and fetched back from the
/// world, so that it looks like new when it is used again.
/// </summary>
public sealed class ZVC_FX_ROOT : Component
{
    const string FigureName = "SPINE_SkeletonGraphic";

    SceneObject[] vfxObjects = [];

    public void ChildAllDisable()
    {
        // Backwards, since a child that is switched off may leave.
        for (var i = Object.ChildCount - 1; i >= 0; i--)
        {
            if (i < Object.ChildCount && Object.GetChild(i) is { Name: not FigureName } child)
            {
                child.Hide();
            }
        }
    }

    protected override void OnCreated()
    {
        vfxObjects =
        [
            .. (Object.Parent?.GetComponentsBelow<Component>(withInactive: true) ?? [])
                .Where(static part => part is ZVC_FX_ACTIVE_ON_WORLD_SPACE or ZVC_FX_DELAY_EXECUTER or ZVC_FXM_PLAYER)
                .Select(static part => part.Object)
                .Distinct(),
        ];
        ChildAllDisable();
    }

    protected override void OnDeactivated()
    {
        foreach (var part in vfxObjects)
        {
            part.GetComponent<ZVC_FX_ACTIVE_ON_WORLD_SPACE>()?.ReParent();
            part.GetComponent<ZVC_FX_DELAY_EXECUTER>()?.Stop();
            part.GetComponent<ZVC_FXM_PLAYER>()?.Stop();
        }

        ChildAllDisable();
    }

    /// <summary>Parts that are away in the world would outlive the figure.</summary>
    protected override void OnDestroyed()
    {
        foreach (var part in vfxObjects)
        {
            part.DestroyAfter(EffectWorld.Grace);
        }
    }
}
