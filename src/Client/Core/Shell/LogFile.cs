using System.Buffers;
using System.Text;

namespace Veltrane.Client;

/// <summary>One file of the log, complete on disk after every line.</summary>
/// <param name="enciphered">Each line as its length in bytes and the enciphered bytes, else as text.</param>
sealed class LogFile(string path, bool enciphered) : IDisposable
{
    readonly FileStream stream = new(path, FileMode.Create, FileAccess.Write, FileShare.Read);
    readonly ArrayBufferWriter<byte> bytes = new();

    public void Write(LogLine line)
    {
        var text = line.Compose();
        bytes.ResetWrittenCount();
        Encoding.UTF8.GetBytes(text.Text, bytes);
        text.Clear();
        try
        {
            if (enciphered)
            {
                WriteEnciphered(bytes.WrittenSpan.ToArray());
            }
            else
            {
                Encoding.UTF8.GetBytes(Environment.NewLine, bytes);
                stream.Write(bytes.WrittenSpan);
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

    void WriteEnciphered(byte[] line)
    {
        Crypto2.Encrypt(line, line.Length);
        stream.Write(BitConverter.GetBytes(line.Length));
        stream.Write(line);
    }
}
