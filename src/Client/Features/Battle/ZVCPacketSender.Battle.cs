/*
 * Sends the player's requests for emoticons, dungeon skips and giving up; only giving up is
 * checked on the client first.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_GAME_EMOTICON_REQ(int emoticonID) =>
        Send(new ZVMPacket_GAME_EMOTICON_REQ { emoticonID = emoticonID }, NOWBT_SMALL);

    public static void Send_ZVMPacket_DUNGEON_SKIP_REQ(int dungeonId, List<long> lstUnits, int skip) =>
        Send(
            new ZVMPacket_DUNGEON_SKIP_REQ
            {
                dungeonId = dungeonId,
                unitUids = lstUnits,
                skip = skip,
            }
        );

    public static void Send_ZVMPacket_GAME_GIVEUP_REQ()
    {
        // Outside the game scene the request is dropped without a message.
        if (Host.NowScenID != ZVM_SCEN_ID.NSI_GAME)
        {
            return;
        }

        // Only tutorial battles are held against the rules. A forbidden give-up is logged and
        // nothing is sent.
        if (Host.GameData is { m_ZVM_GAME_TYPE: ZVM_GAME_TYPE.NGT_TUTORIAL } game && !Rules.CanGiveupDungeon(game.m_DungeonID))
        {
            Log.Warn("impossible to giveup prologue dungeon");
        }
        else
        {
            Send(new ZVMPacket_GAME_GIVEUP_REQ());
        }
    }
}
