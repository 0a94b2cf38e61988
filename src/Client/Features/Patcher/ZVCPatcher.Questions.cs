using System.Collections;
using eClientAction = Veltrane.Client.ZVCPublisherModule.ZVCPMStatistics.eClientAction;

namespace Veltrane.Client;

// Nothing is downloaded without the player's word.
public sealed partial class ZVCPatcher
{
    const float BytesPerMebibyte = 1024 * 1024;

    /// <summary>In mebibytes: nobody is asked to download 0.0 of them.</summary>
    const float SmallestSaid = 0.1f;

    /// <summary>A held key that is left from before must not count as the touch to start.</summary>
    const float KeysCountAfter = 2;

    /// <summary>Asks until the player agrees or leaves the game.</summary>
    IEnumerator AskForDownload(ZVCPatchDownloader downloader)
    {
        var isAccepted = false;
        while (true)
        {
            yield return Ask(SizeQuestion(downloader), () => isAccepted = true);
            if (isAccepted)
            {
                break;
            }

            yield return Ask(Text("QUIT_CONFIRM"), App.Quit);
        }

        StartDownload(downloader);
    }

    /// <summary>Who plays for the first time may begin with the prologue, with or without a download beside it.</summary>
    IEnumerator AskNewPlayer(ZVCPatchDownloader downloader)
    {
        Log.Warn("First run detected. skipping patch..");
        downloader.ProloguePlay = true;
        var (isPermitted, bDownloadPatch) = (false, false);
        while (!isPermitted)
        {
            yield return Ask(SizeQuestion(downloader), () => isPermitted = bDownloadPatch = true);
            yield return bDownloadPatch
                ? Ask(Text("ASK_DOWNLOAD_IMMEDIATELY_OR_WITH_PROLOGUE"), () => downloader.ProloguePlay = false)
                : Ask(Text("PLAY_WITHOUT_DOWNLOAD"), () => isPermitted = true);
        }

        if (bDownloadPatch)
        {
            StartDownload(downloader);
        }
    }

    void StartDownload(ZVCPatchDownloader downloader)
    {
        ZVCAdjustManager.OnCustomEvent("02_downLoad_start");
        downloader.StartFileDownload();
        ZVCPublisherModule.Statistics.LogClientAction(eClientAction.Patch_DownloadStart);
        PlayBGMovie();
        bDownload = true;
    }

    IEnumerator WaitForTouch(Label prompt)
    {
        prompt.Text = Text("TOUCH_TO_START");
        prompt.Object.Show();
        sdProgressBar?.Object.Hide();
        lbNoticeText?.Object.Hide();
        lbProgressText?.Object.Hide();
        if (evtBackground is null)
        {
            yield break;
        }

        evtBackground.Object.Show();
        m_bBGTouch = false;
        for (var fTime = 0f; !m_bBGTouch && (fTime <= KeysCountAfter || !Input.IsAnyHeld); fTime += Time.UnscaledDelta)
        {
            prompt.Color = Color.White with { A = (MathF.Cos(3 * fTime) + 1) / 2 };
            yield return null;
        }
    }

    static string SizeQuestion(ZVCPatchDownloader downloader) =>
        Text("NOTICE_DOWNLOAD_ONE_PARAM", Math.Max(downloader.TotalSize / BytesPerMebibyte, SmallestSaid));

    static IEnumerator Ask(string question, Action onOK) => Manager.WaitForOKCancel(Text("WARNING"), question, "", "", onOK);
}
