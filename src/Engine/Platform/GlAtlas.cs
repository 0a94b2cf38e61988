namespace Veltrane.Engine;

/// <summary>
/// Shared textures for letters and small pictures, so that a screen full of them is a few draw calls. Each picture has its edge
/// repeated around it, or its neighbours would shine in.
/// </summary>
sealed class GlAtlas
{
    readonly List<GlAtlasPage> pages = [];

    /// <summary>Null where a picture with its edge is larger than a page.</summary>
    public GlAtlasSlot? Place(int width, int height)
    {
        var (outerWidth, outerHeight) = (width + 2, height + 2);
        if (outerWidth > GlAtlasPage.Width || outerHeight > GlAtlasPage.Usable)
        {
            return null;
        }

        foreach (var page in pages)
        {
            if (page.TryPlace(outerWidth, outerHeight, out var place))
            {
                return new GlAtlasSlot(page, place);
            }
        }

        var added = new GlAtlasPage();
        pages.Add(added);
        return added.TryPlace(outerWidth, outerHeight, out var first) ? new GlAtlasSlot(added, first) : null;
    }
}
