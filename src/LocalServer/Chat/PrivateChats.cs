/*
 * Takes private messages from the check to both readers, and serves lists and complaints. Write
 * asks TermsOf and IsAllowed, then Keep stores the line in the pair's Conversation and Deliver
 * updates the Inbox of each side that is a player and notifies him. One talk is listed from its
 * Conversation, all talks from the Inbox, so a line has to go through Keep for the two to agree.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>What friends, and members of one guild, write to each other.</summary>
sealed partial class PrivateChats : Feature
{
    /// <summary>
    /// Compared with the length before trimming, so 70 letters and a space are refused. Length
    /// counts UTF-16 units, of which many emoji take two or more.
    /// </summary>
    const int LongestMessage = 70;

    public PrivateChats(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_PRIVATE_CHAT_REQ>(Write);
        Change<ZVMPacket_GUILD_CHAT_COMPLAIN_REQ>(Complain);
        Answer<ZVMPacket_PRIVATE_CHAT_LIST_REQ>(List);
        Answer<ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ>(ListAll);
    }

    /// <summary>They rise over all channels, those of guilds included: the client knows messages by them.</summary>
    public long NewMessageUid() => ++Server.State<MessageCount>().Last;

    /// <summary>Within a change. Both are told, the writer before his reply: his client files it under whom it has just written to.</summary>
    public long Write(IPerson writer, IPerson reader, string text, int emoticon)
    {
        // Both checks come before a uid is taken, so a refused message uses up no number and
        // stores nothing.
        RefusedException.UnlessOk(TermsOf(writer, reader));
        RefusedException.Unless(IsAllowed(writer, text, emoticon), NEC_FAIL_INVALID_REQUEST);
        // With an emoticon, whatever text came along is dropped, as IsAllowed has not looked at
        // it.
        var line = new ChatLine(
            NewMessageUid(),
            writer.Uid,
            ServiceTime.Now,
            emoticon == 0 ? ZVCFilterManager.CheckBadChat(text.Trim()) : "",
            emoticon
        );
        Keep(writer, reader, line);
        AwaitAnswer(writer, reader, line);
        return line.Uid;
    }

    /// <summary>A text, or an emoticon that the writer owns.</summary>
    public bool IsAllowed(IPerson writer, string text, int emoticon) =>
        emoticon == 0
            ? !string.IsNullOrWhiteSpace(text) && text.Length <= LongestMessage && !text.Any(char.IsControl)
            : Owns(writer, emoticon);

    /// <summary>Anybody writes to anybody: <c>write NightOwl veteran Are you there?</c></summary>
    [Command]
    static void Write(GameServer server, IPerson writer, IPerson reader, string text) =>
        server.Feature<PrivateChats>().Write(writer, reader, text, emoticon: 0);

    /// <summary>
    /// Ownership is asked of players alone; a company may send any emoticon that has a templet.
    /// </summary>
    static bool Owns(IPerson writer, int emoticon) =>
        ZVMEmoticonTemplet.Find(emoticon) is not null
        && (writer is not Player player || player.Peek<OwnedEmoticons>().All.Contains(emoticon));

    /// <summary>
    /// A missing message becomes an empty text, which is refused unless an emoticon comes with it.
    /// </summary>
    ZVMPacket_PRIVATE_CHAT_ACK Write(Player player, ZVMPacket_PRIVATE_CHAT_REQ request) =>
        new() { messageUid = Write(player, Find(request.userUid), request.message ?? "", request.emotionId) };

    /// <summary>
    /// TermsOf is not asked here, so a talk can still be read after a block or the end of a
    /// friendship.
    /// </summary>
    ZVMPacket_PRIVATE_CHAT_LIST_ACK List(Player player, ZVMPacket_PRIVATE_CHAT_LIST_REQ request) =>
        new() { userUid = request.userUid, messages = Between(player, Find(request.userUid)).Lines.ConvertAll(Message) };

    ZVMPacket_PRIVATE_CHAT_ALL_LIST_ACK ListAll(Player player, ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ request)
    {
        var last = Server.State<Inbox>(player.Uid).Last;
        var friends = Server.Feature<Friends>().Rules.Of(player).Friends.Keys;
        return new() { friends = Entries(friends), guildMembers = Entries(Server.Feature<Guilds>().MatesOf(player)) };

        // Uids that lead to nobody are left out, while a person without a last line still gets an
        // entry with a blank message.
        List<PrivateChatListData> Entries(IEnumerable<long> people) =>
            [
                .. people
                    .Select(Server.People.Find)
                    .OfType<IPerson>()
                    .Select(person => new PrivateChatListData
                    {
                        commonProfile = People.Card(person),
                        lastMessage = last.TryGetValue(person.Uid, out var line) ? Message(line) : new(),
                    }),
            ];
    }

    /// <summary>Private messages are reported in the guild's way, with the other person in place of the guild. Each counts once.</summary>
    ZVMPacket_GUILD_CHAT_COMPLAIN_ACK Complain(Player player, ZVMPacket_GUILD_CHAT_COMPLAIN_REQ request)
    {
        if (Server.People.Find(request.guildUid) is null)
        {
            Server.Feature<Guilds>().Complain(player, request.guildUid, request.messageUid);
            return new() { guildUid = request.guildUid, messageUid = request.messageUid };
        }

        var talk = Between(player, Find(request.guildUid));
        // Both must match, so in a talk with somebody else the player's own lines cannot be
        // reported. Lines that the Conversation has dropped cannot be either.
        var isTheirs = talk.Lines.Exists(line => line.Uid == request.messageUid && line.Writer == request.guildUid);
        RefusedException.Unless(isTheirs, NEC_FAIL_INVALID_REQUEST);
        // Add returns false for a uid that is already in the set, which makes the second complaint
        // fail.
        RefusedException.Unless(talk.Reported.Add(request.messageUid), NEC_FAIL_CHAT_COMPLAIN_DUPLICATED);
        return new() { guildUid = request.guildUid, messageUid = request.messageUid };
    }

    ZVM_ERROR_CODE TermsOf(IPerson writer, IPerson reader)
    {
        var rules = Server.Feature<Friends>().Rules;
        // A block on either side outweighs friendship and guild. Without guild > 0, two people
        // whose guildUid is 0 would pass as members of one guild.
        var (mine, guild) = (rules.Of(writer), Server.People.Guild(writer).guildUid);
        return mine.Blocked.ContainsKey(reader.Uid) || rules.Of(reader).Blocked.ContainsKey(writer.Uid)
                ? NEC_FAIL_PRIVATE_CHAT_BLOCK_USER_UID
            : mine.Friends.ContainsKey(reader.Uid) || (guild > 0 && guild == Server.People.Guild(reader).guildUid) ? NEC_OK
            : NEC_FAIL_PRIVATE_CHAT_INVALID_USER_UID;
    }

    /// <summary>
    /// Checks nothing itself: Write has done so before, and sample talks come here directly.
    /// </summary>
    void Keep(IPerson writer, IPerson reader, ChatLine line)
    {
        Between(writer, reader).Add(line);
        Deliver(writer, reader, line);
        Deliver(reader, writer, line);
    }

    void Deliver(IPerson owner, IPerson other, ChatLine line)
    {
        // A company gets neither an inbox entry nor a packet. The entry is keyed by the other
        // person, so each new line replaces the one before.
        if (owner is Player player)
        {
            Server.State<Inbox>(owner.Uid).Last[other.Uid] = line;
            player.Send(new ZVMPacket_PRIVATE_CHAT_NOT { message = Message(line) });
        }
    }

    /// <summary>
    /// The smaller uid goes first so that both directions share one conversation: 9 writing to 4
    /// and 4 writing to 9 both ask for (4, 9).
    /// </summary>
    Conversation Between(IPerson one, IPerson other) =>
        Server.State<Conversation>(Math.Min(one.Uid, other.Uid), Math.Max(one.Uid, other.Uid));

    /// <summary>
    /// The profile is looked up when the message is sent out, not stored with the line, so old
    /// lines show the writer as he is now.
    /// </summary>
    public ZVMChatMessageData Message(ChatLine line) =>
        new()
        {
            messageUid = line.Uid,
            messageType = line.Type,
            commonProfile = Server.People.Find(line.Writer) is { } writer ? People.Card(writer) : new(),
            emotionId = line.Emoticon,
            message = line.Text,
            createdAt = line.Written,
            typeParam = line.Parameter,
        };

    IPerson Find(long uid) => Server.People.Find(uid) ?? throw new RefusedException(NEC_FAIL_PRIVATE_CHAT_INVALID_USER_UID);

    sealed class MessageCount
    {
        /// <summary>
        /// Begins at 0 and is raised before it is read, so the first message gets 1.
        /// </summary>
        public long Last { get; set; }
    }
}
