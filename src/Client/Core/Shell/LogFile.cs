using System.Text;

namespace Veltrane.Client;

/// <summary>One file of the log, complete on disk after every line.</summary>
/// <param name="enciphered">Each line as its length in bytes and the enciphered bytes, else as text.</param>
sealed class LogFile(string path, bool enciphered) : IDisposable
{
    readonly FileStream stream = new(path, FileMode.Create, FileAccess.Write, FileShare.Read);

    public void Write(string line)
    {
        try
        {
            if (enciphered)
            {
                WriteEnciphered(Encoding.UTF8.GetBytes(line));
            }
            else
            {
                stream.Write(Encoding.UTF8.GetBytes(line + Environment.NewLine));
            }

            stream.Flush();
        }
        catch (IOException fault)
        {
            // A full disk must not take the game down with it.
            Console.Error.WriteLine($"A line of the log is lost: {fault.Message}");
        }
    }

    public void Dispose() => stream.Dispose();

    void WriteEnciphered(byte[] bytes)
    {
        Crypto2.Encrypt(bytes, bytes.Length);
        stream.Write(BitConverter.GetBytes(bytes.Length));
        stream.Write(bytes);
    }
}
