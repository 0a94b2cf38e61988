namespace Veltrane.LocalServer;

sealed class FreeTries
{
    /// <summary>By contract, since its first day: for those whose free tries add up.</summary>
    public Dictionary<int, int> Spent { get; set; } = [];
}
