namespace Veltrane.Client;

/// <summary>A private copy of a figure's material that eats the figure away behind a glowing edge.</summary>
public sealed class Dissolve
{
    public const string GlowProperty = "_DissolveGlowColor";
    const float Keep = -1;

    readonly Color m_DissolveColorOrg;

    public Dissolve(Material plain)
    {
        Material = plain.Copy();
        if (CanGlow)
        {
            Material.SetKeyword("DISSOLVE_ON", true);
            m_DissolveColorOrg = Material.GetColor(GlowProperty);
        }
    }

    public Material Material { get; }

    /// <summary>False for a shader that cannot dissolve: the figure then stays whole.</summary>
    public bool CanGlow => Material.Has(GlowProperty);

    /// <param name="blend">From 0, all there, to 1, all gone.</param>
    public void SetBlend(float blend)
    {
        if (CanGlow)
        {
            Material.Set("_DissolveBlend", blend);
        }
    }

    /// <summary>A channel of -1 is the material's own.</summary>
    public void SetGlow(Color color)
    {
        if (CanGlow)
        {
            var own = m_DissolveColorOrg;
            Material.Set(GlowProperty, new Color(Or(color.R, own.R), Or(color.G, own.G), Or(color.B, own.B), Or(color.A, own.A)));
        }

        static float Or(float given, float own) => given == Keep ? own : given;
    }
}
