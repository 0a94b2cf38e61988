namespace Veltrane.Model;

/// <summary>What changes while a battle runs.</summary>
public sealed partial class ZVMGameRuntimeData : ISerializable
{
    /// <summary>Seconds since the start phase began; stands still during world stops.</summary>
    public float m_GameTime;

    public ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE;
    public float m_PrevWaveEndTime;
    public ZVM_GAME_STATE m_ZVM_GAME_STATE = ZVM_GAME_STATE.NGS_STOP;
    public int m_WaveID;
    public float m_fRemainGameTime = 180;

    /// <summary>HP that both main ships lose per second.</summary>
    public float m_fShipDamage;

    public ZVM_TEAM_TYPE m_WinTeam;
    public bool m_bGameEnded;
    public bool m_bPause;
    public bool m_bGiveUp;
    public ZVMGameRuntimeTeamData m_ZVMGameRuntimeTeamDataA = new();
    public ZVMGameRuntimeTeamData m_ZVMGameRuntimeTeamDataB = new();

    [NotWired]
    public bool m_bPracticeHeal = true;

    [NotWired]
    public bool m_bPracticeFixedDamage;
}
