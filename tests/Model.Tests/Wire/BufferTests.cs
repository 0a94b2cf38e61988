/*
 * Checks the segmented buffers below the packet code: the send buffer, the zero copy buffer with
 * its stream, the pipe, LZ4 packing and writing to a file. Segments hold 4096 bytes, and the sizes
 * are chosen so that data crosses their borders. Bytes supplies a repeatable pattern, and ToArray
 * joins the segments again for comparison.
 */
namespace Veltrane.Model.Tests;

public class BufferTests
{
    [Fact]
    public void The_head_takes_tail_segments_only_whole_and_order_is_kept()
    {
        var bytes = Bytes(4096 * 2);
        var buffer = new SendBuffer();
        buffer.Write(bytes, 0, 5000);
        // The head is full at 4096 and the other 904 bytes start a tail segment.
        Assert.Equal((4096, 1), (buffer.HeadOffset, buffer.TailCount));

        buffer.Write(bytes, 5000, 4096 * 2 - 5000);
        // The 3192 new bytes fill that segment to exactly 4096, so no second one is needed.
        Assert.Equal(1, buffer.TailCount);

        buffer.Consume(100);
        // The head now has room for 100 bytes, but the tail segment holds 4096 and stays where it
        // is.
        Assert.Equal((3996, 1), (buffer.HeadOffset, buffer.TailCount));
        // Only what the head holds can be consumed, even though more data waits in the tail.
        Assert.Throws<ArgumentException>(() => buffer.Consume(3997));

        Assert.Equal(bytes[100..], buffer.Flush());
        Assert.False(buffer.HasData);
    }

    [Fact]
    public void A_stream_reads_across_segments_from_any_offset()
    {
        var bytes = Bytes(10_000);
        var buffer = new ZeroCopyBuffer();
        buffer.Write(bytes, 0, bytes.Length);
        Assert.Equal(3, buffer.SegmentCount);

        // Position and length count from the start offset: 10,000 bytes less 50 leave 9,950, and
        // index 9,949 is the last byte.
        var stream = new ZeroCopyInputStream(buffer, 50);
        var read = new byte[9_000];
        Assert.Equal(9_000, stream.Read(read));
        Assert.Equal(bytes[50..9_050], read);
        Assert.Equal((9_000, 9_950), (stream.Position, stream.Length));

        stream.Seek(9_949, SeekOrigin.Begin);
        Assert.Equal(1, stream.Read(read));
        Assert.Equal(bytes[^1], read[0]);
        Assert.Equal(0, stream.Read(read));
        // Starting exactly at the end is allowed and leaves nothing to read; one byte further
        // throws.
        Assert.False(new ZeroCopyInputStream(buffer, 10_000).CanRead);
        Assert.Throws<ArgumentException>(() => new ZeroCopyInputStream(buffer, 10_001));
        // Base64 is refused for this buffer of three segments.
        Assert.Throws<InvalidOperationException>(buffer.ToBase64);
    }

    [Fact]
    public void The_pipe_drops_consumed_segments_but_never_the_last()
    {
        using var pipe = new MemoryPipe();
        var bytes = Bytes(5_000);
        pipe.Write(bytes, 0, bytes.Length);
        // Goes past the first segment and 404 bytes into the second, so the next read must begin
        // inside a segment.
        pipe.Adavnce(4_500);
        Assert.Equal(500, pipe.Length);
        Assert.Equal(bytes[4_500], pipe.GetReadStream().ReadByte());
        Assert.Throws<ArgumentException>(() => pipe.Adavnce(501));

        // Everything is consumed now, yet the pipe can still be written, and reading goes on at
        // the first new byte.
        pipe.Adavnce(500);
        pipe.Write(bytes, 0, 10);
        Assert.Equal(10, pipe.Length);
        Assert.Equal(bytes[0], pipe.GetReadStream().ReadByte());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(Lz4Util.BlockSize)]
    [InlineData(Lz4Util.BlockSize * 2 + 5)]
    public void Lz4_chunks_restore_any_length(int length)
    {
        var random = new byte[length];
        // The length is the seed, so a failing case gives the same bytes again.
        new Random(length).NextBytes(random);
        // Random bytes hardly shrink while runs of seven do, so both stored and packed chunks are
        // likely to be met.
        foreach (var bytes in new[] { random, Bytes(length) })
        {
            var packed = Lz4Util.Compress(bytes);
            Assert.Equal(bytes, ToArray(Lz4Util.Decompress(new MemoryStream(packed))));

            var buffer = new ZeroCopyBuffer();
            buffer.Write(bytes, 0, length);
            buffer.Lz4Compress();
            // Packing in place must give the same bytes as packing an array, or the two sides
            // could not be exchanged.
            Assert.Equal(packed, ToArray(buffer));
        }
    }

    /// <summary>
    /// Each row breaks one rule of the chunk head. For example, 000561 announces five plain bytes
    /// and holds one, and 010203616161 announces three packed bytes for a plain length of two.
    /// </summary>
    [Theory]
    [InlineData("0401FF", "a count of passes")]
    [InlineData("000561", "a cut chunk")]
    [InlineData("010203616161", "compressed to more than the plain length")]
    [InlineData("0000", "an empty chunk")]
    [InlineData("00FFFFFF0F61", "a chunk above the block size")]
    [InlineData("01050461626364", "damaged data")]
    public void Damaged_lz4_is_refused(string hex, string why)
    {
        // The reason only labels the row; it is not compared with the exception.
        Assert.NotNull(why);
        Assert.ThrowsAny<Exception>(() => Lz4Util.Decompress(Convert.FromHexString(hex)));
    }

    [Fact]
    public void A_file_that_cannot_be_written_is_told_and_leaves_nothing_behind()
    {
        var folder = Directory.CreateTempSubdirectory();
        // A folder already has the name of the file, which makes the write fail. GetFiles does not
        // list folders, so it would only find a file left over from the attempt.
        folder.CreateSubdirectory("taken");
        Assert.False(new ZeroCopyBuffer().WriteToFile(folder.FullName, "taken"));
        Assert.Empty(folder.GetFiles());
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Runs of seven equal bytes that repeat after 1792. That is no divisor of 4096, so a mix-up by
    /// a whole segment would show.
    /// </summary>
    static byte[] Bytes(int count) => [.. Enumerable.Range(0, count).Select(i => (byte)(i / 7))];

    static byte[] ToArray(ZeroCopyBuffer buffer)
    {
        var bytes = new byte[buffer.CalcTotalSize()];
        Assert.Equal(bytes.Length, new ZeroCopyInputStream(buffer).Read(bytes));
        return bytes;
    }
}
