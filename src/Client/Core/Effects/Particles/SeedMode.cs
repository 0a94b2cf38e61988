namespace Veltrane.Client;

/// <summary>Where particle systems get their seed for a run: from anywhere or from a list, all the same one or each its own.</summary>
public enum SeedMode
{
    None,
    Random,
    RandomEach,
    Custom,
    CustomEach,
}
