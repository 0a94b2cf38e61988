/*
 * Plays the patch screen through with key presses, from the language question over the install
 * question to the finished download. The constructor points static settings, asset loading and
 * texts at the content folder and at a PatchStage with its own server; Dispose undoes this, since
 * the next test shares those statics. The waiting goes through PatchStage.Until, while Press
 * advances the world itself.
 */
using System.Text;
using Veltrane.Tests;

namespace Veltrane.Client.Tests;

/// <summary>The real patch screen with its questions, from the content folder.</summary>
public sealed class PatchRunTests : IDisposable
{
    static readonly ContentFolder Content = new(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));

    readonly PatchStage stage = new();
    readonly string shippedFolder = BuiltInAssets.Folder;

    public PatchRunTests()
    {
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        var picture = new Sprite(Texture.White);
        // Sprites are answered with one white picture, and everything else is loaded from the
        // content folder.
        AssetSource.Loader = (bundle, asset, type) => type == typeof(Sprite) ? picture : Content.Load(bundle, asset, type);
        ContentTexts.Load(Content.Root, ZVM_NATIONAL_CODE.NNC_ENG);
        ContentsVersionChecker.Host = new VersionCheckHost();
        ZVCDefineManager.DEFINE_CHECKVERSION = false;
        // The version check is given a tenth of a second here instead of the 10 seconds that
        // Dispose restores, so that waiting for it cannot hold up the test.
        ContentsVersionChecker.Timeout = TimeSpan.FromSeconds(0.1);
        ZVCLogManager.SavePath = BuiltInAssets.Folder = stage.Folder;
        // The addresses form a chain: this file names the configuration, and the configuration
        // names the patch server and the login server.
        File.WriteAllText(
            Path.Combine(stage.Folder, "VTConfigServerAddress.txt"),
            $$"""{"address":"{{stage.Server.Address}}VTConfig.txt"}"""
        );
        stage.Server["VTConfig.txt"] = Encoding.UTF8.GetBytes(
            $$"""{"PatchServerAddress1":"{{stage.Server.Address}}","VTLoginServerIP":"127.0.0.1","VTLoginServerPort":"9"}"""
        );
        stage.Server.Publish("1", ("a", "one"));
    }

    public void Dispose()
    {
        ZVCDefineManager.DEFINE_CHECKVERSION = true;
        ContentsVersionChecker.Timeout = TimeSpan.FromSeconds(10);
        BuiltInAssets.Folder = shippedFolder;
        AssetSource.Loader = null;
        ZVCStringTable.Clear();
        ZVMContentsVersionManager.Drop();
        stage.Dispose();
    }

    [Fact]
    public void From_one_address_to_the_download_and_nothing_without_the_players_word()
    {
        ZVCConnectionInfo.DownloadServerAddress = "";
        var scene = AssetSource.Load<Layout>(PatchScene.Bundle, "ZVM_SCEN_PATCHER")!.Create();
        PatchStage.Until(() => scene.GetComponentBelow<ZVCUIPopupLanguageSelect>() is { IsOpen: true }, "the question for the language");
        Press(Key.Enter);
        AwaitBox("Install it now?");
        // The file must not have been requested before the player agrees.
        Assert.DoesNotContain("a", stage.Server.Requests);

        // Escape at the install question leads to a second question, and Escape there leads back
        // to the first. Only Enter then starts the download.
        Press(Key.Escape);
        AwaitBox("Leave it for now?");
        Press(Key.Escape);
        AwaitBox("Install it now?");
        Press(Key.Enter);
        var patcher = scene.GetComponentBelow<ZVCPatcher>()!;
        PatchStage.Until(() => patcher.lbCanDownloadBackground!.Text == "Click to go on", "the end of the download");
        Assert.Equal("one", stage["a"]);
    }

    /// <summary>
    /// The box is looked up only once the popup reports itself open, because the lookups below
    /// expect each object to exist.
    /// </summary>
    void AwaitBox(string text) =>
        PatchStage.Until(
            () =>
                ZVCPopupOKCancel.isOpen()
                && World
                    .Find("ZVM_UI_POPUP_BOX")!
                    .FindDeep("Content")!
                    .GetComponent<Label>()!
                    .Text.Contains(text, StringComparison.Ordinal),
            text
        );

    /// <summary>
    /// The key is down for one whole frame and up for the next, so the press and the release are
    /// both seen, and a second Press of the same key counts as new.
    /// </summary>
    static void Press(Key key)
    {
        Input.SetKey(key, true);
        World.Step(0.1f);
        World.EndFrame();
        Input.SetKey(key, false);
        World.Step(0.1f);
        World.EndFrame();
    }
}
