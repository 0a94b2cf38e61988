namespace Veltrane.LocalServer;

/// <summary>The last day of racing that a player took part in, until its result has gone out.</summary>
sealed class RaceBook
{
    public RaceDay? Day { get; set; }
}
