namespace Veltrane.Client;

/// <summary>Writes a number into a parameter of an animator every frame, so that keys can move it.</summary>
public sealed class ZVC_FX_ANIMATOR_SET_FLOAT : Component
{
    /// <summary>None: the one on the own object.</summary>
    public Animator? Target;
    public new string Name = "";
    public float Value;

    protected override void OnFirstFrame() => Target ??= GetComponent<Animator>();

    protected override void OnFrame() => Target?.SetFloat(Name, Value);
}
