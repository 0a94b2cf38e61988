namespace Veltrane.Engine;

/// <summary>Reads a clip's samples in order. The mixer alone uses it, so it needs no lock.</summary>
interface ISampleReader
{
    /// <summary>Otherwise a worker is still at the file, and whoever reads waits for it.</summary>
    bool IsReady { get; }

    void Seek(long frame);

    /// <summary>Fills a block of left and right samples; fewer pairs than fit mean that the clip is over.</summary>
    int Read(Span<float> block);
}
