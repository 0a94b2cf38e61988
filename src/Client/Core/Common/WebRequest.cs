using System.Buffers;
using System.Net;
using System.Security.Cryptography;

namespace Veltrane.Client;

/// <summary>
/// One HTTP GET that runs beside the frames. Whoever waits for it asks once a frame; a server that has fallen silent ends it.
/// </summary>
public sealed class WebRequest : IWait, IDisposable
{
    const int BufferSize = 256 * 1024;

    /// <summary>Long texts are no documents, and would fill the memory.</summary>
    const int LongestText = 16 * 1024 * 1024;

    static readonly HttpClient Client = new(
        new SocketsHttpHandler { ConnectTimeout = TimeSpan.FromSeconds(10), PooledConnectionIdleTimeout = TimeSpan.FromSeconds(20) }
    )
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LongestText,
    };

    readonly CancellationTokenSource stop = new();
    readonly Lock writing = new();
    readonly Task work;
    long downloadedBytes;
    long seenBytes;
    float silentSeconds;
    volatile bool isGivenUp;

    WebRequest(Func<WebRequest, Task> work) => this.work = Task.Run(() => Run(work));

    /// <summary>Seconds without a single byte until a request ends.</summary>
    public static float Patience { get; set; } = 30;

    /// <summary>Empty when all went well.</summary>
    public string Error { get; private set; } = "";

    public bool IsSuccess => IsDone && Error.Length == 0;

    public long DownloadedBytes => Interlocked.Read(ref downloadedBytes);

    /// <summary>The document, for <see cref="Text"/> requests.</summary>
    public string Body { get; private set; } = "";

    /// <summary>The MD5 digest of what was written, for <see cref="ToFile"/> requests.</summary>
    public string Hash { get; private set; } = "";

    /// <summary>Ask once a frame.</summary>
    public bool IsDone
    {
        get
        {
            if (work.IsCompleted)
            {
                return true;
            }

            if (DownloadedBytes is var bytes && bytes != seenBytes)
            {
                (seenBytes, silentSeconds) = (bytes, 0);
            }
            else
            {
                silentSeconds += Time.UnscaledDelta;
            }

            if (silentSeconds <= Patience)
            {
                return false;
            }

            Dispose();
            Error = "Request timeout";
            return true;
        }
    }

    public static WebRequest Text(string address) => new(request => request.ReadText(address));

    /// <summary>Writes straight into the file. A failed request may leave a part of it there.</summary>
    public static WebRequest ToFile(string address, string path) => new(request => request.WriteFile(address, path));

    /// <summary>Ends a request that still runs. From now on it leaves its file alone: the next request may be writing the same one.</summary>
    public void Dispose()
    {
        lock (writing)
        {
            isGivenUp = true;
        }

        stop.Cancel();
    }

    async Task Run(Func<WebRequest, Task> work)
    {
        try
        {
            await work(this);
        }
        catch (Exception) when (isGivenUp)
        {
            // Whoever cancelled the request needs no error text.
        }
        catch (Exception fault)
        {
            Error = fault.Message;
        }
    }

    async Task ReadText(string address)
    {
        using var response = await Get(address, HttpCompletionOption.ResponseContentRead);
        Body = await response.Content.ReadAsStringAsync(stop.Token);
    }

    async Task WriteFile(string address, string path)
    {
        using var response = await Get(address, HttpCompletionOption.ResponseHeadersRead);
        await using var body = await response.Content.ReadAsStreamAsync(stop.Token);
        await using var file = Open(path);
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        var buffer = ArrayPool<byte>.Shared.Rent(BufferSize);
        try
        {
            while (await body.ReadAsync(buffer, stop.Token) is > 0 and var count)
            {
                digest.AppendData(buffer, 0, count);
                Write(file, buffer.AsSpan(0, count));
                Interlocked.Add(ref downloadedBytes, count);
            }
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(buffer);
        }

        Hash = Convert.ToHexStringLower(digest.GetHashAndReset());
    }

    FileStream Open(string path)
    {
        lock (writing)
        {
            ObjectDisposedException.ThrowIf(isGivenUp, this);

            // Shared for deletion: a file that is given up must go away at once, on every system.
            return new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
        }
    }

    void Write(FileStream file, ReadOnlySpan<byte> bytes)
    {
        lock (writing)
        {
            ObjectDisposedException.ThrowIf(isGivenUp, this);
            file.Write(bytes);
        }
    }

    async Task<HttpResponseMessage> Get(string address, HttpCompletionOption completion)
    {
        var response = await Client.GetAsync(new Uri(address), completion, stop.Token);
        if (response.IsSuccessStatusCode)
        {
            return response;
        }

        var status = response.StatusCode;
        response.Dispose();
        throw new HttpRequestException($"{(int)status} {status}", null, status);
    }
}
