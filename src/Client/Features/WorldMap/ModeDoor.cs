using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

/// <summary>
/// Dives, palaces, the hunt and trims have a door on the world map and one at home. Back leads to where the player has been last of the
/// two.
/// </summary>
static class ModeDoor
{
    static bool isAtHome;
    static bool wasAtHome;

    /// <summary>For the start of one of these two scenes.</summary>
    public static void PassBy(ZVM_SCEN_ID scene) => (wasAtHome, isAtHome) = (isAtHome, scene == NSI_HOME);

    /// <summary>From a screen that lies over home, and which was opened in the mode.</summary>
    public static void ReturnTo(ZVM_SCEN_ID mode)
    {
        isAtHome = wasAtHome;
        ZVCScenManager.GoTo(mode);
    }

    public static void Leave(Action toMap)
    {
        if (isAtHome)
        {
            ZVCScenManager.GetScenManager()?.ScenChangeFade(NSI_HOME);
        }
        else
        {
            toMap();
        }
    }

    [DropsPlayer]
    static void Forget() => (isAtHome, wasAtHome) = (false, false);
}
