namespace Veltrane.Roads;

/// <summary>What is on the screen, in words.</summary>
public static class Report
{
    const int LongestText = 70;
    const int MostTexts = 120;

    public static string Whole()
    {
        var seen = Things.Seen().FindAll(Places.IsOnScreen);
        var buttons = seen.Where(static one => ReferenceEquals(Places.HandlerOf(one), one) && Places.Reach(one) is not null);
        var texts = Things.InReadingOrder(seen).Select(Things.TextOf).Where(static text => text.Length > 0).Distinct();
        return $"""
              {Stand()}
              Screens: {string.Join(", ", Screens().Select(static screen => screen.GetType().Name))}
              To click: {string.Join(", ", Things.InReadingOrder(buttons).Select(button => Describe(button, seen)))}
              Texts: {string.Join(" | ", texts.Take(MostTexts).Select(Shorten))}
            """;
    }

    /// <summary>The screens and popups that are open and not hidden.</summary>
    public static List<ZVCUIBase> Screens() =>
        [.. Things.Seen().Select(static one => one.GetComponent<ZVCUIBase>()).OfType<ZVCUIBase>().Where(static screen => screen.IsOpen)];

    public static string Stand() =>
        ZVCScenManager.GetScenManager() is { } game
            ? $"Scene: {game.GetNowScenID()}, {game.GetNowScenState()}{(ZVMPopUpBox.IsOpenedWaitBox() ? ", behind the wait box" : "")}"
            : $"The boot is at {ZVCPatcherManager.GetPatcherManager()?.m_currentPatcherState}";

    static string Describe(SceneObject button, List<SceneObject> seen) =>
        seen.Where(one => one.IsBelow(button) && ReferenceEquals(Places.HandlerOf(one), button))
            .Select(Things.TextOf)
            .FirstOrDefault(static text => text.Length > 0)
            is { } text
            ? $"{button.Name} \"{Shorten(text)}\""
            : button.Name;

    static string Shorten(string text) => text.Length > LongestText ? text[..LongestText] + "…" : text;
}
