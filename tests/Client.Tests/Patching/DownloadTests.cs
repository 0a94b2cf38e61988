/*
 * Puts the downloader through whole patch runs against a local server: changed releases, spoiled
 * answers, damaged lists, interrupted downloads and repeated checks. Tests publish a release on
 * the stage's server, run PatchStage.Check or PatchStage.Patch, then compare the status, the files
 * on disk and the names requested. Server.Fault can take over an answer: it returns true when it
 * has answered itself and false to let the server go on. Clearing Server.Requests between runs
 * limits the later comparison to the last run.
 */
using Microsoft.AspNetCore.Http;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Client.Tests;

public sealed class DownloadTests : IDisposable
{
    readonly PatchStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Only_what_has_changed_is_downloaded_and_what_nobody_needs_any_more_goes()
    {
        stage.Server.Publish("1", ("a", "one"), ("deep/b", "two"), ("old", "three"));
        Assert.Equal(PatchDownloadStatus.Finished, PatchStage.Patch().DownloadStatus);
        Assert.Equal(["a", "deep/b", "old"], stage.Files);

        Assert.Equal(VersionStatus.UpToDate, PatchStage.Check().VersionCheckStatus);

        // Release 2 leaves "a" as it was, changes "deep/b" and no longer lists "old", so one run
        // covers keeping, replacing and deleting.
        stage.Server.Publish("2", ("a", "one"), ("deep/b", "TWO"));
        stage.Server.Requests.Clear();
        var downloader = PatchStage.Patch();
        // The whole list is compared, so a needless request for the unchanged "a" would fail the
        // test as well.
        Assert.Equal(["version.json", "PatchInfo.json", "deep/b"], stage.Server.Requests);
        Assert.Equal(["a", "deep/b"], stage.Files);
        Assert.Equal("TWO", File.ReadAllText(downloader.GetFileFullPath("deep/b")));
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("cut off")]
    [InlineData("error")]
    [InlineData("silent")]
    public void A_file_that_comes_wrong_is_fetched_again(string fault)
    {
        // The length equals the Content-Length that the "cut off" fault promises, so there only
        // the missing bytes give the fault away.
        stage.Server.Publish("1", ("a", new string('x', 100_000)), ("b", "fine"));
        // The first request for "a" takes the counter from 1 to 0 and is spoiled; the second takes
        // it to -1 and is served properly. The decrement is interlocked because requests may be
        // handled on different threads.
        var faultsLeft = 1;
        stage.Server.Fault = async (context, name) =>
        {
            if (name != "a" || Interlocked.Decrement(ref faultsLeft) < 0)
            {
                return false;
            }

            await Spoil(context, fault);
            return true;
        };

        Assert.Equal(PatchDownloadStatus.Finished, PatchStage.Patch().DownloadStatus);
        Assert.Equal(new string('x', 100_000), stage["a"]);
        // One spoiled answer and one good one: the file is fetched again once and no more.
        Assert.Equal(2, stage.Server.Requests.Count(static name => name == "a"));
    }

    [Fact]
    public void One_that_never_comes_ends_the_download_with_its_error_and_the_next_try_fetches_only_the_rest()
    {
        stage.Server.Publish("1", ("a", "good"), ("b", "bad"), ("c", "good too"));
        stage.Server.Fault = static async (context, name) =>
        {
            if (name != "b")
            {
                return false;
            }

            await Spoil(context, "damaged");
            return true;
        };

        var downloader = PatchStage.Patch();
        Assert.Equal((PatchDownloadStatus.Error, "Integrity check failed : b"), (downloader.DownloadStatus, downloader.ErrorString));
        // The downloader asks for "b" twelve times in all before it gives up; a change to its
        // retries changes this number.
        Assert.Equal(12, stage.Server.Requests.Count(static name => name == "b"));
        // The failure of "b" costs neither the file before it nor the one after it.
        Assert.Equal(["a", "c"], stage.Files);

        stage.Server.Fault = null;
        stage.Server.Requests.Clear();
        Assert.Equal(PatchDownloadStatus.Finished, PatchStage.Patch().DownloadStatus);
        // "a" and "c" are kept from the failed run, so apart from the two lists only "b" is
        // requested.
        Assert.Equal(["version.json", "PatchInfo.json", "b"], stage.Server.Requests);
    }

