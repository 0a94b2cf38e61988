namespace Veltrane.Model;

/// <summary>A buffer that a <see cref="ByteWriter"/> fills in place, segment by segment.</summary>
interface ISegmentSink
{
    /// <summary>The segment that takes the next byte, or none.</summary>
    TailBuffer? Last { get; }

    /// <summary>Appends an empty segment and makes it the last.</summary>
    TailBuffer AddSegment();
}
