namespace Veltrane.Gallery;

/// <summary>The message box with a question in front of a screen.</summary>
sealed class QuestionPage : FramePage
{
    public override string Name => "QUESTION";

    protected override void Fill()
    {
        base.Fill();
        ZVCPopupOKCancel.OpenOKCancelTimerBox(
            "Dismiss the unit?",
            "Maren Holt leaves the company for good. Her equipment goes back to the inventory.",
            null,
            null,
            20,
            okButtonStr: "Dismiss"
        );
    }
}
