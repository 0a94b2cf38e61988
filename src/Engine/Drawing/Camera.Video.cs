/*
 * Draws the video's picture in one of RenderTo's two calls, behind or in front of the list, as
 * IsInFront says.
 */
namespace Veltrane.Engine;

public sealed partial class Camera
{
    /// <summary>The player whose target this camera is.</summary>
    internal VideoPlayer? Video { get; set; }

    void DrawVideo(bool inFront)
    {
        if (Video is { Picture: { } picture } video && video.IsInFront == inFront)
        {
            Blit.Cover(picture, video.PartFor(PixelSize), video.Alpha);
        }
    }
}
