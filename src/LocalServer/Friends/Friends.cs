namespace Veltrane.LocalServer;

/// <summary>Friends and mentors: nobody yet.</summary>
sealed class Friends : Feature
{
    public Friends(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_FRIEND_LIST_REQ>(static (_, request) => new ZVMPacket_FRIEND_LIST_ACK { friendListType = request.friendListType });
        Answer<ZVMPacket_GREETING_MESSAGE_REQ>(
            static (player, _) => new ZVMPacket_GREETING_MESSAGE_ACK { message = player.Record.Greeting }
        );
        Answer<ZVMPacket_MENTORING_DATA_REQ>(static (_, _) => new ZVMPacket_MENTORING_DATA_ACK { mentorData = null! });
        Answer<ZVMPacket_MENTORING_SEASON_ID_REQ>(
            static (_, _) =>
                new ZVMPacket_MENTORING_SEASON_ID_ACK { seasonId = ZVMMentoringTemplet.GetMentoringTemplet(ServiceTime.Now)?.SeasonId ?? 0 }
        );
    }
}
