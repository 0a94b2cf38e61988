/*
 * Opens the question box, the message banner and the reward toast on a simulated UI stage and
 * checks what a player would read and which answer comes back. A test opens a window, lets frames
 * run for a given number of seconds, then presses a button or waits, and compares label texts or
 * the answers list. Callbacks passed to the boxes fill that list, so its order and length show
 * which callback ran and how often. xUnit builds a new instance for each test, so stage and list
 * start fresh.
 */
namespace Veltrane.Client.Tests;

public sealed class MessageTests : IDisposable
{
    readonly UiStage stage = new();
    readonly List<string> answers = [];

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_question_has_two_answers_and_closes_before_it_tells()
    {
        Ask("Sell it?");
        Assert.Equal(("Sell it?", "OK", "Cancel"), (Box.m_lbContent!.Text, Box.m_lbBtnOKCancel_OK!.Text, Box.m_lbBtnOKCancel_Cancel!.Text));
        UiStage.Frames(0.5f);
        UiStage.Click(Box.m_cbtnOKCancel_OK!);
        // Note asks isOpen while the callback runs, so "open: False" proves that the box had
        // closed before it gave its answer.
        Assert.Equal(["yes, open: False"], answers);

        Ask("Again?");
        // The back button counts as a refusal and must run the "no" callback. The first answer is
        // still in the list, hence the look at the last entry.
        ZVCUIManager.OnBackButton();
        Assert.Equal("no, open: False", answers[^1]);
    }

    [Fact]
    public void A_new_box_takes_the_place_of_the_last_one()
    {
        Ask("Old");
        ZVCPopupOKCancel.OpenOKBox("Title", "New", () => answers.Add("seen"));
        UiStage.Frames(0.5f);
        UiStage.Click(Box.m_cbtnOK_OK!);

        // A single entry also shows that the replaced question was dropped silently: either of its
        // callbacks would have added a line of its own.
        Assert.Equal(["seen"], answers);
    }

    [Fact]
    public void A_question_with_little_time_is_refused_at_its_end()
    {
        ZVCPopupOKCancel.OpenOKCancelTimerBox("Title", "Join?", () => answers.Add("yes"), () => answers.Add("no"), 3);
        UiStage.Frame();
        Assert.Equal("3 s", Box.m_lbTimerText!.Text);

        // Together with the frame above this passes the limit of 3 seconds, and the refusal must
        // come exactly once.
        UiStage.Frames(3.1f);
        Assert.Equal(["no"], answers);
        Assert.False(ZVCPopupOKCancel.isOpen());
    }

    [Fact]
    public void Banner_lines_wait_for_each_other_and_a_preemptive_one_cuts_in()
    {
        var banner = ZVCUIManager.ZVCPopupMessage!;
        banner.Open(new PopupMessage("first", ZVCPopupMessage.eMessagePosition.Top));
        banner.Open(new PopupMessage("second", ZVCPopupMessage.eMessagePosition.Top));
        UiStage.Frames(1);
        Assert.Equal("first", banner.m_lbMessage!.Text);

        banner.Open(new PopupMessage("now", ZVCPopupMessage.eMessagePosition.Middle, bPreemptive: true));
        UiStage.Frames(1);
        Assert.Equal("now", banner.m_lbMessage.Text);

        // Three seconds later "now" has run out and the waiting "second" has its turn; the
        // interrupted "first" is not what shows.
        UiStage.Frames(3);
        Assert.Equal("second", banner.m_lbMessage.Text);
        UiStage.Frames(3.5f);
        Assert.False(banner.IsOpen);

        // A banner that has emptied its queue and closed must still take a new line.
        banner.Open(new PopupMessage("later", ZVCPopupMessage.eMessagePosition.Top));
        UiStage.Frame();
        Assert.Equal("later", banner.m_lbMessage.Text);
    }

    [Fact]
    public void A_gain_of_nothing_does_not_silence_the_next_toast()
    {
        var toast = ZVCPopupMessageToastSimple.Instance!;
        toast.Open(new ZVMRewardData());
        Assert.False(toast.IsOpen);

        // With the empty reward before it leaving nothing behind, 5 guild experience must make
        // exactly one slot that reads "5".
        toast.Open(null, new ZVMAdditionalReward { guildExpDelta = 5 });
        UiStage.Frames(1);
        Assert.Equal("5", Assert.Single(toast.Object.GetComponentsBelow<ZVCUIMessageToastSimpleSlot>()).m_lbCount.Text);
        UiStage.Frames(3);
        Assert.False(toast.IsOpen);
    }

    /// <summary>
    /// Asks the manager anew on each access, so it follows whichever box is open at that moment.
    /// </summary>
    static ZVCPopupOKCancel Box => ZVCUIManager.GetOpenedUIByType<ZVCPopupOKCancel>()!;

    void Ask(string question) => ZVCPopupOKCancel.OpenOKCancelBox("Title", question, () => Note("yes"), () => Note("no"));

    void Note(string answer) => answers.Add($"{answer}, open: {ZVCPopupOKCancel.isOpen()}");
}
