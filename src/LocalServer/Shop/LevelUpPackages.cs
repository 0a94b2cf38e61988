namespace Veltrane.LocalServer;

sealed class LevelUpPackages
{
    /// <summary>By product: the player level up to which its steps have been sent.</summary>
    public Dictionary<int, int> PaidLevels { get; set; } = [];
}
