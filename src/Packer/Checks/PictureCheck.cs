namespace Veltrane.Packer;

/// <summary>Checks that every picture can be drawn.</summary>
sealed class PictureCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings) =>
        Parallel.ForEach(
            content.AssetsToTry.Where(static file => file.Extension == ".svg"),
            file =>
            {
                foreach (var mistake in SvgPictures.FindMistakes(new AssetFile(file.Folder, file.Name, file.Path, file.Read())))
                {
                    findings.Add(file, mistake.Line, mistake.Message);
                }
            }
        );
}