    [Fact]
    public void After_an_interrupted_download_a_server_that_goes_back_to_the_old_release_repairs_the_files()
    {
        stage.Server.Publish("1", ("a", "old"), ("b", "same"));
        PatchStage.Patch();
        stage.Server.Publish("2", ("a", "new"), ("b", "same"));
        stage.Server.Fault = static async (context, name) =>
        {
            // As long as the file, so that only its digest could tell.
            if (name == "a")
            {
                await context.Response.WriteAsync("???");
            }

            return name == "a";
        };
        // The download is started by hand and not awaited to its end, because the test has to go
        // on as soon as the wrong bytes are on the disk.
        var downloader = PatchStage.Check();
        downloader.StartFileDownload();
        PatchStage.Until(() => stage.Holds("a", "???"), "the damage");

        stage.Server.Fault = null;
        // Release 1 is the one installed before the interruption, so a comparison of versions
        // alone would find nothing to do, although "a" now holds "???". Its size of 3 matches too,
        // which leaves only the content to tell.
        stage.Server.Publish("1", ("a", "old"), ("b", "same"));
        PatchStage.Patch();
        Assert.Equal("old", stage["a"]);
    }

    [Fact]
    public void Damage_of_the_same_size_is_found_by_an_integrity_check()
    {
        var files = Enumerable.Range(0, 25).Select(static i => ($"file{i}", $"content {i}")).ToArray();
        stage.Server.Publish("1", files);
        PatchStage.Patch();
        // "CONTENT 7" is as long as "content 7", nine characters, so the size gives nothing away.
        stage["file7"] = "CONTENT 7";

        // The ordinary check does not notice the damage; only the run with integrity switched on
        // finds and repairs it.
        Assert.Equal(VersionStatus.UpToDate, PatchStage.Check().VersionCheckStatus);
        Assert.Equal(PatchDownloadStatus.Finished, PatchStage.Patch(integrity: true).DownloadStatus);
        Assert.Equal("content 7", stage["file7"]);
    }

    [Theory]
    [InlineData("PatchInfo.json")]
    [InlineData("TempPatchInfo.json")]
    public void A_damaged_list_of_its_own_never_keeps_the_program_from_starting(string list)
    {
        stage.Server.Publish("1", ("a", "one"));
        PatchStage.Patch();
        // Two control characters are no JSON, so reading the list is bound to fail.
        stage[list] = "\u0001\u0005";

        PatchStage.Patch();
        // Whichever list is damaged, the run must end up to date with the file in place, and not
        // in an error.
        Assert.Equal(VersionStatus.UpToDate, Instance!.VersionCheckStatus);
        Assert.Equal("one", stage["a"]);
    }

    [Fact]
    public void A_damaged_manifest_of_the_server_is_an_error_and_deletes_nothing()
    {
        stage.Server.Publish("1", ("a", "one"));
        PatchStage.Patch();
        var path = $"{Utility.GetPlatformName()}/1/PatchInfo.json";
        // Dropping the last five bytes leaves the JSON without its end. The path is the one the
        // server uses: platform, version, then the list.
        stage.Server[path] = stage.Server[path][..^5];

        var downloader = PatchStage.Check();
        Assert.Equal((BuildStatus.Error, VersionStatus.Error), (downloader.BuildCheckStatus, downloader.VersionCheckStatus));
        // The message calls the list NewPatchInfo.json, not by the name under which the server
        // offers it.
        Assert.Contains("NewPatchInfo.json is damaged", downloader.ErrorString, StringComparison.Ordinal);
        // A list that cannot be read must not be taken for an empty one, or the installed "a"
        // would be deleted as no longer needed.
        Assert.Equal(["a"], stage.Files);
    }

    [Fact]
    public void Names_that_lead_out_of_the_folder_are_never_written()
    {
        // Joined to the download folder, "../evil" would land one level above it. The entry is
        // passed over, and "a" beside it still arrives.
        stage.Server.Publish("1", ("../evil", "x"), ("a", "one"));

        PatchStage.Patch();
        Assert.Equal(["a"], stage.Files);
        Assert.False(File.Exists(Path.Combine(stage.Downloads, "../evil")));
    }

    [Fact]
    public void The_second_address_stands_in_for_the_first()
    {
        stage.Server.Publish("1", ("a", "one"));
        // Nothing is expected to answer at this first address, so the run can succeed only through
        // the other one, which is the stage's server.
        ZVCConnectionInfo.DownloadServerAddress = "http://127.0.0.1:9/";

        var downloader = PatchStage.Patch();
        Assert.Equal(PatchDownloadStatus.Finished, downloader.DownloadStatus);
        Assert.Equal($"{stage.Server.Address}{Utility.GetPlatformName()}/1/", downloader.ServerBaseAddress);
    }

