using System.Numerics;

namespace Veltrane.Client;

/// <summary>The still pictures of cutscenes.</summary>
public static class CutPictures
{
    /// <summary>For which a background layout is made.</summary>
    static readonly Vector2 referenceScreen = new(1920, 1080);

    /// <summary>In place of a background's name: there is none from here on.</summary>
    public const string CLOSE_BG_RESERVED = "CLOSE";

    public static ZVMAssetName Background(string name) => new("AB_UI_ZVM_UI_CUTSCEN_BG_" + name, "AB_UI_ZVM_UI_CUTSCEN_BG_" + name);

    public static ZVMAssetName Inset(string name) => new("AB_UI_ZVM_UI_CUTSCEN_IMG", "AB_UI_ZVM_UI_CUTSCEN_IMG_" + name);

    /// <summary>The picture of a cut, if it has one.</summary>
    public static IEnumerable<ZVMAssetName> Of(ZVCCutTemplet cut)
    {
        if (cut.HasBackground && !cut.m_bGameObjectBGType)
        {
            yield return Background(cut.m_BGFileName);
        }

        if (cut.m_ImageName.Length > 0)
        {
            yield return Inset(cut.m_ImageName);
        }
    }

    /// <summary>One that was not loaded ahead is opened now, and its handle joins the list.</summary>
    public static Sprite? Open(ZVMAssetName name, List<ZVCAssetResourceData> toClose)
    {
        if (ZVCResourceUtility.GetAssetResource(name) is not { } resource)
        {
            if (ZVCAssetResourceManager.OpenResource<Sprite>(name) is not { } opened)
            {
                return null;
            }

            toClose.Add(resource = opened);
        }

        return resource.GetAsset<Sprite>();
    }

    public static void CloseAll(List<ZVCAssetResourceData> handles)
    {
        handles.ForEach(static handle => ZVCAssetResourceManager.CloseResource(handle));
        handles.Clear();
    }

    /// <summary>A layout is enlarged until it covers the screen; a still does that by itself.</summary>
    public static Vector3 ScaleToCover(Vector2 screen)
    {
        var ratio = screen / referenceScreen;
        return new(new Vector2(Math.Max(ratio.X, ratio.Y)), 1);
    }
}
