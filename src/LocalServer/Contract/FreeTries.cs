namespace Veltrane.LocalServer;

sealed class FreeTries
{
    /// <summary>By contract, since it last began: for those whose free tries add up.</summary>
    public Dictionary<int, int> Spent { get; set; } = [];
}
