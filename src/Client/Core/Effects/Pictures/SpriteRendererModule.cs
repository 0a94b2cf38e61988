/*
 * Finds the target renderers in Init, draws the random picture and flips of a run in DrawLook, and
 * writes picture, colour and visibility in OnExecute. Derived classes supply the colour through
 * SetOutputColor and may override Paint to change how it reaches the renderer. Init has to come
 * first, since it fills targets and sets init, without which SetRandomValue draws nothing.
 */
namespace Veltrane.Client;

/// <summary>The base of modules that show sprites of the world during their time and hide them otherwise.</summary>
public abstract class SpriteRendererModule : SpriteSequenceModule
{
    SpriteRenderer[] targets = [];

    /// <summary>None: the one on the own object.</summary>
    public SpriteRenderer? Target;
    public SpriteRenderer?[] Targets = [];
    public Curve Alpha = One;
    public bool RandomFlipX;
    public bool RandomFlipY;

    protected abstract string MissingRendererWarning { get; }

    public override void Init()
    {
        Target = UseMultiTargets ? null : Target ?? GetComponent<SpriteRenderer>();
        init = Validate(UseMultiTargets, Target, Targets, ValidTarget);
        targets = Choose(UseMultiTargets, Target, Targets);
        // Copies Sprites for shuffling and leaves init as Validate set it.
        base.Init();
    }

    /// <summary>Flips for certain what would be flipped by chance.</summary>
    public void SetForceFlip()
    {
        if (!Enabled || !init)
        {
            EngineLog.Warning("Invalid Initialized -> " + Name);
            return;
        }

        // An axis whose flag is off becomes unflipped here, whereas SetRandomFlip leaves it as it
        // was.
        foreach (var target in targets)
        {
            (target.FlipX, target.FlipY) = (RandomFlipX, RandomFlipY);
        }
    }

    protected abstract Color SetOutputColor(Color _in);

    protected virtual void Paint(SpriteRenderer target, Color color) => target.Color = color;

    protected override void DrawLook()
    {
        base.DrawLook();
        SetRandomFlip();
    }

    protected sealed override void OnExecute(bool _render)
    {
        // Evaluated once and shared by all targets, hidden ones included. The sprite is null when
        // Sprites is empty, and each renderer then keeps its own.
        var (sprite, color) = (CurrentSprite, SetOutputColor(SourceColor));
        foreach (var target in targets)
        {
            if (sprite is not null)
            {
                target.Sprite = sprite;
            }

            Paint(target, color);
            target.Enabled = _render;
        }
    }

    bool ValidTarget(SpriteRenderer? _t) =>
        _t == null
            ? Refuse(MissingRendererWarning + Name)
            : _t.Sprite is not null || Refuse("Sprite Renderer Sprite not found -> " + EffectWorld.Whereabouts(_t));

    void SetRandomFlip()
    {
        // Each renderer gets its own draw for each axis, so the targets of one run can differ.
        foreach (var target in targets)
        {
            target.FlipX = RandomFlipX ? EffectWorld.Chance > 0.5f : target.FlipX;
            target.FlipY = RandomFlipY ? EffectWorld.Chance > 0.5f : target.FlipY;
        }
    }
}
