using System.Collections;
using System.Globalization;
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr.FIERCE_STATUS;

namespace Veltrane.Client;

// Home announces each season of the boss battle once.
public sealed partial class ZVC_SCEN_HOME
{
    static string HuntKey => $"FIERCE_KEY_{ZVCScenManager.CurrentUserData()?.m_UserUID}";

    /// <summary>Remembers on this device that the hunt has been announced.</summary>
    public static void RememberHunt(int season)
    {
        var seen = StoredSettings.Store.GetString(HuntKey);
        var id = season.ToString(CultureInfo.InvariantCulture);
        StoredSettings.Store.SetString(HuntKey, seen.Length == 0 ? id : $"{seen}:{id}");
    }

    static IEnumerator CheckFierceNotice()
    {
        if (
            ScenManager.GetZVCFierceBattleSupportDataMgr() is not { } season
            || season.GetStatus() != FS_ACTIVATE
            || !ZVCContentManager.IsContentsUnlocked(ContentsType.WORLDMAP)
            || StoredSettings
                .Store.GetString(HuntKey)
                .Split(':')
                .Contains(season.GetFierceBattleID().ToString(CultureInfo.InvariantCulture))
        )
        {
            yield break;
        }

        RememberHunt(season.GetFierceBattleID());
        ZVCUIPopupFierceBattleNotice.Instance?.Open();
        yield return Wait.Until(static () => !ZVCUIPopupFierceBattleNotice.IsInstanceOpen);
    }
}
