/*
 * Exercises ZVCUICharacterView with illustrations that the tests can inspect. The constructor
 * builds the view from two bare scene objects, a root and a panel, and calls Init before a test
 * runs. Draw leaves a TestIllust in the stage's object pool, so a test calls it before it asks the
 * view for that name and then watches the same object being shown, animated, tinted and hidden.
 * The view lives in the stage, which is disposed after each test.
 */
using System.Numerics;
using ClientPacket.User;
using Veltrane.Model;
using eAnimation = Veltrane.Client.ZVCASUIUnitIllust.eAnimation;

namespace Veltrane.Client.Tests;

public sealed class CharacterViewTests : IDisposable
{
    readonly ShellStage stage = new();
    readonly ZVCUICharacterView view;

    public CharacterViewTests()
    {
        var frame = new SceneObject("View");
        // The root's place (10, 20) stands for the layout position from which the view measures
        // its offsets; the placement test relies on these numbers.
        view = frame.Attach(
            new ZVCUICharacterView
            {
                m_rectIllustRoot = new SceneObject("Root", frame) { AnchoredPosition = new Vector2(10, 20) },
                m_rectSpineIllustPanel = new SceneObject("Panel", frame),
            }
        );
        view.Init();
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_character_hangs_in_the_view_and_goes_back_to_the_pool_when_another_one_comes()
    {
        var (first, second) = (Draw("MAREN"), Draw("OSKAR"));

        view.SetCharacterIllust("MAREN", bEnableBackground: false, skinOption: 2);
        Assert.Equal(
            (true, eAnimation.UNIT_IDLE, false, true, 2),
            (first.IsShown, first.Playing, first.ShowsBackground, first.ShowsEffects, first.Option)
        );

        // Nothing releases MAREN by hand: setting another character is enough to hide the first
        // one, and CleanUp then does the same for the second.
        view.SetCharacterIllust("OSKAR");
        Assert.Equal((false, true), (first.IsShown, second.IsShown));

        view.CleanUp();
        Assert.False(second.IsShown || view.HasCharacterIllust());
    }

    [Fact]
    public void An_illustration_that_still_loads_appears_as_soon_as_it_is_there_in_the_mood_it_was_given()
    {
        var illust = Draw("MAREN");
        // Clearing the flag on the pooled object keeps it loading for a frame. The skin option and
        // the animation are set in that time, so the view has to remember both and apply them when
        // the flag turns true.
        illust.m_bIsLoaded = false;
        view.SetCharacterIllust("MAREN", bAsync: true, skinOption: 1);
        view.SetDefaultAnimation(eAnimation.UNIT_DESPAIR);
        ShellStage.Frame();
        Assert.False(illust.IsShown);

        illust.m_bIsLoaded = true;
        ShellStage.Frame();
        Assert.Equal((true, 1, eAnimation.UNIT_DESPAIR), (illust.IsShown, illust.Option, illust.Playing));
    }

    [Fact]
    public void A_face_changes_without_a_jump_in_the_breath()
    {
        var illust = Draw("MAREN");
        view.SetCharacterIllust("MAREN");

        // A position other than 0 shows whether the running time is carried over: 2.5 has to
        // survive the change from idle to UNIT_LAUGH, while UNIT_TIRED begins again at 0.
        illust.Position = 2.5f;
        view.SetDefaultAnimation(eAnimation.UNIT_LAUGH);
        Assert.Equal((eAnimation.UNIT_LAUGH, 2.5f), (illust.Playing, illust.Position));

        // It breathes at another pace when it is tired.
        view.SetDefaultAnimation(eAnimation.UNIT_TIRED);
        Assert.Equal((eAnimation.UNIT_TIRED, 0), (illust.Playing, illust.Position));
    }

    [Fact]
    public void The_lobby_places_its_character_relative_to_the_layout()
    {
        view.SetOffset(new Vector2(5, -5));
        view.SetScale(1.5f);
        var root = view.m_rectIllustRoot!;
        // The offset is added to the layout position, (10, 20) + (5, -5) = (15, 15), and the scale
        // applies to all three axes.
        Assert.Equal((new Vector2(15, 15), new Vector3(1.5f)), (root.AnchoredPosition, root.LocalScale));
        // The two conversions have to undo each other even while an offset and a scale are set.
        Assert.Equal(new Vector2(30, 40), view.WorldPosToOffset(view.OffsetToWorldPos(new Vector2(30, 40))));

        // A character that the player no longer has leaves the place free.
        var placed = new ZVMBackgroundUnitInfo { unitType = ZVM_UNIT_TYPE.NUT_NORMAL, unitPosX = 7 };
        // Taking over a saved place replaces the offset and the scale set above: the offset
        // becomes (7, 0) and the scale 1.
        view.SetCharacterIllust(placed);
        Assert.Equal((1, new Vector2(7, 0), 1), (placed.unitSize, view.GetOffset(), view.GetScale()));
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(0.5f, 2)]
    [InlineData(-2, 0.1f)]
    public void Pinching_zooms_within_limits(float magnitude, float scale)
    {
        // The rows fit 1 + 2 × magnitude: 1 gives 3 and 0.5 gives 2, while -2 would give -3 and is
        // held at 0.1. Z stays 1.
        view.OnPinchZoom(default, magnitude);

        Assert.Equal(new Vector3(scale, scale, 1), view.m_rectSpineIllustPanel!.LocalScale);
    }

    [Fact]
    public void A_hologram_tints_the_character_until_it_is_gone()
    {
        var illust = Draw("MAREN");
        view.SetCharacterIllust("MAREN");

        view.PlayEffect(ZVCUICharacterView.EffectType.Hologram);
        view.SetColor(0.5f, -1, 1, 1, bIncludeEffect: true);
        // Red is asked for as 0.5 but arrives as 0.0529 while the hologram plays; green arrives as
        // the -1 that was passed.
        Assert.Equal((0.0529f, -1, 1, 1), (illust.Tint.R, illust.Tint.G, illust.Tint.B, illust.Tint.A));
        // The effect hangs the illustration under a mask object of its own. Ending it has to undo
        // both changes: the parent is the root again and the tint is white.
        Assert.Equal("Hologram RectMask", illust.GetRectTransform().Parent!.Name);

        view.PlayEffect(ZVCUICharacterView.EffectType.None);
        Assert.Equal((Color.White, view.m_rectIllustRoot), (illust.Tint, illust.GetRectTransform().Parent));
    }

    TestIllust Draw(string name)
    {
        var illust = new TestIllust("AB_UNIT_ILLUST_" + name);
        // Closing the object puts it into the pool, where the view finds it by its full name;
        // tests pass the view only the part after the prefix.
        stage.Manager.GetObjectPool()!.CloseObj(illust);
        return illust;
    }
}
