namespace Veltrane.Packer;

enum PatchKind
{
    /// <summary>A share of the silhouette: it has a rim.</summary>
    Body,
    Facet,

    /// <summary>Falls only on what is there already.</summary>
    Shadow,

    /// <summary>Fades from its middle outward.</summary>
    Glow,

    /// <summary>Keeps the place for eyes, brows or mouth until the expression is known.</summary>
    Feature,
}
