namespace Veltrane.Engine;

/// <summary>Reads a clip's samples in order. The mixer alone uses it, so it needs no lock.</summary>
interface ISampleReader
{
    void Seek(long frame);

    /// <summary>Fills a block of left and right samples; fewer pairs than fit mean that the clip is over.</summary>
    int Read(Span<float> block);
}
