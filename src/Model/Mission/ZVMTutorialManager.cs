namespace Veltrane.Model;

/// <summary>A step of the tutorial is a mission.</summary>
public static class ZVMTutorialManager
{
    public static int GetMissionID(int step) => step;

    public static bool IsTutorialCompleted(int step, ZVMUserData userData) =>
        userData.IsSuperUser() || userData.m_MissionData.GetCompletedMissionData(GetMissionID(step)) is not null;
}
