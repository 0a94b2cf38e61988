namespace Veltrane.LocalServer;

/// <summary>What players ask of their running battle. The battle answers; here it is only seen to that they may ask.</summary>
sealed class BattleCommands : Feature
{
    public BattleCommands(GameServer server)
        : base(server)
    {
        Pass<ZVMPacket_GAME_RESPAWN_REQ>(static request => float.IsFinite(request.respawnPosX));
        Pass<ZVMPacket_GAME_SHIP_SKILL_REQ>(static request => float.IsFinite(request.skillPosX));
        Pass<ZVMPacket_GAME_UNIT_RETREAT_REQ>();
        Pass<ZVMPacket_GAME_USE_UNIT_SKILL_REQ>();
        // A combo's order comes by itself, and no client has a button for it.
        Pass<ZVMPacket_GAME_TACTICAL_COMMAND_REQ>(static request =>
            ZVMTacticalCommandTemplet.Find(request.TCID)?.m_ZVM_TACTICAL_COMMAND_TYPE != ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO
        );
        Answer<ZVMPacket_GAME_PAUSE_REQ>(Pause);
        Answer<ZVMPacket_GAME_CHECK_DIE_UNIT_REQ>(ListTheDead);
        Answer<ZVMPacket_GAME_EMOTICON_REQ>(ShowEmoticon);
        Change<ZVMPacket_GAME_AUTO_RESPAWN_REQ>((player, request) => Switch(player, request, isSound: true));
        Change<ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ>(
            (player, request) => Switch(player, request, Enum.IsDefined(request.gameAutoSkillType))
        );
        Change<ZVMPacket_GAME_SPEED_2X_REQ>((player, request) => Switch(player, request, Enum.IsDefined(request.gameSpeedType)));
    }

    void Pass<TRequest>(Func<TRequest, bool>? isSound = null)
        where TRequest : ISerializable => Answer<TRequest>((player, request) => Ask(player, request, isSound?.Invoke(request) ?? true));

    /// <summary>Nobody may stop another player's time.</summary>
    ISerializable? Pause(Player player, ZVMPacket_GAME_PAUSE_REQ request) =>
        Ask(player, request, isSound: !ZVMGame.IsPVPSync(Fighting(player).Battle.Game.m_ZVM_GAME_TYPE));

    ZVMPacket_GAME_CHECK_DIE_UNIT_ACK ListTheDead(Player player, ZVMPacket_GAME_CHECK_DIE_UNIT_REQ request) =>
        new() { errorCode = Following(player).Battle.OnRecv(request) };

    ZVMPacket_GAME_EMOTICON_ACK ShowEmoticon(Player player, ZVMPacket_GAME_EMOTICON_REQ request)
    {
        RefusedException.Unless(player.State<OwnedEmoticons>().All.Contains(request.emoticonID), ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        Fighting(player).Battle.Tell(new ZVMPacket_GAME_EMOTICON_NOT { senderUserUID = player.Uid, emoticonID = request.emoticonID });
        Server.Feature<CompanyEmoticons>().Answer(Fighting(player).Battle, request.emoticonID);
        return new();
    }

    ISerializable? Switch(Player player, ISerializable request, bool isSound)
    {
        var reply = Ask(player, request, isSound);
        player.State<BattleHabits>().Remember(reply, Fighting(player).Battle.IsPVE());
        return reply;
    }

    ISerializable? Ask(Player player, ISerializable request, bool isSound)
    {
        var seat = Fighting(player);
        RefusedException.Unless(isSound, ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        using var own = seat.Battle.UseOwnRandom();
        return seat.Battle.Answer(request, seat.Team, player.User);
    }

    Seat Fighting(Player player) =>
        Following(player) is { IsWatching: false } seat ? seat : throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_GAME_PLAYER_NOT_FOUND);

    Seat Following(Player player) =>
        Server.Feature<Battles>().SeatOf(player) is { IsFollowing: true, Battle.HasStarted: true } seat
            ? seat
            : throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_GAME_NOT_IN_PLAY);
}
