namespace Veltrane.Engine;

/// <summary>Textures for a moment's work, kept for the next one that needs the same size. What they hold at first is anything.</summary>
public static class TemporaryTextures
{
    /// <summary>Frames that an unused one is kept: a window that is being resized would pile up all sizes.</summary>
    const int KeptFrames = 30;

    static readonly List<(RenderTexture Texture, long Frame)> Spare = [];

    public static RenderTexture Take(int width, int height)
    {
        for (var i = Spare.Count - 1; i >= 0; i--)
        {
            var texture = Spare[i].Texture;
            if (texture.Width == Math.Max(width, 1) && texture.Height == Math.Max(height, 1))
            {
                Spare.RemoveAt(i);
                return texture;
            }
        }

        return new RenderTexture(width, height, "temporary");
    }

    public static void GiveBack(RenderTexture texture) => Spare.Add((texture, Time.Frame));

    internal static void FreeOld()
    {
        for (var i = Spare.Count - 1; i >= 0; i--)
        {
            if (Time.Frame - Spare[i].Frame > KeptFrames)
            {
                Spare[i].Texture.Release();
                Spare.RemoveAt(i);
            }
        }
    }

    internal static void Forget()
    {
        foreach (var (texture, _) in Spare)
        {
            texture.Release();
        }

        Spare.Clear();
    }
}
