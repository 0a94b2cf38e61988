namespace Veltrane.LocalServer;

/// <summary>
/// A player's state, for <see cref="Player.State{T}"/>, that begins anew with each season or run of an event. What he has earned there and
/// not fetched in time comes by mail: <see cref="Leftovers"/> asks for it on his first day afterwards.
/// </summary>
public interface ISeasonal
{
    /// <summary>What nobody can fetch any more, of seasons that are over. From then on it counts as taken.</summary>
    IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server);
}
