using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client.Tests;

public sealed class ScenChangeTests : IDisposable
{
    readonly ShellStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_program_starts_in_the_login_scene_and_changes_one_scene_at_a_time()
    {
        stage.UntilScen(NSI_LOGIN);

        stage.Manager.ScenChangeFade(NSI_SHOP);
        stage.Manager.ScenChangeFade(NSI_TEAM);
        ShellStage.Until(() => stage.Manager.GetNowScenID() == NSI_SHOP, "the first of two");
        Assert.Equal(NSI_TEAM, stage.Manager.PeekNextScenChangeOrder()?.m_NextScen);
        stage.UntilScen(NSI_TEAM);

        stage.Manager.ScenChangeFade(NSI_TEAM, bForce: false);
        Assert.Null(stage.Manager.PeekNextScenChangeOrder());
    }

    [Fact]
    public void What_an_answer_opens_while_a_scene_loads_comes_after_the_scene_s_own_screen()
    {
        stage.UntilScen(NSI_LOGIN);
        List<bool> isTeamOpen = [];
        stage.Manager.ScenChangeFade(NSI_TEAM);
        // The old scene still fades.
        ZVCScenManager.AfterLoading(Look);
        ShellStage.Until(() => stage.Manager.GetNowScenID() == NSI_TEAM, "the loading");
        ZVCScenManager.AfterLoading(Look);
        Assert.Empty(isTeamOpen);
        stage.UntilScen(NSI_TEAM);
        ZVCScenManager.AfterLoading(Look);
        Assert.Equal([true, true, true], isTeamOpen);

        void Look() => isTeamOpen.Add(ZVCUIDeckViewer.IsInstanceOpen);
    }

    [Fact]
    public void A_scene_whose_data_fails_offers_the_way_home()
    {
        stage.UntilScen(NSI_LOGIN);
        stage.Manager.ScenChangeFade(NSI_SHOP);
        ShellStage.Until(() => stage.Manager.GetNowScenID() == NSI_SHOP, "shop");

        stage.Manager.Get_ZVC_SCEN_SHOP()!.Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_FAIL);
        ShellStage.Frame();
        Assert.True(ZVCPopupOKCancel.isOpen());
        Assert.False(World.Find("ZVM_FADE_IN_OUT")!.ActiveSelf);

        // The scene counts as running, so the next change can come.
        stage.Manager.ScenChangeFade(NSI_TEAM);
        stage.UntilScen(NSI_TEAM);
    }

    [Fact]
    public void A_scene_that_fails_as_it_opens_can_be_left()
    {
        stage.UntilScen(NSI_LOGIN);
        stage.Manager.Get_ZVC_SCEN_GAME_RESULT()!.SetDoAtScenStart(static () => throw new InvalidOperationException("No result"));
        stage.Manager.ScenChangeFade(NSI_GAME_RESULT);
        stage.Manager.ScenChangeFade(NSI_TEAM);
        stage.UntilScen(NSI_TEAM);
    }

    [Fact]
    public void The_return_to_the_patch_scene_leaves_nothing_of_the_old_data_and_starts_anew()
    {
        stage.UntilScen(NSI_LOGIN);
        Assert.NotEmpty(ZVMTempletContainer<ZVMUnitTempletBase>.Values);

        stage.Manager.MoveToPatchScene();
        ShellStage.Until(static () => ZVCPatcherManager.GetPatcherManager() is not null, "the boot");
        Assert.Null(ZVCScenManager.GetScenManager());
        Assert.Empty(ZVMTempletContainer<ZVMUnitTempletBase>.Values);
    }

    [Fact]
    public void A_message_with_a_delay_takes_two_frames_and_one_without_none()
    {
        stage.UntilScen(NSI_LOGIN);
        ZVCMessage.SendMessage(ZVC_EVENT_MESSAGE.NEM_INVALID, fLatency: 0.01f);
        ZVCMessage.SendMessage(ZVC_EVENT_MESSAGE.NEM_INVALID);
        ShellStage.Frame();
        Assert.Equal(1, ZVCMessage.Waiting);
        ShellStage.Frame();
        Assert.Equal(0, ZVCMessage.Waiting);
    }
}
