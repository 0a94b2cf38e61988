namespace Veltrane.LocalServer;

/// <summary>
/// What players ask of their running battle. A refusal too names what was asked, since the client holds the card and its cost until then.
/// </summary>
sealed class BattleCommands : Feature
{
    const ZVM_ERROR_CODE Ok = ZVM_ERROR_CODE.NEC_OK;
    const ZVM_ERROR_CODE Nonsense = ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST;

    public BattleCommands(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_GAME_RESPAWN_REQ>(Deploy);
        Answer<ZVMPacket_GAME_UNIT_RETREAT_REQ>(Retreat);
        Answer<ZVMPacket_GAME_SHIP_SKILL_REQ>(UseShipSkill);
        Answer<ZVMPacket_GAME_USE_UNIT_SKILL_REQ>(UseUnitSkill);
        Answer<ZVMPacket_GAME_TACTICAL_COMMAND_REQ>(UseTacticalCommand);
        Answer<ZVMPacket_GAME_PAUSE_REQ>(Pause);
        Answer<ZVMPacket_GAME_CHECK_DIE_UNIT_REQ>(ListTheDead);
        Answer<ZVMPacket_GAME_EMOTICON_REQ>(ShowEmoticon);
        Change<ZVMPacket_GAME_AUTO_RESPAWN_REQ>(SetAutoRespawn);
        Change<ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ>(SetAutoSkill);
        Change<ZVMPacket_GAME_SPEED_2X_REQ>(SetSpeed);
    }

    ZVMPacket_GAME_RESPAWN_ACK Deploy(Player player, ZVMPacket_GAME_RESPAWN_REQ request)
    {
        var deployed = 0L;
        var code = float.IsFinite(request.respawnPosX) ? Ask(player, (battle, team) => battle.OnRecv(request, team, out deployed)) : Nonsense;
        return new()
        {
            errorCode = code,
            unitUID = deployed > 0 ? deployed : request.unitUID,
            assistUnit = request.assistUnit,
        };
    }

    ZVMPacket_GAME_UNIT_RETREAT_ACK Retreat(Player player, ZVMPacket_GAME_UNIT_RETREAT_REQ request) =>
        new() { errorCode = Ask(player, (battle, team) => battle.OnRecv(request, team)), unitUID = request.unitUID };

    ZVMPacket_GAME_SHIP_SKILL_ACK UseShipSkill(Player player, ZVMPacket_GAME_SHIP_SKILL_REQ request) =>
        new()
        {
            errorCode = float.IsFinite(request.skillPosX) ? Ask(player, (battle, team) => battle.OnRecv(request, team)) : Nonsense,
            gameUnitUID = request.gameUnitUID,
            shipSkillID = request.shipSkillID,
            skillPosX = request.skillPosX,
        };

    ZVMPacket_GAME_USE_UNIT_SKILL_ACK UseUnitSkill(Player player, ZVMPacket_GAME_USE_UNIT_SKILL_REQ request)
    {
        byte state = 0;
        var code = Ask(player, (battle, team) => battle.OnRecv(request, team, out state, player.User));
        return new()
        {
            errorCode = code,
            gameUnitUID = request.gameUnitUID,
            skillStateID = unchecked((sbyte)state),
        };
    }

    ZVMPacket_GAME_TACTICAL_COMMAND_ACK UseTacticalCommand(Player player, ZVMPacket_GAME_TACTICAL_COMMAND_REQ request)
    {
        var reply = new ZVMPacket_GAME_TACTICAL_COMMAND_ACK { cTacticalCommandData = new() };
        reply.errorCode = Ask(player, (battle, team) => battle.OnRecv(request, reply, team));
        return reply;
    }

    /// <summary>Nobody may stop another player's time.</summary>
    ZVMPacket_GAME_PAUSE_ACK Pause(Player player, ZVMPacket_GAME_PAUSE_REQ request) =>
        new()
        {
            errorCode = Ask(
                player,
                (battle, _) =>
                    ZVMGame.IsPVPSync(battle.Game.m_ZVM_GAME_TYPE) ? ZVM_ERROR_CODE.NEC_FAIL_INVALID_GAME_TYPE : battle.OnRecv(request)
            ),
            isPause = request.isPause,
            isPauseEvent = request.isPauseEvent,
        };

    ZVMPacket_GAME_CHECK_DIE_UNIT_ACK ListTheDead(Player player, ZVMPacket_GAME_CHECK_DIE_UNIT_REQ request) =>
        new() { errorCode = Ask(player, (battle, _) => battle.OnRecv(request)) };

    ZVMPacket_GAME_EMOTICON_ACK ShowEmoticon(Player player, ZVMPacket_GAME_EMOTICON_REQ request) =>
        new()
        {
            errorCode = Ask(
                player,
                (battle, _) =>
                {
                    // TODO(ZVCEmoticonManager): refuse one that the player does not own.
                    battle.Tell(new ZVMPacket_GAME_EMOTICON_NOT { senderUserUID = player.Uid, emoticonID = request.emoticonID });
                    return Ok;
                }
            ),
        };

    ZVMPacket_GAME_AUTO_RESPAWN_ACK SetAutoRespawn(Player player, ZVMPacket_GAME_AUTO_RESPAWN_REQ request)
    {
        var seat = Expect(player, (battle, team) => battle.OnRecv(request, team, player.User));
        if (seat.Battle.IsPVE())
        {
            player.State<BattleHabits>().AutoRespawn = request.isAutoRespawn;
        }

        return new() { isAutoRespawn = request.isAutoRespawn };
    }

    ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK SetAutoSkill(Player player, ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ request)
    {
        Expect(player, (battle, team) => Enum.IsDefined(request.gameAutoSkillType) ? battle.OnRecv(request, team, player.User) : Nonsense);
        player.State<BattleHabits>().AutoSkill = request.gameAutoSkillType;
        return new() { gameAutoSkillType = request.gameAutoSkillType };
    }

    ZVMPacket_GAME_SPEED_2X_ACK SetSpeed(Player player, ZVMPacket_GAME_SPEED_2X_REQ request)
    {
        Expect(player, (battle, _) => Enum.IsDefined(request.gameSpeedType) ? battle.OnRecv(request, player.User) : Nonsense);
        player.State<BattleHabits>().Speed = request.gameSpeedType;
        return new() { gameSpeedType = request.gameSpeedType };
    }

    Seat Expect(Player player, Func<HostedBattle, ZVM_TEAM_TYPE, ZVM_ERROR_CODE> command)
    {
        RefusedException.UnlessOk(Ask(player, command));
        return Server.Feature<Battles>().SeatOf(player)!;
    }

    ZVM_ERROR_CODE Ask(Player player, Func<HostedBattle, ZVM_TEAM_TYPE, ZVM_ERROR_CODE> command)
    {
        if (Server.Feature<Battles>().SeatOf(player) is not { IsFollowing: true, Battle.HasStarted: true } seat)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_GAME_NOT_IN_PLAY;
        }

        using var own = seat.Battle.UseOwnRandom();
        return seat.IsWatching ? ZVM_ERROR_CODE.NEC_FAIL_GAME_PLAYER_NOT_FOUND : command(seat.Battle, seat.Team);
    }
}
