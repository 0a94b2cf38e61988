namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void ExitToFierce() => GoTo(ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT);

    // TODO(ZVC_SCEN_FIERCE_BATTLE_SUPPORT): reserve the manager's current boss group
    static void GiveUpFierce() => GoTo(ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT);
}
