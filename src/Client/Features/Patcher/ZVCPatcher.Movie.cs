/*
 * Plays the looping film behind the patch screen, or leaves the still picture alone when the film
 * is missing or about to be replaced by a download.
 */
namespace Veltrane.Client;

public sealed partial class ZVCPatcher
{
    const string Film = "PatchMovieHiRes.webp";

    public ZVCUIComVideoTexture? m_videoPlayer;

    /// <summary>The film of an earlier download; the very first has only the still picture.</summary>
    public void PlayBGMovie()
    {
        // Shown before the checks, because two of the three branches start no film.
        m_objFallbackBG?.Show();
        if (ZVCUIComVideoPlayer.PathOf(Film, ".webp").Length == 0)
        {
            Log.Debug("Hi-res movie not found. playing default movie");
        }
        else if (ZVCPatchDownloader.Instance?.IsFileWillDownloaded("ASSET_RAW/Movie/" + Film) == true)
        {
            Log.Debug("Hi-res movie found but will updated. playing default movie");
        }
        else
        {
            // Also reached when there is no downloader, since the comparison above is then null
            // against true.
            Log.Debug("playing hi-res movie");
            m_videoPlayer?.Play(Film, bLoop: true);
        }
    }

    public void StopBG()
    {
        Log.Debug("[VideoPlayer] StopBG");
        m_videoPlayer?.Stop();
        m_objFallbackBG?.Show();
    }
}
