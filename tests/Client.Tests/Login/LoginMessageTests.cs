/*
 * Runs the login message panel against a local patch server and waits for its label and opacity to
 * follow the operator's text. The constructor points the static assets folder at the stage, writes
 * the configuration address there and publishes a first message, all before the panel is attached.
 * Dispose puts the earlier folder back, so later tests do not read from the stage.
 */
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class LoginMessageTests : IDisposable
{
    readonly PatchStage stage = new();
    readonly string builtIn = BuiltInAssets.Folder;
    readonly ZVCUILoginViewerMsg panel;

    public LoginMessageTests()
    {
        BuiltInAssets.Folder = stage.Folder;
        File.WriteAllText(Path.Combine(stage.Folder, "VTConfigServerAddress.txt"), $$"""{"address":"{{stage.Server.Address}}config"}""");
        Publish("Back at nine");
        var owner = new SceneObject("Message");
        panel = new ZVCUILoginViewerMsg { m_cgRoot = owner.AddComponent<OpacityGroup>(), m_lbMessage = owner.AddComponent<Label>() };
        owner.Attach(panel);
    }

    public void Dispose()
    {
        stage.Dispose();
        BuiltInAssets.Folder = builtIn;
    }

    [Fact]
    public void The_operators_message_comes_changes_and_goes_by_itself()
    {
        PatchStage.Until(() => panel.m_lbMessage!.Text == "Back at nine" && panel.m_cgRoot!.Alpha == 1, "the message");
        Publish("Back at ten");
        PatchStage.Until(() => panel.m_lbMessage!.Text == "Back at ten", "the change");
        // Blank text counts as no message: the label is emptied and the alpha falls from 1 to 0.
        Publish("  ");
        PatchStage.Until(() => panel.m_lbMessage!.Text == "" && panel.m_cgRoot!.Alpha == 0, "the end of it");
    }

    void Publish(string message) =>
        stage.Server["config"] = Encoding.UTF8.GetBytes($$"""{"LOGIN_SCREEN_MSG_{{ZVCStringTable.m_NationalCode}}":"{{message}}"}""");
}
