namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void ExitToFierce() => GoTo(ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT);

    /// <summary>Goes back to the boss that was fought.</summary>
    static void GiveUpFierce()
    {
        ScenManager
            .Get_ZVC_SCEN_FIERCE_BATTLE_SUPPORT()
            ?.m_iReservationBossGroupID = ScenManager.GetZVCFierceBattleSupportDataMgr().CurBossGroupID;
        ExitToFierce();
    }
}
