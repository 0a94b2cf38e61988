using System.Collections;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>Takes a picture of the screen and hands it to the publisher's share service. The next one overwrites the files.</summary>
static class ScreenShare
{
    const string CAPTURE_FILE_NAME = "ScreenCapture.png";
    const string THUMBNAIL_FILE_NAME = "Thumbnail.png";

    static string CapturePath => Path.Combine(StartOptions.Current.DataFolder, CAPTURE_FILE_NAME);

    static string ThumbnailPath => Path.Combine(StartOptions.Current.DataFolder, THUMBNAIL_FILE_NAME);

    /// <summary>For routines, once all that shall be seen stands on the screen.</summary>
    /// <param name="onHanded">The pictures are with the service, which may never answer.</param>
    public static IEnumerator Send(SNS_SHARE_TYPE type, OnComplete onFinished, Action? onHanded = null)
    {
        yield return Wait.EndOfFrame;
        if (!ZVCScreenCaptureUtility.CaptureScreenWithThumbnail(CapturePath, ThumbnailPath))
        {
            onFinished(NPRC_MARKETING_SNS_SHARE_FAIL);
            yield break;
        }

        yield return null;
        onHanded?.Invoke();
        Marketing.TrySnsShare(type, CapturePath, ThumbnailPath, onFinished);
    }

    /// <summary>Some regions' players are told of no failure.</summary>
    /// <param name="finish">Puts the screen back, once the player has read what went wrong.</param>
    public static void Finish(ZVC_PUBLISHER_RESULT_CODE result, string? additionalError, Action finish)
    {
        if (ZVMContentsVersionManager.HasCountryTag(CountryTagType.CHN) || CheckError(result, additionalError, onOkButton: new(finish)))
        {
            finish();
        }
    }
}
