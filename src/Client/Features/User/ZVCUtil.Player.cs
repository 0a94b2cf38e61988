namespace Veltrane.Client;

public static partial class ZVCUtil
{
    public static bool IsUsingSuperUserFunction() => ZVCScenManager.CurrentUserData()?.IsSuperUser() ?? false;

    public static bool IsUsingAdminUserFunction() => ZVCScenManager.CurrentUserData()?.IsAdminUser() ?? false;

    public static bool CheckFinalCaptionEnabled() =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.NPC_SUBTITLE)
        && ZVCScenManager.GetScenManager()?.GetGameOptionData() is { UseNpcSubtitle: true };
}
