namespace Veltrane.LocalServer;

// A boss that keeps its wounds: each battle goes on where the last one has left it.
public sealed partial class Battles
{
    /// <summary>Within a change, with one of the squads that the player keeps for such bosses.</summary>
    /// <param name="health">What the boss has now, and what it had when it came.</param>
    /// <param name="settle">Is told the damage, and tells what the boss has left: others may have hit it meanwhile.</param>
    public void OpenAgainstBoss(ZVMGameData game, Player player, int squad, (float Now, float Full) health, Func<Seat, float, float> settle)
    {
        var deck = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_RAID, squad);
        Teams.FromDeck(game.m_ZVMGameTeamDataA, player.User, deck, game.m_ZVM_GAME_TYPE);
        // Battles take 0 for full health.
        game.m_ZVMGameTeamDataB.m_fInitHP = health.Now < health.Full ? health.Now : 0;
        Open(
            new(
                game,
                [player],
                (seat, notice) =>
                {
                    var damage = Math.Max(0, health.Now - seat.BossHealthLeft(health.Now));
                    notice.deckIndex = deck;
                    notice.raidBossResultData = new()
                    {
                        initHp = health.Now,
                        curHP = settle(seat, damage),
                        maxHp = health.Full,
                        damage = damage,
                    };
                }
            )
        );
    }
}
