namespace Veltrane.LocalServer;

/// <summary>Made-up companies greet at the beginning of a match, and answer an emoticon after a second or two.</summary>
public sealed class CompanyEmoticons(GameServer server) : Feature(server)
{
    const int Hello = 1;
    const int WellPlayed = 2;
    const int Thanks = 3;
    const int Oops = 4;
    const int GoodLuck = 5;
    const int NiceShip = 7;
    const int WrenWaves = 103;
    const int GretaThanks = 104;
    const int OdaSorry = 105;
    const int HobSings = 107;

    static readonly int[] greetings = [Hello, GoodLuck, WrenWaves];
    static readonly int[] thanks = [Thanks, GretaThanks];
    static readonly int[] others = [WellPlayed, NiceShip, Oops, OdaSorry, HobSings];

    readonly List<(HostedBattle Battle, DateTime When, int[] Choices)> waiting = [];

    public override DateTime NextDue => waiting.Count == 0 ? DateTime.MaxValue : waiting.Min(static one => one.When);

    public void Greet(HostedBattle battle) => Add(battle, seconds: 2, greetings);

    /// <param name="said">By the player.</param>
    public void Answer(HostedBattle battle, int said) =>
        Add(
            battle,
            seconds: 1 + PerThreadRandom.Instance.NextDouble(),
            greetings.Contains(said) ? greetings
                : said is WellPlayed or NiceShip ? thanks
                : others
        );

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
                    Add(one.Battle, seconds: 1, one.Choices);
                }

                continue;
            }

            var emoticon = one.Choices[PerThreadRandom.Instance.Next(one.Choices.Length)];
            Server.Changes.WhenSaved(() =>
                one.Battle.Tell(new ZVMPacket_GAME_EMOTICON_NOT { senderUserUID = company.Uid, emoticonID = emoticon })
            );
        }
    }

    void Add(HostedBattle battle, double seconds, int[] choices)
    {
        if (CompanyIn(battle) is not null)
        {
            waiting.Add((battle, ServiceTime.UtcNow.AddSeconds(seconds), choices));
        }
    }

    Company? CompanyIn(HostedBattle battle) =>
        Server.People.Find(battle.Game.m_ZVMGameTeamDataB.m_user_uid) as Company
        ?? Server.People.Find(battle.Game.m_ZVMGameTeamDataA.m_user_uid) as Company;
}
