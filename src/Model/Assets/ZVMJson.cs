using System.Text.Json.Nodes;

namespace Veltrane.Model;

/// <summary>Reads one JSON text asset of a bundle and holds its nodes.</summary>
public sealed class ZVMJson
{
    readonly Stack<JsonNode> stack = [];

    public IReadOnlyCollection<JsonNode> Nodes => stack;

    public void PushStack(JsonNode node) => stack.Push(node);

    public bool LoadCommonPath(string bundleName, string fileName)
    {
        if (stack.Count > 0)
        {
            throw new InvalidOperationException($"try to using uninitialized instance stackCount:{stack.Count}");
        }

        try
        {
            if (ZVMLua.Source.ReadAsset(bundleName, fileName) is not { } text)
            {
                Log.Error($"Resources.Load null: {fileName}");
                return false;
            }

            PushStack(JsonNode.Parse(WithoutMark(text)) ?? throw new InvalidDataException("the document is empty"));
            return true;
        }
        catch (Exception exception)
        {
            Log.ErrorAndExit($"루아 로딩 에러 FileName : {fileName}, BundleName : {bundleName}");
            Log.ErrorAndExit(exception.Message);
            return false;
        }
    }

    // The parser refuses a byte order mark, which editors like to write.
    static ReadOnlySpan<byte> WithoutMark(ReadOnlySpan<byte> text) => text.StartsWith("\uFEFF"u8) ? text["\uFEFF"u8.Length..] : text;
}
