namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>The choice of dives opens with the event dive that is running, or with the list.</summary>
    public static void SetDiveTargetEventID()
    {
        var user = ZVCScenManager.CurrentUserData();
        var (cityID, stageID) = (0, 0);
        if (user?.m_DiveGameData is { Floor.Templet: { IsEventDive: true } stage, DiveUid: var uid })
        {
            (cityID, stageID) = (user.m_WorldmapData.GetCityID(uid), stage.StageID);
        }

        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_DIVE_READY()?.SetTargetEventID(cityID, stageID);
    }
}
