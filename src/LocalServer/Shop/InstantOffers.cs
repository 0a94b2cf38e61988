namespace Veltrane.LocalServer;

sealed class InstantOffers
{
    /// <summary>Service time, by product. One that has run out stays, so that it is not offered again.</summary>
    public Dictionary<int, DateTime> Ends { get; set; } = [];
}
