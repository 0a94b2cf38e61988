using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    // TODO(ZVC_SCEN_WARFARE_GAME): set m_bAfterBattle
    static void ExitToWarfare() => ExitGame(NSI_WARFARE_GAME);

    // TODO(ZVC_SCEN_WARFARE_GAME): set m_bAfterBattle
    static void GiveUpWarfare() => GoTo(NSI_WARFARE_GAME);

    public static void MoveToWarfare(string warfareStrID)
    {
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WARFARE_GAME()?.SetWarfareStrID(warfareStrID);
        GoTo(NSI_WARFARE_GAME);
    }
}
