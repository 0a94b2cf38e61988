namespace Veltrane.Packer;

public static class BundleNames
{
    const string LocPostfix = "_loc";

    public static string WithoutVariant(string bundle) => bundle.IndexOf('.') is >= 0 and var dot ? bundle[..dot] : bundle;

    /// <summary>The neighbour that holds copies for a language.</summary>
    public static bool IsLocalised(string bundle) => WithoutVariant(bundle).EndsWith(LocPostfix, StringComparison.Ordinal);

    /// <summary>The bundle that layouts mean when they name an asset alone: copies for a language belong to their original.</summary>
    public static string Own(string bundle)
    {
        var name = WithoutVariant(bundle);
        return IsLocalised(name) ? name[..^LocPostfix.Length] : name;
    }
}
