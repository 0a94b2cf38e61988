/*
 * Plays the cover between two dungeons and checks when its object stays, hides or disappears.
 * SetDungeon names the prefabs for intro and outro; the outro creates the object, which then waits
 * until the intro of the next dungeon opens it. The object is looked up in the world by name,
 * because the loading screen manager keeps it and no test owns it. Time passes only through
 * Frames, which drives both the stage and the manager.
 */
using Veltrane.Model;

namespace Veltrane.Client.Tests;

public sealed class PhaseTransitionTests : IDisposable
{
    const string Transition = "ab_loading@PHASE_TRANSITION";

    /// <summary>Seconds in which the cover has surely closed.</summary>
    const float Outro = 5;

    readonly UiStage stage = new();
    /// <summary>
    /// Dungeon 1001 is both the one that is left and the one that is entered, so a single table
    /// entry supplies outro and intro.
    /// </summary>
    readonly ZVMGameData game = new() { m_DungeonID = 1001 };

    public void Dispose()
    {
        // The cover is held by a static manager and has to be removed before the stage closes; the
        // dungeon table is static too.
        ZVCLoadingScreenManager.CleanupIntroObject();
        ZVMTempletContainer<ZVMDungeonTempletBase>.Drop();
        stage.Dispose();
    }

    [Fact]
    public void One_object_covers_the_way_from_one_dungeon_to_the_next()
    {
        SetDungeon(Transition, Transition);
        ZVCLoadingScreenManager.PlayDungeonOutro(game);
        // Keeps the object itself, so the later checks prove that the intro plays on the one from
        // the outro and not on a new one.
        var shown = Shown!;
        Frames(Outro);
        Assert.Equal("IDLE", shown.GetComponent<Animator>()!.Current.Name);

        // The wait between the dungeons may last: the cover remains until the intro is called.
        Frames(5);
        ZVCLoadingScreenManager.PlayDungeonIntro(game);
        Assert.Equal("INTRO", shown.GetComponent<Animator>()!.Current.Name);

        Frames(1);
        Assert.True(shown.IsDestroyed);
    }

    [Fact]
    public void A_cutscene_on_the_way_opens_the_cover_and_the_next_dungeon_does_not_close_it_again()
    {
        SetDungeon(Transition, Transition);
        ZVCLoadingScreenManager.PlayDungeonOutro(game);
        Frames(Outro);
        ZVCUIManager.UIOpened(ZVCUICutScenPlayer.Instance!);
        Frames(1);
        // The cutscene only hides the cover; the object still exists until the intro removes it.
        Assert.False(Shown!.ActiveSelf);

        ZVCLoadingScreenManager.PlayDungeonIntro(game);
        Frames(0.1f);
        Assert.Null(Shown);
    }

    [Fact]
    public void A_dungeon_without_an_intro_takes_the_cover_away()
    {
        // Only the outro has a prefab. The object from it must still go when the next dungeon has
        // no intro of its own.
        SetDungeon("", Transition);
        ZVCLoadingScreenManager.PlayDungeonOutro(game);
        Assert.NotNull(Shown);

        ZVCLoadingScreenManager.PlayDungeonIntro(game);
        Frames(0.1f);
        Assert.Null(Shown);
    }

    static SceneObject? Shown => World.Find("PHASE_TRANSITION");

    static void SetDungeon(string intro, string outro) =>
        ZVMTempletContainer<ZVMDungeonTempletBase>.SetForTest(
            1001,
            new()
            {
                m_DungeonID = 1001,
                m_Intro = intro,
                m_Outro = outro,
            }
        );

    static void Frames(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1f / 60)
        {
            UiStage.Frame();
            // The manager is updated by hand after each frame of the stage; without it the cover
            // would not be driven.
            ZVCLoadingScreenManager.Update();
        }
    }
}
