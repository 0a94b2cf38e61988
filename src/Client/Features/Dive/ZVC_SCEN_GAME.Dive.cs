using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    public static void ExitToDiveInstance()
    {
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_DIVE_RESULT()?.GetExistNewData() == true)
        {
            ExitGame(NSI_DIVE_RESULT);
        }
        else if (ZVCScenManager.CurrentUserData()?.m_DiveGameData is not null)
        {
            ExitGame(NSI_DIVE);
        }
        else
        {
            // Its day ended in mid-battle, when nobody had the time to read that.
            Prompts.TellOnArrival("SI_DIVE_DAY_OVER");
            ExitGame(NSI_WORLDMAP);
        }
    }
}
