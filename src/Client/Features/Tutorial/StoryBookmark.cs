namespace Veltrane.Client;

/// <summary>
/// The scene of the story that was seen last on this device. Whoever closes the game in the prologue misses no scene for it, and has none
/// repeated.
/// </summary>
public static class StoryBookmark
{
    static string Key => $"STORY_BOOKMARK_{ZVCScenManager.CurrentUserData()?.m_UserUID}";

    public static void Put(string scene)
    {
        StoredSettings.Store.SetString(Key, scene);
        StoredSettings.Store.Save();
    }

    /// <summary>The scene before a battle that was broken off or lost is not shown again, unless the player wants scenes repeated.</summary>
    public static bool IsRepeat(string? scene) =>
        IsAt(scene)
        && ZVCScenManager.CurrentUserData() is { } user
        && (!user.m_UserOption.m_bPlayCutscene || ZVCTutorialManager.CheckTutoGameCondAtLogin(user));

    /// <summary>The scene after the last of these battles that is won, where the player has left before its end.</summary>
    public static string? FindMissed(ZVMUserData user, IEnumerable<int> prologue) =>
        !ZVCTutorialManager.TutorialCompleted(TutorialStep.NicknameChange)
        && ZVMDungeonManager.GetDungeonTempletBase(prologue.LastOrDefault(user.CheckDungeonClear))
            is { m_CutScenStrIDAfter: { Length: > 0 } scene }
        && !IsAt(scene)
            ? scene
            : null;

    static bool IsAt(string? scene) => scene is { Length: > 0 } && StoredSettings.Store.GetString(Key) == scene;
}
