namespace Veltrane.Model;

/// <summary>Why a shop tab has a dot.</summary>
public enum ShopReddotType
{
    NONE,

    /// <summary>Something new to look at.</summary>
    REDDOT_CHECKED,

    /// <summary>Something free to take.</summary>
    REDDOT_PURCHASED,
}
