using System.Collections;

namespace Veltrane.Model;

public static class BitArrayExt
{
    extension(BitArray bits)
    {
        /// <summary>Bit i is bit i mod 8, least significant first, of byte i / 8.</summary>
        public byte[] ToByteArray()
        {
            if (bits.Length % 8 != 0)
            {
                throw new ArgumentException($"a bit array travels as whole bytes, this one has {bits.Length} bits");
            }

            var bytes = new byte[bits.GetByteCount()];
            bits.CopyTo(bytes, 0);
            return bytes;
        }

        public int GetByteCount() => bits.Length / 8;
    }
}
