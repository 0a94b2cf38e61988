/*
 * Runs a battle and passes its sync packs to followers as text, after a delay in game time. A
 * follower is made by Follow at the start or by Join later on; the battle queues each pack it
 * sends, and Deliver, called as the battle goes on, hands over those that are due.
 */
using ClientPacket.Game;
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>A battle whose packs travel as they do on the wire, and take their time.</summary>
sealed class ToldBattle : SquadBattle
{
    readonly Queue<(float Arrives, string Pack)> onTheWay = [];

    public float Latency { get; init; }

    float Now => m_ZVMGameRuntimeData.m_GameTime;

    /// <summary>From the start on.</summary>
    public Follower Follow(ZVM_TEAM_TYPE team = ZVM_TEAM_TYPE.NTT_A1)
    {
        var follower = new Follower { m_MyTeam = team };
        follower.SetGameData(m_ZVMGameData!.DeepCopy(), bIntrude: false);
        follower.m_ZVMGameRuntimeData = m_ZVMGameRuntimeData.DeepCopy();
        follower.CreatePoolUnit(bAsync: false);
        follower.CreateDynaminRespawnPoolUnit(bAsync: false);
        follower.StartGame(bIntrude: false);
        return follower;
    }

    /// <summary>Into the running battle. What was on the way is for those who were there.</summary>
    public Follower Join()
    {
        // The full state sent below already covers what these packs would tell.
        onTheWay.Clear();
        ForceSyncDataPackFlushThisFrame();
        var notice = MakeFullSyncData();
        var copy = new ZVMPacket_GAME_INTRUDE_START_NOT();
        copy.FromBase64(notice.ToBase64());
        var follower = Follow();
        follower.OnRecv(copy);
        return follower;
    }

    public void Deliver(Follower follower)
    {
        // With one latency for all, packs fall due in the order of sending. At the end of the game
        // the rest is delivered without waiting.
        while (onTheWay.TryPeek(out var next) && (next.Arrives <= Now || State == ZVM_GAME_STATE.NGS_END))
        {
            onTheWay.Dequeue();
            var notice = new ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT();
            notice.FromBase64(next.Pack);
            follower.OnRecv(notice.gameTime, notice.gameSyncDataPack);
        }
    }

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
        // Written out at once, so later changes in the battle cannot alter a pack on its way.
        onTheWay.Enqueue((Now + Latency, cPacket_NPT_GAME_SYNC_DATA_PACK_NOT.ToBase64()));
        base.SendSyncDataPackFlush(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
    }
}
