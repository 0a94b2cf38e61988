using System.Buffers.Binary;

namespace Veltrane.Engine;

/// <summary>What an Ogg Vorbis file says of itself in its first page, and its length, which stands in the last one.</summary>
readonly record struct OggHead(int Channels, int Rate, long FrameCount)
{
    const int PageHead = 27;
    const int IdentificationLength = 30;

    static ReadOnlySpan<byte> PageMark => "OggS"u8;

    public static OggHead? Read(ReadOnlySpan<byte> file)
    {
        if (file.Length < PageHead || !file.StartsWith(PageMark) || file.Length < PageHead + file[26] + IdentificationLength)
        {
            return null;
        }

        var own = file[(PageHead + file[26])..];
        var (channels, rate) = (own[11], BinaryPrimitives.ReadInt32LittleEndian(own[12..]));
        return own.StartsWith("\u0001vorbis"u8) && channels > 0 && rate > 0 ? new OggHead(channels, rate, FindEnd(file)) : null;
    }

    /// <summary>A page in which no packet ends has no place in time, and says -1.</summary>
    static long FindEnd(ReadOnlySpan<byte> file)
    {
        for (var at = file.LastIndexOf(PageMark); at >= 0; at = file[..at].LastIndexOf(PageMark))
        {
            if (at + PageHead <= file.Length && BinaryPrimitives.ReadInt64LittleEndian(file[(at + 6)..]) is >= 0 and var end)
            {
                return end;
            }
        }

        return 0;
    }
}
