/*
 * Checks how the UI manager loads, reuses, unloads and sweeps away screens. Load requests the same
 * toast asset each time, so whether two requests share a record depends on the state of the
 * earlier screen. The tests then open or close that screen and call UnloadAllUI or
 * CheckUIOpenError, reading the record's validity and the cleanUps counter afterwards. One test
 * goes through a popup with a list instead and watches the engine log for exceptions.
 */
using eUIUnloadFlag = Veltrane.Client.ZVCUIManager.eUIUnloadFlag;

namespace Veltrane.Client.Tests;

public sealed class ScreenLoadingTests : IDisposable
{
    const string Bundle = "ab_ui_zvm_ui_popup_ok_cancel_box";
    const string Asset = "ZVM_UI_POPUP_MESSAGE_TOAST";

    readonly UiStage stage = new();
    /// <summary>
    /// Raised by the callback that Load hands to the manager; a value of 1 shows that a screen was
    /// cleaned up once and not twice.
    /// </summary>
    int cleanUps;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_closed_screen_is_taken_again_and_an_open_one_gets_company()
    {
        var first = Load();
        var screen = first.GetInstance<ZVCPopupMessageToastSimple>()!;
        // The first screen was loaded but never opened, so the second request gets the same record
        // back.
        Assert.Same(first, Load());

        screen.UIOpened();
        var second = Load();
        Assert.NotSame(first, second);
        Assert.True(second.key > first.key);
    }

    /// <summary>Set up twice, a list would get cells back that its new pool has never lent.</summary>
    [Fact]
    public void A_screen_that_is_taken_again_keeps_its_lists()
    {
        List<string> faults = [];
        EngineLog.Logged += Note;
        // Eight rows and then two: the second round needs fewer cells than the first, so surplus
        // cells have to find their way back to the pool they came from.
        foreach (var people in (int[])[8, 2])
        {
            var popup = ZVCPopupTopPlayer.OpenInstance("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_POPUP_WORLD_MAP_RENEWAL_RANKING")!;
            var rows = Enumerable.Range(0, people).Select(static _ => new ZVMRaidJoinData()).ToList();
            popup.Open("", "", "", null, LeaderBoardSlotData.MakeSlotDataList(rows, 3), [], 0, null);
            UiStage.Frame();
            popup.Close();
        }

        // The event is static, so the handler is taken off before the assertion, which could throw
        // and leave it attached.
        EngineLog.Logged -= Note;
        Assert.Empty(faults);

        void Note(string message, string stack, EngineLogType type)
        {
            if (type == EngineLogType.Exception)
            {
                faults.Add(message);
            }
        }
    }

    [Fact]
    public void An_open_overlay_survives_and_a_closed_screen_goes_when_its_time_has_come()
    {
        var record = Load();
        var screen = record.GetInstance<ZVCPopupMessageToastSimple>()!;
        screen.UIOpened();
        // The screen is still open here, and even this flag must leave it alone.
        ZVCUIManager.UnloadAllUI(eUIUnloadFlag.NEVER_UNLOAD, dontCloseOpenedUI: false);
        Assert.True(ZVCUIManager.IsValid(record) && screen.IsOpen);

        screen.Close();
        // Now that the screen is closed the flag decides: ON_PLAY_GAME spares it,
        // ONLY_MEMORY_SHORTAGE takes it.
        ZVCUIManager.UnloadAllUI(eUIUnloadFlag.ON_PLAY_GAME, dontCloseOpenedUI: false);
        Assert.True(ZVCUIManager.IsValid(record));
        ZVCUIManager.UnloadAllUI(eUIUnloadFlag.ONLY_MEMORY_SHORTAGE, dontCloseOpenedUI: false);
        UiStage.Frame();

        Assert.False(ZVCUIManager.IsValid(record));
        Assert.True(screen.IsDestroyed);
        Assert.Equal(1, cleanUps);
    }

    /// <summary>Kept by its class, it would keep its pictures, too.</summary>
    [Fact]
    public void A_screens_class_forgets_it_when_it_is_unloaded_and_no_sooner()
    {
        var screen = ZVCPopupMessageToastSimple.Instance!;
        screen.UIOpened();
        var another = Load();
        Assert.NotSame(screen, another.GetInstance<ZVCPopupMessageToastSimple>());
        // Closing the second copy must not clear what the class remembers, because that is still
        // the first one.
        another.CloseInstance();
        Assert.Same(screen, ZVCPopupMessageToastSimple.LoadedInstance);

        screen.Close();
        ZVCUIManager.UnloadAllUI(eUIUnloadFlag.NEVER_UNLOAD, dontCloseOpenedUI: false);
        Assert.Null(ZVCPopupMessageToastSimple.LoadedInstance);
    }

    [Fact]
    public void A_screen_that_failed_on_its_way_is_swept_out_of_sight()
    {
        var record = Load();
        // Showing the object without UIOpened leaves it visible but not open, which is the state
        // of a screen whose opening broke off halfway.
        record.GetInstance<ZVCPopupMessageToastSimple>()!.Object.Show();

        Assert.True(ZVCUIManager.CheckUIOpenError());
        // The first check has removed the stray screen, so a second one finds nothing, and the
        // clean-up has run once.
        Assert.False(ZVCUIManager.CheckUIOpenError());
        Assert.Equal(1, cleanUps);
    }

    ZVCUIManager.LoadedUIData Load() =>
        ZVCUIManager.OpenNewInstance<ZVCPopupMessageToastSimple>(Bundle, Asset, ZVCUIManager.eUIBaseRect.UIFrontCommon, () => cleanUps++);
}
