namespace Veltrane.LocalServer;

/// <summary>The last day on which the player brought a drink to the table.</summary>
sealed class BarDay
{
    /// <summary>Its beginning, in service time.</summary>
    public DateTime Start { get; set; }

    public int Deliveries { get; set; }
}
