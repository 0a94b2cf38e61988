using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    // TODO(ZVC_SCEN_DIVE_RESULT): to that scene, when it has new data
    public static void ExitToDiveInstance() => ExitGame(ZVCScenManager.CurrentUserData()?.m_DiveGameData is null ? NSI_WORLDMAP : NSI_DIVE);
}
