/*
 * Lets companies answer private messages after a delay. AwaitAnswer queues an entry when a player
 * writes to a company, NextDue gives the time of the first entry, and OnDue takes that entry off
 * and answers through Write, which keeps and delivers it like other messages. The queue is server
 * state, and its first entry has to be the next one due.
 */
namespace Veltrane.LocalServer;

// Made-up companies write back; none of them begins.
sealed partial class PrivateChats
{
    /// <summary>The share of stickers that are answered with a sticker.</summary>
    const double FondOfStickers = 0.5;

    public override DateTime NextDue => Server.State<AwaitedAnswers>().All is [var next, ..] ? next.Due : DateTime.MaxValue;

    public override void OnDue(DateTime due)
    {
        var awaited = Server.State<AwaitedAnswers>().All;
        var answer = awaited[0];
        awaited.RemoveAt(0);
        // Things may have changed during the wait, and Write would throw on bad terms. The last
        // line must still be the player's: after two quick messages the first answer becomes the
        // last line, so the second is dropped.
        if (
            Server.Players.Find(answer.Player) is { } player
            && Server.People.Find(answer.Company) is Company company
            && TermsOf(company, player) == ZVM_ERROR_CODE.NEC_OK
            && Between(company, player).Lines is [.., var last]
            && last.Writer == player.Uid
        )
        {
            var mood = ChatMoods.Of(last);
            var sticker = mood == ChatMood.Emoticon && company.Draw("sticker", last.Uid) < FondOfStickers;
            Write(
                company,
                player,
                sticker ? "" : CompanyLines.AnswerOf(company, mood, last.Uid),
                sticker ? company.Pick("sticker kind", Stickers, last.Uid) : 0
            );
        }
    }

    static int[] Stickers =>
        [
            .. ZVMTempletContainer<ZVMEmoticonTemplet>
                .Values.Where(static row => row.m_EmoticonType == ZVM_EMOTICON_TYPE.NET_ANI)
                .Select(static row => row.m_EmoticonID)
                .Order(),
        ];

    void AwaitAnswer(IPerson writer, IPerson reader, ChatLine line)
    {
        if (writer is Player && reader is Company company)
        {
            // A draw of 0 waits 3 seconds, one of 0.5 waits 11.5.
            var wait = 3 + (17 * company.Draw("chat pace", line.Uid));
            Server.State<AwaitedAnswers>().Add(new(ServiceTime.UtcNow.AddSeconds(wait), writer.Uid, reader.Uid));
        }
    }
}
