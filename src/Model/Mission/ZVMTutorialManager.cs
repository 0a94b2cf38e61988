namespace Veltrane.Model;

/// <summary>A step of the tutorial is a mission.</summary>
public static class ZVMTutorialManager
{
    public static int GetMissionID(int step) => step;

    const int Name = 999;

    /// <summary>The first name is free: it belongs to the contract.</summary>
    public static int PriceOfName(ZVMUserData userData) => IsTutorialCompleted(Name, userData) ? 1 : 0;

    public static bool IsTutorialCompleted(int step, ZVMUserData userData) =>
        userData.IsSuperUser() || userData.m_MissionData.GetCompletedMissionData(GetMissionID(step)) is not null;
}
