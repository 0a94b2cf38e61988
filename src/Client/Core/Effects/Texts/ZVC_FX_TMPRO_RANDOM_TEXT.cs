namespace Veltrane.Client;

/// <summary>Writes a text into a label when an event asks: a pick from one list, and on wish from a second and a third after it.</summary>
public sealed class ZVC_FX_TMPRO_RANDOM_TEXT : Component
{
    bool init;

    /// <summary>None: the one on the own object.</summary>
    public Label? Target;
    public bool UseExtensionA;

    /// <summary>Counts only with the first extension.</summary>
    public bool UseExtensionB;
    public ZVC_FX_TMPRO_RANDOM_TEXT_LIST? RTL;
    public ZVC_FX_TMPRO_RANDOM_TEXT_LIST? RTL_A;
    public ZVC_FX_TMPRO_RANDOM_TEXT_LIST? RTL_B;

    public void SetRandomText()
    {
        if (init)
        {
            Target!.Text = Pick(RTL, true) + Pick(RTL_A, UseExtensionA) + Pick(RTL_B, UseExtensionA && UseExtensionB);
        }

        string Pick(ZVC_FX_TMPRO_RANDOM_TEXT_LIST? list, bool isUsed) =>
            isUsed && list is { Infos.Length: > 0 } ? ZVCStringTable.GetString(GetRandomText(list.Infos)) : "";
    }

    protected override void OnActivated() => Init();

    void Init()
    {
        Target ??= GetComponent<Label>();
        var fault =
            Target == null ? "Null Target"
            : RTL is null ? "Null RTL"
            : UseExtensionA && RTL_A is null ? "Null RTL_A"
            : UseExtensionA && UseExtensionB && RTL_B is null ? "Null RTL_B"
            : null;
        init = fault is null;
        if (fault is not null)
        {
            EffectWorld.Warn(this, fault);
        }
    }

    string GetRandomText(RandomTextInfo[] infos)
    {
        if (Array.Exists(infos, static info => info.Prob <= 0))
        {
            EffectWorld.Warn(this, "Prob Zero.");
        }

        return EffectWorld.Choose(infos, static info => Math.Max(0, info.Prob)).Text;
    }
}
