namespace Veltrane.LocalServer;

/// <summary>How the player left the switches of the last battle; null where the account's option still holds.</summary>
sealed class BattleHabits
{
    public bool? AutoRespawn { get; set; }

    public ZVM_GAME_SPEED_TYPE? Speed { get; set; }

    public ZVM_GAME_AUTO_SKILL_TYPE? AutoSkill { get; set; }

    /// <param name="isPve">Between players, automatic deployment follows an option of its own.</param>
    public void Remember(ISerializable? reply, bool isPve)
    {
        switch (reply)
        {
            case ZVMPacket_GAME_AUTO_RESPAWN_ACK { errorCode: ZVM_ERROR_CODE.NEC_OK } auto when isPve:
                AutoRespawn = auto.isAutoRespawn;
                break;
            case ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK { errorCode: ZVM_ERROR_CODE.NEC_OK } skills:
                AutoSkill = skills.gameAutoSkillType;
                break;
            case ZVMPacket_GAME_SPEED_2X_ACK { errorCode: ZVM_ERROR_CODE.NEC_OK } speed:
                Speed = speed.gameSpeedType;
                break;
        }
    }

    /// <summary>Switches that the battle does not allow stay as they are.</summary>
    public static void Apply(Seat seat)
    {
        var (battle, user, habits) = (seat.Battle, seat.Player.User, seat.Player.State<BattleHabits>());
        if (battle.Game.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_ASYNC_PVP || battle.Runtime.GetMyRuntimeTeamData(seat.Team) is not { } team)
        {
            return;
        }

        var option = user.m_UserOption;
        team.m_ZVM_GAME_AUTO_SKILL_TYPE = habits.AutoSkill ?? option.m_eAutoSkillType;
        team.m_bAutoRespawn = false;
        var isAuto = battle.IsPVP()
            ? DeploysInMatch(option.m_bDefaultPvpAutoRespawn, battle.Game.m_ZVM_GAME_TYPE)
            : habits.AutoRespawn ?? option.m_bAutoRespawn;
        battle.OnRecv(new ZVMPacket_GAME_AUTO_RESPAWN_REQ { isAutoRespawn = isAuto }, seat.Team, user);
        if (!ZVMGame.IsPVPSync(battle.Game.m_ZVM_GAME_TYPE))
        {
            battle.Runtime.m_ZVM_GAME_SPEED_TYPE = habits.Speed ?? option.m_eSpeedType;
        }
    }

    static bool DeploysInMatch(ZVM_GAME_AUTO_RESPAWN_TYPE option, ZVM_GAME_TYPE match) =>
        option == ZVM_GAME_AUTO_RESPAWN_TYPE.ALL || (option == ZVM_GAME_AUTO_RESPAWN_TYPE.STRATEGY && !ZVMGame.IsPVPSync(match));
}
