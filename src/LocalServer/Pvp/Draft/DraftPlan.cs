namespace Veltrane.LocalServer;

/// <summary>What a mode tells <see cref="Drafts.Open"/>.</summary>
/// <param name="Type">The league's, or that of matches between friends.</param>
/// <param name="First">Picks first.</param>
/// <param name="Begin">
/// Both squads stand: opens the battle (<see cref="Teams.FromDraft"/>) and tells all who are in the room. Within a change.
/// </param>
public sealed record DraftPlan(ZVM_GAME_TYPE Type, IPerson First, IPerson Second, Action<DraftRoom> Begin)
{
    public List<Player> Watchers { get; init; } = [];
}
