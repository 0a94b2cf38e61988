/*
 * Runs office characters frame by frame in a real room and checks how they meet, sit, get picked
 * up and show their hearts. Each test shows the stage first, invites characters and registers
 * interactions by hand, so no chance is involved in who does what. Until then advances UiStage
 * until the expected state is reached.
 */
using System.Numerics;
using Veltrane.Model;
using static Veltrane.Client.ZVCOfficeFurnitureInteractionTemplet;

namespace Veltrane.Client.Tests;

public sealed class PeopleTests : IDisposable
{
    readonly OfficeStage stage = new();

    ZVCOfficeBuilding Room => stage.Building;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Two_meet_act_together_and_part()
    {
        stage.Show();
        var (one, other) = (stage.Invite(0, 0), stage.Invite(3, 3));
        var (act, left, right) = (LoadAct(), new Vector3(-50, 50, 0), new Vector3(50, 50, 0));
        // Each side is registered on its own and names the other as partner; the main actor plays
        // "short" and the other "long", with events at 1 and 3 seconds.
        one.RegisterInteraction(act, other, IsMainActor: true, left);
        other.RegisterInteraction(act, one, IsMainActor: false, right);

        Until(() => one.PlayingInteractionAnimation && other.PlayingInteractionAnimation);
        Assert.Equal((left, right), (one.Object.LocalPosition, other.Object.LocalPosition));

        // His part is shorter: he waits for the other one.
        Until(() => !one.PlayingInteractionAnimation);
        // His own move is over, yet the partner stays set until the longer one ends too; then both
        // are released.
        Assert.True(one.HasInteractionTarget());
        Until(() => !one.HasInteractionTarget() && !other.HasInteractionTarget());
    }

    [Fact]
    public void Nobody_waits_for_one_who_has_been_taken_away()
    {
        stage.Show();
        var (one, other) = (stage.Invite(0, 0), stage.Invite(3, 3));
        one.RegisterInteraction(LoadAct(), other, IsMainActor: true, one.Object.LocalPosition);
        other.RegisterInteraction(LoadAct(), one, IsMainActor: false, Vector3.Zero);
        // Lets a few frames pass so that the interaction is under way when the partner is grabbed.
        UiStage.Frames(0.2f);

        // Grabbing must also release the one left behind, or he would keep a partner who no longer
        // comes. The grabbed one hangs under the selection root until StartAI returns him to the
        // actor root.
        other.SetState(ZVCOfficeCharacter.State.Grab, bForce: false);
        Until(() => !one.HasInteractionTarget());
        Assert.Equal(Room.m_Floor.m_rtSelectedFunitureRoot, other.Object.Parent);

        other.StartAI();
        Assert.Equal(Room.trActorRoot, other.Object.Parent);
    }

    [Fact]
    public void A_sofa_is_taken_while_somebody_sits_there_whoever_else_looks_at_it()
    {
        // The prefab is swapped on the templet before Show, because Show is what creates the piece
        // from it.
        stage.Put(1, 0, 0, 3, 2).Templet!.PrefabName = "FNC_BOOTH";
        stage.Show();
        var sofa = Room.trFloorFunitureRoot.Children[0].GetComponent<ZVCOfficeFuniture>()!;
        var (guest, other) = (stage.Invite(3, 3), stage.Invite(2, 3));
        guest.RegisterInteraction(sofa, GetInteractionTempletList("SEAT", ActType.Common)![0]);
        Until(() => guest.PlayingInteractionAnimation);

        // A second character registers a reaction on the same sofa and drops it again. That must
        // not clear the sofa's InteractingCharacter, which is still the guest.
        other.RegisterInteraction(sofa, GetInteractionTempletList("SEAT", ActType.Reaction)![0]);
        other.UnregisterInteraction();
        UiStage.Frames(0.1f);
        Assert.Equal(guest, sofa.InteractingCharacter);

        // The arm rest lies before him.
        Assert.Equal(sofa.GetInteractionPoint(), guest.Object.Parent);
        // Order matters here: the front part has to come after the sofa among the children. The
        // other guest may be in the same root and is filtered out.
        Assert.Equal([sofa.Object, sofa.m_objBefore!], Room.trFloorFunitureRoot.Children.Where(one => one != other.Object));

        Until(() => !guest.HasInteractionTarget());
        UiStage.Frames(0.1f);
        // Once he has left, the front part goes back under the sofa's own root, and his depth
        // returns to 0 within 0.1.
        Assert.Equal((false, sofa.m_rtFuniture), (sofa.IsInteractionOngoing, sofa.m_objBefore!.Parent));
        Assert.Equal(0, guest.Object.LocalPosition.Z, 0.1f);
    }

    [Fact]
    public void Somebody_of_the_house_keeps_up_the_habits_that_the_layout_gives_him()
    {
        stage.Show();
        var clerk = AssetSource
            .Load<Layout>("ab_unit_office_sd", "UNIT_OFFICE_SD_NPC")!
            .Create(UiStage.Common)
            .GetComponent<ZVCOfficeCharacterNPC>()!;
        var habits = clerk.Object.GetComponent<BehaviourTree>()!;
        habits.Data = ZVCOfficeCharacter.LoadBT("ab_ui_office_bt", "OFFICE_BT_IDLE");
        var rounds = 0;
        // Subscribed before StartAI so that no restart is missed; two restarts show that the tree
        // runs through and begins again.
        habits.Restarted += () => rounds++;
        clerk.Init(Room);
        clerk.StartAI();
        Until(() => rounds == 2);
    }

    [Fact]
    public void Hearts_that_change_while_they_are_hidden_stay_hidden()
    {
        stage.Show();
        var guest = stage.Invite(0, 0);
        guest.SetEnableExtraUI(false);
        // An update while the extras are off must not switch the hearts on; enabling the extras
        // does.
        guest.OnUnitUpdated(new());
        Assert.False(guest.m_comLoyalty!.Object.ActiveSelf);

        guest.SetEnableExtraUI(true);
        Assert.True(guest.m_comLoyalty.Object.ActiveSelf);
    }

    static ZVCOfficeUnitInteractionTemplet LoadAct()
    {
        // The result is dropped; the call is made for its effect on the container that Find reads
        // next.
        ZVCOfficeUnitInteractionTemplet.GetSkinGroup(1);
        return ZVMTempletContainer<ZVCOfficeUnitInteractionTemplet>.Find(1)!;
    }

    static void Until(Func<bool> condition)
    {
        // Counts frames instead of time, so a state that doesn't come fails after 6000 frames
        // rather than hanging.
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 6000, "It never comes to that");
            UiStage.Frame();
        }
    }
}
