namespace Veltrane.Packer;

/// <summary>
/// Layouts, animators, materials and all else that the engine reads are read as in the game, layouts are also made: classes, fields,
/// references and assets have to be there.
/// </summary>
sealed class AssetCheck : IContentCheck
{
    static readonly HashSet<string> Others = [".lua", ".svg", PictureFile.Extension, ".json", ".txt"];

    public void Run(CheckedContent content, Findings findings)
    {
        SvgPictures.Register();
        var (loader, exists, toConsole) = (AssetSource.Loader, AssetSource.Exists, EngineLog.ToConsole);
        AssetSource.Loader = content.Load;
        AssetSource.Exists = content.Has;
        EngineLog.ToConsole = false;
        EngineLog.Logged += Note;

        // The objects are made asleep: the files are checked here, not what their classes do.
        var sleeping = SceneObject.Hold("Sleeping", null);
        try
        {
            foreach (var file in content.AssetsToTry.Where(static file => !Others.Contains(file.Extension)))
            {
                Check(content, file, sleeping, findings);
            }
        }
        finally
        {
            sleeping.DestroyNow();
            EngineLog.Logged -= Note;
            (AssetSource.Loader, AssetSource.Exists, EngineLog.ToConsole) = (loader, exists, toConsole);
        }

        void Note(string message, string stack, EngineLogType type)
        {
            if (type != EngineLogType.Log)
            {
                findings.Add(message);
            }
        }
    }

    static void Check(CheckedContent content, SourceFile file, SceneObject sleeping, Findings findings)
    {
        var format = file.Facts.Format;
        var types = AssetReaders.TypesOf(format).ToList();
        if (types.Count == 0 && file.Extension == ".xml")
        {
            findings.Add(file, 1, $"Nobody reads {format} files");
        }

        foreach (var type in types)
        {
            var asset = content.Load(file, type);
            content.Played.Note(asset);
            if (asset is Layout layout)
            {
                var made = layout.Create(sleeping);
                content.Played.Note(made);
                content.Given.Note(made);
                made.Copy(sleeping);
            }
        }
    }
}
