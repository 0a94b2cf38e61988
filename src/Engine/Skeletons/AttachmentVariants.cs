namespace Veltrane.Engine;

/// <summary>The pictures that movements put in place of a slot's own, made once for all figures of a kind.</summary>
sealed class AttachmentVariants
{
    readonly Dictionary<(Attachment Own, string Picture), Attachment> known = [];

    public Attachment Get(Attachment own, string bundle, string picture)
    {
        if (!known.TryGetValue((own, picture), out var variant))
        {
            known[(own, picture)] = variant = own.With(bundle, picture);
        }

        return variant;
    }
}
