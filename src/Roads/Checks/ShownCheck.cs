using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Roads;

/// <summary>Looks after each step of a road whether what is shown is true.</summary>
/// <param name="seen">A folder with a file for each view that has been looked at: roads that share it look at each view once.</param>
public abstract class ShownCheck(string seen)
{
    const int LongestFault = 16;

    /// <summary>Views looked at, which takes game time that the road did not reckon with.</summary>
    public int Looks { get; private set; }

    /// <summary>Those that could be compared.</summary>
    public int Compared { get; private set; }

    public List<string> Faults { get; } = [];

    /// <param name="place">The step, as failures call it.</param>
    public abstract void After(Road road, string place, Action<Road> step);

    /// <summary>The screens that can be seen, the lowest first.</summary>
    protected static string Screens() =>
        string.Join(
            '+',
            Report
                .Screens()
                .Where(static screen => screen.eUIType != ZVCUIBase.eMenutype.Overlay)
                .Select(static screen => screen.GetType().Name)
                .Distinct()
        );

    /// <summary>The player may look around: nothing loads, no lesson or question holds him, and nothing is shown that goes on by itself.</summary>
    protected static bool IsFree =>
        ZVCScenManager.GetScenManager() is { } game
        && !Road.IsBusy
        && !ZVCGameEventManager.IsEventPlaying()
        && ZVCUIFadeInOut.IsFinshed()
        && !ZVCPopupOKCancel.isOpen()
        && Selection.Current?.GetComponent<InputField>() is null
        && game.GetNowScenID() is not (ZVM_SCEN_ID.NSI_LOGIN or ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON or ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM)
        && Report.Screens() is { Count: > 0 } screens
        && !screens.Exists(static screen =>
            screen.eUIType == ZVCUIBase.eMenutype.Overlay
            || (screen is ZVCDiveGame && ZVCScenManager.CurrentUserData() is { m_UserOption.m_bAutoDive: true })
            || screen
                is ZVCUICutScenPlayer
                    or ZVCUIResult
                    or ZVCUIGameResultGetUnit
                    or ZVCUIPopupRearmamentResult
                    or ZVCPopupEventRace
                    or ZVCPopupGauntletInvite
                    or ZVCUIGauntletMatch
                    or ZVCUIWarfareResult
        );

    /// <returns>Whether nobody has looked at that view before.</returns>
    private protected bool MarkSeen(string view)
    {
        try
        {
            var name = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(view)))[..16];
            File.Open(Path.Combine(seen, name), FileMode.CreateNew).Dispose();
            Looks++;
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    protected void Note(List<string> differences, string what)
    {
        Compared++;
        if (differences.Count > 0)
        {
            var more = differences.Count > LongestFault ? $"\n    and {differences.Count - LongestFault} more" : "";
            Faults.Add($"{what}\n    {string.Join("\n    ", differences.Take(LongestFault))}{more}");
        }
    }
}
