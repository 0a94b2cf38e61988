namespace Veltrane.LocalServer;

/// <summary>Lets anybody act, so that a road can meet people who do what it needs: <c>ask NightOwl veteran</c>.</summary>
static class FriendCommands
{
    [Command]
    static void Ask(GameServer server, IPerson asker, IPerson other) => Rules(server).Ask(asker, other);

    [Command]
    static void Accept(GameServer server, IPerson asked, IPerson asker) => Rules(server).Answer(asked, asker, accepts: true);

    [Command]
    static void Refuse(GameServer server, IPerson asked, IPerson asker) => Rules(server).Answer(asked, asker, accepts: false);

    [Command]
    static void TakeBack(GameServer server, IPerson asker, IPerson other) => Rules(server).TakeBack(asker, other);

    [Command]
    static void Unfriend(GameServer server, IPerson person, IPerson friend) => Rules(server).Delete(person, friend);

    [Command]
    static void Block(GameServer server, IPerson person, IPerson other) => Rules(server).Block(person, other);

    static Friendships Rules(GameServer server) => server.Feature<Friends>().Rules;
}
