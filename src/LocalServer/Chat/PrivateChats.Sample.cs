namespace Veltrane.LocalServer;

// What sample players have already talked about.
sealed partial class PrivateChats
{
    /// <summary>How each of the texts is meant.</summary>
    static readonly ChatMood[] topics =
    [
        ChatMood.Greeting,
        ChatMood.Other,
        ChatMood.Question,
        ChatMood.Thanks,
        ChatMood.Other,
        ChatMood.Other,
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
        var end = ServiceTime.Now.AddMinutes(-23 * (place + 1));
        for (var left = rounds; left > 0; left--)
        {
            var topic = (place + rounds - left) % topics.Length;
            var said = new ChatLine(NewMessageUid(), player.Uid, end.AddMinutes(-3 * left), CompanyLines.Key("TOPIC", topic + 1), 0);
            Keep(player, friend, said);
            var answer = CompanyLines.AnswerOf(friend, topics[topic], said.Uid);
            Keep(friend, player, new(NewMessageUid(), friend.Uid, said.Written.AddMinutes(1), answer, 0));
        }
    }
}
