namespace Veltrane.Client;

// What the HUD is told in every step.
public sealed partial class ZVCGameClient
{
    /// <summary>Seconds of play after which a player who has deployed nobody is warned.</summary>
    const float DANGER_MSG_UNIT_REPWAN_TIME = 5;

    ZVMUnit? MyShip() => ShipOf(GetMyTeamData());

    ZVMUnit? EnemyShip() => GetMyTeamData() is null ? null : ShipOf(m_ZVMGameData?.GetEnemyTeamData(m_MyTeam));

    ZVMUnit? ShipOf(ZVMGameTeamData? team) =>
        team?.m_MainShip?.m_listGameUnitUID is [var uid, ..] ? GetUnit(uid, bChain: true, bPool: false) : null;

    void ProcessUI()
    {
        if (MyShip() is { } ship)
        {
            Hud.SetMainGage(bGageA: true, ship.GetHPRate(), bLong: IsWaveDungeon);
        }

        if (IsWaveDungeon)
        {
            ShowWavesLeft();
        }
        else if (EnemyShip() is { } enemy)
        {
            ShowEnemyShip(enemy);
        }

        ProcessDangerMessage();
        Hud.Update(m_fDeltaTime);
    }

    void ShowWavesLeft()
    {
        var waves = Hud.GetWaveCount();
        if (State == ZVM_GAME_STATE.NGS_FINISH && IsATeam(m_ZVMGameRuntimeData.m_WinTeam))
        {
            Hud.SetMainGage(bGageA: false, 0, bLong: false);
        }
        else if (waves > 0)
        {
            Hud.SetMainGage(bGageA: false, Math.Clamp(waves - m_ZVMGameRuntimeData.m_WaveID + 1, 0, waves) / (float)waves, bLong: false);
        }
    }

    void ShowEnemyShip(ZVMUnit enemy)
    {
        var kind = GetDungeonType();
        Hud.SetMainGage(bGageA: false, enemy.GetHPRate(), bLong: kind == ZVM_DUNGEON_TYPE.NDT_DAMAGE_ACCRUE);
        if (kind is ZVM_DUNGEON_TYPE.NDT_DAMAGE_ACCRUE or ZVM_DUNGEON_TYPE.NDT_RAID or ZVM_DUNGEON_TYPE.NDT_SOLO_RAID)
        {
            var most = (int)enemy.GetMaxHP();
            Hud.SetAttackPoint(bLeft: true, most - (int)enemy.GetNowHP());
            Hud.SetAttackPoint(bLeft: false, most);
        }
    }

    void ProcessDangerMessage()
    {
        var isPlaying = State == ZVM_GAME_STATE.NGS_PLAY;
        if (State == ZVM_GAME_STATE.NGS_FINISH || (isPlaying && m_bRespawnUnit))
        {
            Hud.StopDangerMsg();
        }
        else if (isPlaying && m_fLocalGameTime > DANGER_MSG_UNIT_REPWAN_TIME && !Hud.IsShowDangerMsg())
        {
            Hud.PlayDangerMsg(ZVCUtilString.GET_STRING_DANGER_MSG_UNIT_RESPAWN);
        }
    }
}
