/*
 * Shows the scenery behind the room and lets the player drag and scroll on it. The overloads lead
 * from a room to its interior row, from there to an asset name, and at last to a new object under
 * m_rtBackgroundRoot. The final one replaces the old background, ties the picture's pointer events
 * to the room's handlers and fits its size.
 */
using System.Numerics;

namespace Veltrane.Client;

// What one sees beyond the room.
public abstract partial class ZVCOfficeBuildingBase
{
    const string PicturePath = "Stretch/Background";

    SceneObject? m_objBackground;
    SceneObject? m_rtBackground;

    public SceneObject m_rtBackgroundRoot = null!;

    public void SetBackground(ZVMOfficeRoom? roomData)
    {
        if (roomData is null)
        {
            Log.Error("roomData null!");
            return;
        }

        // An unknown id becomes null here and is only logged, so the old background stays; no
        // default steps in.
        SetBackground(ZVMItemMiscTemplet.FindInterior(roomData.backgroundId));
    }

    public void SetBackground(ZVMOfficeInteriorTemplet? templet)
    {
        if (templet is null)
        {
            Log.Error("templet null!");
        }
        else if (templet is not { InteriorCategory: InteriorCategory.DECO, Target: InteriorTarget.Background })
        {
            Log.Error("Wrong type!");
        }
        else
        {
            var name = ZVMAssetName.ParseBundleName(templet.PrefabName, templet.PrefabName);
            SetBackground(name.m_BundleName, name.m_AssetName);
        }
    }

    public void SetBackground(string bundleName, string assetName)
    {
        // The old one goes first, so if the new layout cannot be opened there is no background at
        // all.
        CleanupBackground();
        var resource = ZVCAssetResourceManager.OpenResource<Layout>(bundleName, assetName);
        m_objBackground = resource?.GetAsset<Layout>()?.Create(m_rtBackgroundRoot);
        m_rtBackground = m_objBackground?.Find(PicturePath);
        if (m_rtBackground is not null)
        {
            var triggers = m_rtBackground.GetComponent<PointerTriggers>() ?? m_rtBackground.AddComponent<PointerTriggers>();
            // Cleared so that triggers the layout may bring along do not act beside these.
            triggers.Clear();
            triggers.Add(PointerEventKind.BeginDrag, OnBeginDrag);
            triggers.Add(PointerEventKind.Drag, OnDrag);
            triggers.Add(PointerEventKind.EndDrag, OnEndDrag);
            triggers.Add(PointerEventKind.Scroll, OnScroll);
        }

        // Closed only after the object has been created from it.
        ZVCAssetResourceManager.CloseResource(resource);
        SetBackgroundSize();
    }

    void SetBackgroundSize()
    {
        // Scale is set back to one so that the size below is not enlarged or shrunk by what the
        // layout had.
        m_rtBackground?.LocalScale = Vector3.One;
        m_rtBackground?.SetSize(new Vector2(m_fBGWidth, m_fBGHeight));
        // Shifted against the camera's offset: an offset of 50 puts it at -50.
        m_objBackground?.LocalPosition = new Vector3(-m_fCameraOffset, 0, 0);
        m_objBackground?.LocalScale = Vector3.One;
    }

    void CleanupBackground()
    {
        // Both references are dropped with the object, because the next layout may fail to open or
        // lack the picture.
        m_objBackground?.Destroy();
        (m_objBackground, m_rtBackground) = (null, null);
    }
}
