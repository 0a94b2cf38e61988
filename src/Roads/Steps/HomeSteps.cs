/*
 * Prepares or changes what the home screen works with: its news, its stored presets, its shortcuts
 * and the phrase asked for at a withdrawal.
 */
namespace Veltrane.Roads;

public static class HomeSteps
{
    /// <summary>
    /// The earliest possible date has long passed, so nothing holds the news back.
    /// </summary>
    [Step("lets the news open by themselves again, which the sample players are spared")]
    public static void AllowNews(this Road road) => ZVCNewsManager.KeepClosedUntil(DateTime.MinValue);

    [Step("cuts the stored text of a preset of the home short; the first is 1")]
    public static void DamagePreset(this Road road, int number)
    {
        // The step counts from 1 and the stored keys from 0: preset 1 ends in _0.
        var key = $"BACKGROUND_PRESET_{road.User.m_UserUID}_{number - 1}";
        // Takes off the last 20 characters. The preset must have been stored, for a shorter text
        // makes the range throw.
        StoredSettings.Store.SetString(key, StoredSettings.Store.GetString(key)[..^20]);
    }

    [Step("follows a shortcut as a row of the tables would: SHORTCUT_MISSION 3")]
    public static void FollowShortcut(this Road road, ZVM_SHORTCUT_TYPE type, string parameter = "")
    {
        // Settles before the move as well as after it, so that the shortcut does not start from a
        // screen still changing.
        road.Settle();
        ZVCContentManager.MoveToShortCut(type, parameter);
        road.Settle();
    }

    [Step("types the phrase that the check of a withdrawal shows, in small letters")]
    public static void CopyPhrase(this Road road) =>
        road.Fill("Typed", road.Find<ZVCUIAccountWithdrawCheckPopup>().m_Text.Text.ToLowerInvariant());
}
