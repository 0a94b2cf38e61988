namespace Veltrane.Client;

/// <summary>The head of a bundle file without its mask, laid over what is read from the file.</summary>
sealed class RestoredHead
{
    readonly byte[] decryptedArray;

    /// <param name="length">That of the whole file.</param>
    /// <param name="read">Reads from the start of the file.</param>
    /// <param name="name">The file's path: its masks follow from its name.</param>
    public RestoredHead(long length, Func<byte[], int> read, string name)
    {
        decryptedArray = new byte[Math.Min(length, BundleHead.Length)];
        for (var filled = 0; filled < decryptedArray.Length; )
        {
            var rest = new byte[decryptedArray.Length - filled];
            var count = read(rest);
            if (count == 0)
            {
                throw new EndOfStreamException($"{name} is shorter than it says");
            }

            rest.AsSpan(0, count).CopyTo(decryptedArray.AsSpan(filled));
            filled += count;
        }

        BundleHead.Mask(decryptedArray, decryptedArray.Length, name);
    }

    /// <param name="position">Where in the file the bytes were read.</param>
    public void Restore(long position, Span<byte> bytes)
    {
        if (position >= decryptedArray.Length)
        {
            return;
        }

        var known = decryptedArray.AsSpan((int)position);
        known[..Math.Min(known.Length, bytes.Length)].CopyTo(bytes);
    }
}
