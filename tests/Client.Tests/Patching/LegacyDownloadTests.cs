/*
 * Checks the download with the extra asset set switched on. The constructor publishes a main
 * release and an extra one with its own version and list. PatchStage.Patch returns once the main
 * set is done, while the extra set may still be loading, so tests wait for its files separately.
 */
using Microsoft.AspNetCore.Http;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Client.Tests;

/// <summary>Editions with an extra set of scripts fetch both sets, one file after the other.</summary>
public sealed class LegacyDownloadTests : IDisposable
{
    readonly PatchStage stage = new();

    public LegacyDownloadTests()
    {
        ZVCDefineManager.DEFINE_EXTRA_ASSET = true;
        stage.Server.Publish("1", ("a", "one"), ("b", "two"));
        var extra = new ZVCPatchInfo { VersionString = "7" };
        // The size of 6 is the number of bytes in "script"; size and digest must fit the content
        // published below.
        extra.m_dicPatchInfo.Add("AB_SCRIPT/x", new("AB_SCRIPT/x", ZVCPatchUtility.CalculateMD5("script"u8.ToArray()), 6));
        stage.Server["ExtraAsset/7/AB_SCRIPT/x"] = "script"u8.ToArray();
        stage.Server.Publish("ExtraAsset", "7", extra);
    }

    public void Dispose()
    {
        ZVCDefineManager.DEFINE_EXTRA_ASSET = false;
        stage.Dispose();
    }

    [Fact]
    public void The_extra_set_comes_behind_the_main_one()
    {
        PatchStage.Patch();
        // The extra set is finished when its temporary list is gone and the final one is there.
        PatchStage.Until(() => !File.Exists(Extra("TempPatchInfo.json")) && File.Exists(Extra("PatchInfo.json")), "the extra set");

        Assert.Equal("script", File.ReadAllText(Extra("AB_SCRIPT/x")));
        Assert.Equal(VersionStatus.UpToDate, PatchStage.Check().VersionCheckStatus);
    }

    [Fact]
    public void Nobody_is_sent_back_for_files_that_are_on_their_way()
    {
        // Holds back the answer for the extra file until the test sets a result; false then lets
        // the server send it normally.
        var isHeldUp = new TaskCompletionSource<bool>();
        stage.Server.Fault = (_, name) => name == "AB_SCRIPT/x" ? isHeldUp.Task : Task.FromResult(false);
        var downloader = PatchStage.Patch();
        // Without this the recent check would still count and CheckVersion would do nothing,
        // whatever the extra set was doing.
        downloader.ForgetCheck();
        downloader.CheckVersion(["asset"], false);
        Assert.Equal(VersionStatus.UpToDate, downloader.VersionCheckStatus);

        isHeldUp.SetResult(false);
        PatchStage.Until(() => File.Exists(Extra("PatchInfo.json")), "the extra set");
        downloader.CheckVersion(["asset"], false);
        // With the extra set complete, the same call begins a real check, seen here as Unchecked
        // before any answer has come.
        Assert.Equal(VersionStatus.Unchecked, downloader.VersionCheckStatus);
    }

    [Fact]
    public void A_file_that_never_comes_right_is_no_success_and_does_not_stay()
    {
        stage.Server.Fault = static async (context, name) =>
        {
            // As long as the right one.
            if (name == "a")
            {
                await context.Response.WriteAsync("bad");
            }

            return name == "a";
        };

        Assert.Equal(PatchDownloadStatus.Error, PatchStage.Patch().DownloadStatus);
        // The wrong "a" is as long as "one", so it must be removed, or a later comparison by size
        // would accept it.
        Assert.Equal(["b"], stage.Files);

        stage.Server.Fault = null;
        Assert.Equal(PatchDownloadStatus.Finished, PatchStage.Patch().DownloadStatus);
        Assert.Equal("one", stage["a"]);
    }

    string Extra(string name) => Path.Combine(stage.Folder, "ExtraAsset", name);
}
