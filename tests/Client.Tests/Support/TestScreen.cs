/*
 * Provides a screen built in code, whose answers to the UI are plain properties that a test sets.
 * Open attaches and opens it as a real screen, and the callbacks add to Notes in the order in
 * which they come.
 */
namespace Veltrane.Client.Tests;

/// <summary>A screen of any kind that notes what happens to it.</summary>
sealed class TestScreen : ZVCUIBase
{
    public eMenutype Kind { get; set; }

    public bool KeepsPopups { get; set; }

    public bool IgnoresBack { get; set; }

    public eTransitionEffectType Effect { get; set; }

    public List<string> Notes { get; } = [];

    public override eMenutype eUIType => Kind;

    public override string MenuName => Name;

    /// <summary>
    /// KeepsPopups can only prevent the closing; without it the base class decides.
    /// </summary>
    public override bool WillCloseUnderPopupOnOpen => !KeepsPopups && base.WillCloseUnderPopupOnOpen;

    public override bool IgnoreBackButtonWhenOpen => IgnoresBack;

    public override eTransitionEffectType eTransitionEffect => Effect;

    public static TestScreen Open(string name, eMenutype kind = eMenutype.FullScreen, bool keepsPopups = false)
    {
        var screen = new SceneObject(name, UiStage.Common).Attach(new TestScreen { Kind = kind, KeepsPopups = keepsPopups });
        screen.Object.FillParent();
        // Comes last, when kind, parent and size are already set.
        screen.UIOpened();
        return screen;
    }

    public override void CloseInternal()
    {
        Notes.Add("closed");
        // The object is hidden, not destroyed, when the screen closes.
        Object.Hide();
    }

    public override void OnMissionUpdated() => Notes.Add("mission");
}
