namespace Veltrane.LocalServer;

sealed class BarBook : EventRecords<BarDay>
{
    /// <summary>A delivery is paid at once.</summary>
    protected override IEnumerable<Leftover> TakeRest(Player player, int eventId, BarDay record) => [];
}
