namespace Veltrane.LocalServer;

// What sample players have already talked about.
sealed partial class PrivateChats
{
    static readonly string[] english =
    [
        "Good evening! Still up?",
        "The cranes were quiet, so I took the long way home.",
        "Do you know who lends out umbrellas?",
        "Thanks for the squad advice. It worked!",
        "We are short of one medic for the drowned line.",
        "I left a lamp on for you at Pier Nine.",
    ];

    static readonly string[] korean =
    [
        "안녕하세요! 아직 안 주무세요?",
        "크레인 쪽이 조용해서 멀리 돌아왔어요.",
        "우산 빌려주는 사람 아세요?",
        "소대 조언 고마워요. 통했어요!",
        "침수 노선에 갈 메딕이 한 명 모자라요.",
        "9번 부두에 등불 하나 켜 뒀어요.",
    ];

    /// <summary>The veteran has three conversations with something new in them, the hoarder one with everybody, the first as long as can be.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        var (talks, longest) = sample switch
        {
            SamplePlayer.Rookie => (0, 0),
            SamplePlayer.Veteran => (3, 4),
            _ => (int.MaxValue, Conversation.MostKept / 2),
        };
        var friends = Server.Feature<Friends>().Rules.Of(player).Friends.Keys.Select(Server.People.Find).OfType<Company>().ToList();
        foreach (var (place, friend) in friends.Take(talks).Index())
        {
            Chatter(player, friend, place, place == 0 ? longest : 1);
        }
    }

    /// <summary>The player says something, and the friend answers.</summary>
    void Chatter(Player player, Company friend, int place, int rounds)
    {
        var topics = friend.IsKorean ? korean : english;
        var end = ServiceTime.Now.AddMinutes(-23 * (place + 1));
        for (var left = rounds; left > 0; left--)
        {
            var said = new ChatLine(
                NewMessageUid(),
                player.Uid,
                end.AddMinutes(-3 * left),
                topics[(place + rounds - left) % topics.Length],
                0
            );
            Keep(player, friend, said);
            var answer = CompanyLines.AnswerOf(friend, ChatMoods.Of(said), said.Uid);
            Keep(friend, player, new(NewMessageUid(), friend.Uid, said.Written.AddMinutes(1), answer, 0));
        }
    }
}
