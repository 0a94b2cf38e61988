namespace Veltrane.Model;

/// <summary>A reversible conversion of short texts, used for the stored names of data scripts.</summary>
public interface IStrConverter
{
    string Encryption(string text);

    string Decryption(string text);

    char ShiftChar(char character, int range);
}
