/*
 * Checks when a partly downloaded file is continued and when it is fetched from the start. Each
 * test lays a part beside the target, named after the file and the version, and Run then steps the
 * download routine to its end. The server's Fault handler plays a server that knows ranges,
 * ignores them or fails.
 */
using System.Globalization;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Veltrane.Client.Tests;

public sealed class ResumedDownloadTests : IDisposable
{
    const string Content = "0123456789";

    readonly PatchStage stage = new();

    public ResumedDownloadTests() => stage.Server["file"] = Encoding.UTF8.GetBytes(Content);

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Four of ten bytes are there, so "4-" is asked for. If the server sends everything all the
    /// same, the part must be replaced, not extended. A part of 16 characters is longer than the
    /// file, and one without a version cannot be matched to a release, so neither leads to a range.
    /// </summary>
    [Theory]
    [InlineData("7", "0123", true, "4-")] // continued
    [InlineData("7", "0123", false, "4-")] // the server sends all of it again
    [InlineData("7", "old and too long", true, "")]
    [InlineData("", "0123", true, "")]
    public void A_part_is_continued_where_that_is_sound(string version, string part, bool knowsRanges, string askedFor)
    {
        var asked = "";
        stage.Server.Fault = async (context, _) =>
        {
            asked = context.Request.Headers.Range.ToString().Replace("bytes=", "", StringComparison.Ordinal);
            if (asked.Length == 0 || !knowsRanges)
            {
                return false;
            }

            // For "4-" the rest is "456789", six bytes.
            var rest = Content[int.Parse(asked.TrimEnd('-'), CultureInfo.InvariantCulture)..];
            (context.Response.StatusCode, context.Response.ContentLength) = (StatusCodes.Status206PartialContent, rest.Length);
            await context.Response.WriteAsync(rest);
            return true;
        };
        stage["file." + version] = part;
        var (progress, isComplete) = ((0L, 0L), false);
        using var downloader = new HTTPWebRequestDownloader(stage.Server.Address, stage.Downloads, version);
        downloader.dOnDownloadProgressUpdated += (current, total) => progress = (current, total);
        downloader.dOnDownloadCompleted += success => isComplete = success;

        Run(downloader);

        Assert.Equal((Content, askedFor, true), (stage["file"], asked, isComplete));
        // Progress counts the part already there: it ends at 10 of 10, not at 6.
        Assert.Equal((Content.Length, Content.Length), progress);
        Assert.Equal(["file"], stage.Files);
    }

    [Fact]
    public void A_failure_keeps_the_part_and_goes_up_to_the_caller()
    {
        stage.Server.Fault = static (context, _) =>
        {
            context.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
            return Task.FromResult(true);
        };
        stage["file.7"] = "0123";
        using var downloader = new HTTPWebRequestDownloader(stage.Server.Address, stage.Downloads, "7");

        Assert.Throws<HttpRequestException>(() => Run(downloader));
        // The part outlives the failure, so a later try can continue from it.
        Assert.Equal("0123", stage["file.7"]);
    }

    static void Run(HTTPWebRequestDownloader downloader)
    {
        for (var download = downloader.DownloadFile("file", "file", Content.Length); download.MoveNext(); ) { }
    }
}
