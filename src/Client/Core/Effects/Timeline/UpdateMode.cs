namespace Veltrane.Client;

/// <summary>Which clock an effect goes by when nobody drives it.</summary>
public enum UpdateMode
{
    Normal,
    UnscaledTime,

    /// <summary>As <see cref="UnscaledTime"/>.</summary>
    Manual,
}
