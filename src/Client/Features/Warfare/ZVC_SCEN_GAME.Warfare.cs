using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void ExitToWarfare()
    {
        ReserveBattleResult();
        ExitGame(NSI_WARFARE_GAME);
    }

    static void GiveUpWarfare()
    {
        ReserveBattleResult();
        GoTo(NSI_WARFARE_GAME);
    }

    public static void MoveToWarfare(string warfareStrID)
    {
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WARFARE_GAME()?.SetWarfareStrID(warfareStrID);
        GoTo(NSI_WARFARE_GAME);
    }

    /// <summary>Lets the map show who has fallen.</summary>
    static void ReserveBattleResult() => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WARFARE_GAME()?.SetReservedShowBattleResult(true);
}
