using System.Collections;
using System.Net;
using System.Net.Http.Headers;

namespace Veltrane.Client;

/// <summary>
/// Fetches a file into a part beside it and, after a break, goes on where that part ends. It blocks while it waits for the server,
/// a piece a frame, and its faults go up to the caller.
/// </summary>
/// <param name="version">The release: a part of another one is never continued. Empty to start anew each time.</param>
public sealed class HTTPWebRequestDownloader(string serverBaseAddress, string localBaseAddress, string version)
    : ZVCFileDownloader(serverBaseAddress, localBaseAddress)
{
    const int iBufferSize = 1024 * 1024;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);
    static readonly HttpClient Client = new() { Timeout = Patience };

    readonly byte[] downBuffer = new byte[iBufferSize];

    string ResumeCode { get; } = version;

    public override IEnumerator DownloadFile(string relativeDownloadPath, string relativeTargetPath, long targetFileSize)
    {
        var path = GetLocalFullPath(relativeTargetPath);
        var partPath = GetLocalFullPath($"{relativeTargetPath}.{ResumeCode}");
        ZVCPatchUtility.CreateFolderOf(path);
        using (var part = OpenPart(partPath, targetFileSize))
        using (var response = Request(m_strServerBaseAddress + relativeDownloadPath, part.Length))
        {
            GoToStart(part, response);
            var total = part.Length + (response.Content.Headers.ContentLength ?? 0);
            using var body = response.Content.ReadAsStream();
            while (Read(body) is > 0 and var count)
            {
                part.Write(downBuffer, 0, count);
                if (response.Content.Headers.ContentLength > 0)
                {
                    OnProgress(part.Length, total);
                }

                if (part.Length == targetFileSize)
                {
                    break;
                }

                yield return null;
            }
        }

        WholeFile.Insist(() => File.Move(partPath, path, overwrite: true));
        OnComplete(true);
    }

    /// <summary>One that is as long as the whole file was never accepted: it starts anew.</summary>
    FileStream OpenPart(string path, long targetFileSize)
    {
        var part = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
        if (ResumeCode.Length == 0 || part.Length >= targetFileSize)
        {
            part.SetLength(0);
        }

        part.Seek(0, SeekOrigin.End);
        return part;
    }

    static HttpResponseMessage Request(string address, long start)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        if (start > 0)
        {
            request.Headers.Range = new RangeHeaderValue(start, null);
        }

        return Client.Send(request, HttpCompletionOption.ResponseHeadersRead);
    }

    /// <summary>A server may send the whole file all the same, or have a shorter one by now: the part is worth nothing then.</summary>
    static void GoToStart(FileStream part, HttpResponseMessage response)
    {
        if (response.StatusCode is HttpStatusCode.OK or HttpStatusCode.RequestedRangeNotSatisfiable)
        {
            part.SetLength(0);
        }

        response.EnsureSuccessStatusCode();
    }

    int Read(Stream body) => body.ReadAsync(downBuffer).AsTask().WaitAsync(Patience).GetAwaiter().GetResult();
}
