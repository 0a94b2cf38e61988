using System.Collections;

namespace Veltrane.Client;

/// <summary>The window of the patch-check tool. Nothing in the game opens it: it begins where a layout places it.</summary>
public class PatchToolView : Component
{
    public ZVCUIComStateButton? RunButton;
    public ZVCUIComStateButton? RunExtraButton;
    public ZVCUIComStateButton? CleanUpButton;
    public ZVCUIComStateButton? SaveLogButton;
    public ZVCUIComStateButton? SaveTagButton;
    public Label StatusText = null!;
    public Label LogText = null!;
    public Label SolutionText = null!;
    public InputField ServerInputField = null!;
    public InputField? ProtocolInputField;

    protected PatchToolVM Model { get; } = new();

    protected override void OnCreated()
    {
        Model.PropertyChanged += (_, change) => OnChangedProperty(change.PropertyName);
        Model.Init();
        SetEvent(RunButton, () => Start(Model.Run));
        SetEvent(RunExtraButton, () => Start(Model.RunExtraAsset));
        SetEvent(CleanUpButton, PatchToolVMExtension.CleanUp);
        SetEvent(SaveLogButton, Model.SaveLog);
        SetEvent(SaveTagButton, Model.SaveOpenTag);
    }

    protected override void OnFrame() => Model.Update();

    static void SetEvent(ZVCUIComStateButton? button, Action action)
    {
        if (button is null)
        {
            EngineLog.Info("Not Found Button");
        }

        ZVCUtil.SetBindFunction(button, action);
    }

    void Start(Func<IEnumerator> run)
    {
        Model.RefreshServerAddress(ServerInputField.Text, ProtocolInputField?.Text ?? Model.ProtocolVersion);
        StartRoutine(run());
    }

    void OnChangedProperty(string? name)
    {
        switch (name)
        {
            case nameof(Model.ConfigServerAddress):
                ServerInputField.Text = Model.ConfigServerAddress;
                break;
            case nameof(Model.ProtocolVersion):
                ProtocolInputField?.Text = Model.ProtocolVersion;
                break;
            case nameof(Model.Status):
                StatusText.Text = Model.Status;
                break;
            case nameof(Model.Log):
                LogText.Text = Model.Log;
                break;
            case nameof(Model.Solution):
                SolutionText.Text = Model.Solution;
                break;
        }
    }
}
