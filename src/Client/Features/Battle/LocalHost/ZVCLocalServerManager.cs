namespace Veltrane.Client;

/// <summary>Stands in for the game server in practice and developer battles. Its one player is always of the first team.</summary>
public static partial class ZVCLocalServerManager
{
    static readonly ZVCGameServerLocal m_ZVCGameServerLocal = new();
    static long m_GameUIDIndex;

    /// <summary>For a developer's tool to set.</summary>
    public static ZVMOperator? s_ZVMOperatorTeamA_ForDev { get; set; }

    public static ZVCGameServerLocal GetGameServerLocal() => m_ZVCGameServerLocal;

    public static long GetGameUIDIndex() => m_GameUIDIndex++;

    public static void Update(float fDeltaTime)
    {
        var runtime = m_ZVCGameServerLocal.GetGameRuntimeData();
        if (m_ZVCGameServerLocal.GetGameData() is null)
        {
            return;
        }

        var (steps, factor) = runtime.m_ZVM_GAME_SPEED_TYPE.Steps();
        for (var i = 0; i < steps; i++)
        {
            m_ZVCGameServerLocal.Update(fDeltaTime * factor);
        }
    }

    /// <summary>Forgets the battle.</summary>
    public static void MakeNewLocalGame()
    {
        m_ZVCGameServerLocal.EndGame();
        m_ZVCGameServerLocal.Init();
    }

    public static void LocalGameUnitAllKill(bool bEnemy)
    {
        m_ZVCGameServerLocal.AllKill(bEnemy ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1);
        m_ZVCGameServerLocal.AllKill(bEnemy ? ZVM_TEAM_TYPE.NTT_B2 : ZVM_TEAM_TYPE.NTT_A2);
    }
}
