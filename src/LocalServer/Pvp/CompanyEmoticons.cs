namespace Veltrane.LocalServer;

/// <summary>Made-up companies greet at the beginning of a match, and answer an emoticon after a second or two.</summary>
public sealed class CompanyEmoticons(GameServer server) : Feature(server)
{
    static readonly IReadOnlyList<int> known = [.. new OwnedEmoticons().All];

    readonly List<(HostedBattle Battle, DateTime When)> waiting = [];

    public override DateTime NextDue => waiting.Count == 0 ? DateTime.MaxValue : waiting.Min(static one => one.When);

    public void Greet(HostedBattle battle) => Add(battle, seconds: 2);

    public void Answer(HostedBattle battle) => Add(battle, seconds: 1 + PerThreadRandom.Instance.NextDouble());

    public override void OnDue(DateTime due)
    {
        foreach (var one in waiting.FindAll(one => one.When <= due))
        {
            waiting.Remove(one);
            if (one.Battle.IsDecided || CompanyIn(one.Battle) is not { } company)
            {
                continue;
            }

            if (!one.Battle.HasStarted)
            {
                if (one.Battle.Seats.Any(static seat => seat.Player.IsHere))
                {
                    // The player is still loading the battle.
                    Add(one.Battle, seconds: 1);
                }

                continue;
            }

            var emoticon = known[PerThreadRandom.Instance.Next(known.Count)];
            Server.Changes.WhenSaved(() =>
                one.Battle.Tell(new ZVMPacket_GAME_EMOTICON_NOT { senderUserUID = company.Uid, emoticonID = emoticon })
            );
        }
    }

    void Add(HostedBattle battle, double seconds)
    {
        if (CompanyIn(battle) is not null)
        {
            waiting.Add((battle, ServiceTime.UtcNow.AddSeconds(seconds)));
        }
    }

    Company? CompanyIn(HostedBattle battle) =>
        Server.People.Find(battle.Game.m_ZVMGameTeamDataB.m_user_uid) as Company
        ?? Server.People.Find(battle.Game.m_ZVMGameTeamDataA.m_user_uid) as Company;
}
