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

    /// <summary>Outside the prologue the player has asked for the scene.</summary>
    public static bool IsRepeat(string? scene) =>
        IsAt(scene) && ZVCTutorialManager.CheckTutoGameCondAtLogin(ZVCScenManager.CurrentUserData());

    /// <summary>The scene after the last of these battles that is won, where the player has left before its end.</summary>
    public static string? FindMissed(ZVMUserData user, IEnumerable<int> prologue) =>
        !ZVCTutorialManager.TutorialCompleted(TutorialStep.NicknameChange)
        && ZVMDungeonManager.GetDungeonTempletBase(prologue.LastOrDefault(user.CheckDungeonClear)) is { m_CutScenStrIDAfter: var scene }
        && !IsAt(scene)
            ? scene
            : null;

    static bool IsAt(string? scene) => scene is { Length: > 0 } && StoredSettings.Store.GetString(Key) == scene;
}