    /// <summary>
    /// A version file without any version, be it an empty object or an empty list, asks for an
    /// update of the program and gives no error text. Text that is no JSON is a failure of the
    /// version step, and a listed version whose manifest is not there is a failure of the patch
    /// data.
    /// </summary>
    [Theory]
    [InlineData("{}", BuildStatus.RequireAppUpdate, "")]
    [InlineData("""{"versionList":[]}""", BuildStatus.RequireAppUpdate, "")]
    [InlineData("<html>", BuildStatus.Error, "SI_DP_PATCHER_FAIL_VERSION")]
    [InlineData("""{"versionList":[{"version":"missing"}]}""", BuildStatus.Error, "SI_DP_PATCHER_FAIL_PATCHDATA")]
    public void Without_a_release_the_check_says_what_is_wrong(string versionFile, BuildStatus status, string error)
    {
        stage.Server[$"{Utility.GetPlatformName()}/version.json"] = System.Text.Encoding.UTF8.GetBytes(versionFile);

        var downloader = PatchStage.Check();
        Assert.Equal((status, error), (downloader.BuildCheckStatus, downloader.ErrorString));
    }

    [Fact]
    public void A_disk_that_takes_nothing_ends_the_download_with_a_reason()
    {
        stage.Server.Publish("1", ("folder/a", "one"));
        var downloader = PatchStage.Check();

        // A file in the folder's place: nobody, not even an administrator, can write below it.
        stage["folder"] = "";
        downloader.StartFileDownload();
        PatchStage.Until(() => downloader.DownloadStatus != PatchDownloadStatus.Downloading, "the download");
        Assert.Equal(PatchDownloadStatus.Error, downloader.DownloadStatus);
        Assert.Contains("folder", downloader.ErrorString, StringComparison.Ordinal);
    }

    [Fact]
    public void While_a_download_runs_or_the_last_check_is_young_no_other_begins()
    {
        stage.Server.Publish("1", ("a", "one"));
        var downloader = PatchStage.Check();
        stage.Server.Requests.Clear();
        // The check just made still counts, so this call changes nothing, and the status stays at
        // RequireDownload.
        downloader.CheckVersion(["asset"], false);
        Assert.Equal(VersionStatus.RequireDownload, downloader.VersionCheckStatus);

        downloader.StartFileDownload();
        downloader.CheckVersion(["asset"], false);
        Assert.Equal(VersionStatus.Downloading, downloader.VersionCheckStatus);
        // While the download is running, the path of "a" is given as an empty string, so nobody
        // opens a half-written file.
        Assert.Equal("", downloader.GetFileFullPath("a"));
        PatchStage.Until(() => downloader.DownloadStatus == PatchDownloadStatus.Finished, "the download");
        // Requests were cleared after the first check, so a lone "a" proves that neither of the
        // later calls went to the server.
        Assert.Equal(["a"], stage.Server.Requests);
    }

    [Fact]
    public void A_check_that_failed_is_made_anew_at_once()
    {
        // Nothing has been published yet, which makes the first check fail.
        var downloader = PatchStage.Check();
        Assert.Equal(VersionStatus.Error, downloader.VersionCheckStatus);

        stage.Server.Publish("1", ("a", "one"));
        downloader.CheckVersion(["asset"], false);
        // CheckVersion must put the status back to Unchecked before it returns. If the old Error
        // stayed, this wait would end at once and the next assertion would fail.
        PatchStage.Until(() => downloader.VersionCheckStatus != VersionStatus.Unchecked, "the second check");
        Assert.Equal(VersionStatus.RequireDownload, downloader.VersionCheckStatus);
    }

    /// <summary>
    /// Spoils one answer in the named way. The caller then returns true, so the server adds nothing
    /// of its own.
    /// </summary>
    static async Task Spoil(HttpContext context, string fault)
    {
        switch (fault)
        {
            case "damaged":
                await context.Response.WriteAsync("nothing of the kind");
                break;
            case "cut off":
                context.Response.ContentLength = 100_000;
                await context.Response.WriteAsync("xxx");
                // Without the flush the abort could come before anything is sent, and the client
                // would see no answer at all instead of a short one.
                await context.Response.Body.FlushAsync();
                context.Abort();
                break;
            case "error":
                context.Response.StatusCode = StatusCodes.Status500InternalServerError;
                break;
            case "silent":
                WebRequest.Patience = 30;
                // Sends nothing until the client gives up and the request is aborted. The empty
                // continuation swallows the cancellation, so that the line below still runs and
                // restores the patience.
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(static _ => { }, TaskScheduler.Default);
                WebRequest.Patience = float.PositiveInfinity;
                break;
        }
    }
}
