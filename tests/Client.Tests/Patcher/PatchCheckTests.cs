/*
 * Runs the patch check against the local server of a PatchStage and judges it by the texts and
 * files it leaves. Run drives RunAll as a routine on a scene object until it stops. The login goes
 * on after that, so the first test keeps calling Update until an outcome appears.
 */
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class PatchCheckTests : IDisposable
{
    readonly PatchStage stage = new();
    readonly PatchCheckController controller = new();

    public PatchCheckTests()
    {
        ModelCallbacks.Log = static (level, text, _) =>
        {
            if (level == LogLevel.Error)
            {
                EngineLog.Error(text);
            }
            else
            {
                EngineLog.Info(text);
            }
        };
        EngineLog.ToConsole = false;
        controller.Init();
        // Config.txt is not published here: one test supplies it, and the other relies on its
        // absence.
        controller.BaseFileServerAddress = stage.Server.Address + "Config.txt";
        stage.Server.Publish("1", ("ab_script", "one"), ("ab_font", "two"), ("pictures", "three"));
    }

    public void Dispose()
    {
        ModelCallbacks.Log = null;
        EngineLog.ToConsole = true;
        stage.Dispose();
    }

    /// <summary>
    /// Both shapes of the configuration must lead to the same result. HERE is replaced in the test
    /// because an attribute can hold only constants, and the server's address is known only at run
    /// time.
    /// </summary>
    [Theory]
    [InlineData("""{"PatchServerAddress1":"HERE","VTLoginServerIP":"127.0.0.1","VTLoginServerPort":"9"}""")]
    [InlineData("""{"ip":"127.0.0.1","port":9,"cdn":"HERE","versionJson":"/version.json"}""")]
    public void A_sound_release_is_fetched_in_part_and_a_login_server_that_is_away_is_named(string config)
    {
        stage.Server["Config.txt"] = Encoding.UTF8.GetBytes(config.Replace("HERE", stage.Server.Address, StringComparison.Ordinal));
        Run();

        // Three files are published, but "pictures" is not among those fetched.
        Assert.Equal(["ab_font", "ab_script"], stage.Files);
        PatchStage.Until(
            () =>
            {
                controller.Update();
                return controller.ErrorSolutionStr.Length > 0;
            },
            "the login"
        );
        Assert.StartsWith("연결 실패!", controller.ErrorSolutionStr, StringComparison.Ordinal);
        Assert.Contains("LoginServerPort      : 9", controller.VersionInfoStr, StringComparison.Ordinal);
        controller.SaveLogToText();
        // Single also fails when SaveLogToText leaves no log or more than one.
        Assert.Contains(
            "DownLoad Ok!",
            File.ReadAllText(Directory.GetFiles(Path.Combine(stage.Folder, "Patch")).Single()),
            StringComparison.Ordinal
        );
    }

    [Fact]
    public void A_configuration_that_is_not_there_ends_the_run_with_its_address()
    {
        Run();

        Assert.Equal($"Config 파일 경로 오류 -> [{stage.Server.Address}Config.txt]", controller.ErrorSolutionStr);
        // Line endings are made equal first, so that the comparison holds on every platform.
        Assert.Contains("[Log] [Patcher] ConfigRequest fail\n", controller.logStr.ReplaceLineEndings("\n"), StringComparison.Ordinal);
    }

    void Run()
    {
        var run = new SceneObject("Tool").AddComponent<ZVCUIComClick>().StartRoutine(controller.RunAll())!;
        PatchStage.Until(() => !run.IsRunning, "the end of the run");
        // A routine that has merely stopped might not have reached its end, so completion is
        // asserted as well.
        Assert.True(run.IsCompleted);
    }
}
