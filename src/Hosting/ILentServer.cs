namespace Veltrane.Hosting;

/// <summary>A server that another process has started and goes on using. Disposed, it has closed its files.</summary>
public interface ILentServer : IDisposable
{
    TextWriter Lines { get; }

    TextReader Answers { get; }

    /// <summary>As a power cut would.</summary>
    void Kill();
}
