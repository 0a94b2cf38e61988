using SkiaSharp;
using Svg.Skia;

namespace Veltrane.Packer;

/// <summary>What lies flat, as inventory and shop show it: a sample of a floor, wall or view, and a whole rug.</summary>
static class FinishIcon
{
    const float Size = 60;
    const string RugFolder = "ab_office_rug";

    public static readonly string[] Folders = ["ab_office_finish", "ab_office_view", RugFolder];

    public static DerivedFile Of(string file) =>
        FurnitureIcon.Of(
            Path.GetFileNameWithoutExtension(file),
            canvas =>
            {
                using var svg = new SKSvg();
                if (svg.Load(file) is not { } picture)
                {
                    return;
                }

                var area = picture.CullRect;
                if (file.Contains(RugFolder, StringComparison.Ordinal))
                {
                    // Rugs are shown in perspective, as they lie in a room.
                    canvas.Scale(Size / (area.Width + area.Height) / 0.7071f);
                    canvas.Concat(new SKMatrix(0.7071f, 0.7071f, 0, -0.282f, 0.282f, 0, 0, 0, 1));
                }
                else
                {
                    using var sample = new SKPathBuilder();
                    sample.AddPoly([new(-30, -30), new(30, -30), new(30, 20), new(20, 30), new(-30, 30)]);
                    canvas.ClipPath(sample.Detach(), antialias: true);
                    canvas.Scale(Size / Math.Min(area.Width, area.Height));
                }

                canvas.Translate(-area.MidX, -area.MidY);
                canvas.DrawPicture(picture);
            }
        );
}
