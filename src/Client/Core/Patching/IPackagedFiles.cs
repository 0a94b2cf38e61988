namespace Veltrane.Client;

/// <summary>Files inside a phone's application package or its expansion archive. Desktops have neither.</summary>
public interface IPackagedFiles
{
    /// <summary>The expansion archive is there and readable.</summary>
    bool IsArchiveOpen { get; }

    /// <summary>The path leads into the package or the archive, whether there is such a file or not.</summary>
    bool IsInside(string path);

    bool Exists(string path);

    long Size(string path);

    Stream Open(string path);
}
