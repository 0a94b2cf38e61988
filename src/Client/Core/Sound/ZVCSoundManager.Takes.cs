namespace Veltrane.Client;

// What a fight repeats all evening exists in several takes: NAME, NAME_2 and so on. They take turns, or ten blows would be one blow heard
// ten times.
public static partial class ZVCSoundManager
{
    static readonly Dictionary<string, Queue<string>> Takes = [];

    public static string NextTake(string audioClipName)
    {
        var takes = TakesOf(audioClipName);
        var next = takes.Dequeue();
        takes.Enqueue(next);
        return next;
    }

    public static Queue<string> TakesOf(string audioClipName)
    {
        if (!Takes.TryGetValue(audioClipName, out var takes))
        {
            Takes[audioClipName] = takes = new([audioClipName]);
            while (ZVCAssetResourceManager.dicFileList.ContainsKey($"{audioClipName}_{takes.Count + 1}"))
            {
                takes.Enqueue($"{audioClipName}_{takes.Count + 1}");
            }
        }

        return takes;
    }

    [DropsTables]
    internal static void DropTakes() => Takes.Clear();
}
