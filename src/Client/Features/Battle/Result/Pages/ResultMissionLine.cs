/*
 * Shows one mission of a battle as a line of text with a mark for success or failure; the overload
 * for mission data looks up the text and passes it on to the other one.
 */
namespace Veltrane.Client;

public sealed class ResultMissionLine : Component
{
    public SceneObject m_objSuccess = null!;
    public SceneObject m_objGray = null!;
    public SceneObject m_objCheckSuccess = null!;
    public SceneObject m_objCheckFail = null!;
    public Label m_lbMissionDesc = null!;
    public Color m_colMissionTextGray;
    public Color m_colMissionTextSuccess;

    public void Show(ZVCUIResultSubUIDungeon.MissionData mission, bool bShowMedal)
    {
        Object.SetActive(mission.eMissionType != DUNGEON_GAME_MISSION_TYPE.DGMT_NONE);
        Show(ZVCUtilString.GetDGMissionText(mission.eMissionType, mission.iMissionValue), mission.bSuccess, bShowMedal);
    }

    public void Show(string text, bool bSuccess, bool bShowMedal)
    {
        m_lbMissionDesc.Text = text;
        m_lbMissionDesc.Color = bSuccess ? m_colMissionTextSuccess : m_colMissionTextGray;
        // Just one of these four is active at a time: one of the medal pair if bShowMedal is set,
        // else one of the check pair.
        m_objSuccess.SetActive(bShowMedal && bSuccess);
        m_objGray.SetActive(bShowMedal && !bSuccess);
        m_objCheckSuccess.SetActive(!bShowMedal && bSuccess);
        m_objCheckFail.SetActive(!bShowMedal && !bSuccess);
    }
}
