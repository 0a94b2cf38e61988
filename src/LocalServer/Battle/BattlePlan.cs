namespace Veltrane.LocalServer;

/// <summary>What a mode of the game tells <see cref="Battles.Open"/>.</summary>
/// <param name="Game">
/// Type, dungeon or map, and the players' teams (<see cref="Teams"/>). The dungeon's side, the decks' order and the uid are filled in.
/// </param>
/// <param name="Players">Each leads the team that has its uid, or watches.</param>
/// <param name="Settle">
/// Called once for each who fought, all within one change: applies the outcome to the player and adds it to the notice.
/// </param>
public sealed record BattlePlan(ZVMGameData Game, IReadOnlyList<Player> Players, Action<Seat, ZVMPacket_GAME_END_NOT> Settle)
{
    /// <summary>
    /// For a mode with an end notice of its own: called in place of <see cref="Settle"/>. The common notice then comes only to those who have
    /// given up, and last.
    /// </summary>
    public Func<Seat, ISerializable>? OwnNotice { get; init; }

    /// <summary>How many times the player gets the rewards. Loot is multiplied by the mode, not by the battle.</summary>
    public int RewardMultiply { get; init; } = 1;

    /// <summary>The kills of the run's earlier battles; null where kills are not counted.</summary>
    public int? KillsBefore { get; init; }

    /// <summary>In seconds; null for the dungeon's own. Waves keep theirs.</summary>
    public float? TimeLimit { get; init; }

    /// <summary>How blows are turned into points, in a battle that is fought for them.</summary>
    public BossScore Score { get; init; }

    /// <summary>The tags of the enemies that still stand on the warfare map around it: what happens in the battle may depend on them.</summary>
    public IReadOnlyCollection<string> Neighbourhood { get; init; } = [];
}
