using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lets a part of an effect leave its moving parent and stay where it is, and later return to its place there.</summary>
public sealed class ZVC_FX_ACTIVE_ON_WORLD_SPACE : Component
{
    SceneObject? origin;
    Vector3 tPosition;
    Vector3 tRotation;
    Vector3 tScale;
    Action? handleReParent;
    bool isLocal;
    bool init;

    /// <summary>The parent while it is away; none: the scene's holder of effects.</summary>
    public SceneObject? World;

    public void SetParent()
    {
        if (init && Enabled && isLocal)
        {
            isLocal = false;
            CancelCalls();
            HandleSetParent();
        }
    }

    /// <summary>Takes effect in the next frame: it is called while the tree is being switched off, which must not change meanwhile.</summary>
    public void ReParent()
    {
        if (!init || !Enabled || isLocal)
        {
            return;
        }

        isLocal = true;
        if (origin != null)
        {
            CallLater(handleReParent ??= HandleReParent);
            return;
        }

        Log.Warn("The origin object cannot be found: this object destroys itself.", Object);
        Object.SetParent(null);
        Object.DestroyAfter(EffectWorld.Grace);
    }

    protected override void OnCreated() => Init();

    protected override void OnDeactivated()
    {
        if (init && !isLocal)
        {
            Log.Warn("Exeception located space.", Object);
        }
    }

    void Init()
    {
        (tPosition, tRotation, tScale) = (Object.LocalPosition, Object.LocalAngles, Object.LocalScale);
        World ??= EffectWorld.FindHolder();
        origin = Object.Parent;
        init = isLocal = origin is not null;
        if (!init)
        {
            Log.Warn("Already located world space.", Object);
        }
    }

    void HandleSetParent() => Object.SetParent(World);

    void HandleReParent()
    {
        if (origin == null)
        {
            Object.Destroy();
            return;
        }

        Object.SetParent(origin, keepWorld: false);
        (Object.LocalScale, Object.LocalPosition, Object.LocalAngles) = (tScale, tPosition, tRotation);
    }
}
