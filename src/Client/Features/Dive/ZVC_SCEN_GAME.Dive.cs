using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    public static void ExitToDiveInstance() =>
        ExitGame(
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_DIVE_RESULT()?.GetExistNewData() == true ? NSI_DIVE_RESULT
            : ZVCScenManager.CurrentUserData()?.m_DiveGameData is null ? NSI_WORLDMAP
            : NSI_DIVE
        );
}
