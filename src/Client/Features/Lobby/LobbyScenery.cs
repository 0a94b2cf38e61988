using System.Numerics;

namespace Veltrane.Client;

/// <summary>The place in which the player's characters stand, as large as the camera's view.</summary>
sealed class LobbyScenery(SceneObject root, Action<PointerEventData> onDrag, Action? onTouch = null)
{
    const string Usual = ZVMConst.Background.defaultAssetName;
    const string FittedPart = "Stretch/Background";
    const float CameraDistance = -1000;

    /// <summary>How much further the camera sees by moving.</summary>
    static readonly Vector2 CameraMargin = new(200, 200);

    SceneObject? shown;
    SceneObject? fitted;

    public bool FollowsCamera { get; private set; }

    /// <summary>Returns the row that is shown: everybody's for an unknown item, none if even that is missing.</summary>
    public ZVCBackgroundTemplet? Show(int itemID)
    {
        var background = ZVCBackgroundTemplet.Find(itemID) ?? ZVCBackgroundTemplet.Find(ZVMConst.Background.defaultID);
        var asset = background?.m_Background_Prefab ?? Usual;
        Clear();
        FollowsCamera = background?.m_bBackground_CamMove ?? true;
        shown = ZVCResourceUtility.GetOrLoadAssetResource<Layout>(asset, asset)?.Create(root);
        fitted = shown?.Find(FittedPart);
        if (fitted is not null)
        {
            ZVCCamera.SetPos(0, 0, CameraDistance, bTrackingStop: true, bForce: false);
            Fit();
            var triggers = fitted.GetComponent<PointerTriggers>() ?? fitted.AddComponent<PointerTriggers>();
            triggers.Clear();
            triggers.Add(PointerEventKind.Drag, onDrag);
            triggers.Add(PointerEventKind.PointerClick, _ => onTouch?.Invoke());
        }

        return background;
    }

    public void Fit() =>
        ZVCCamera.RescaleRectToCameraFrustrum(fitted, ZVCCamera.GetCamera(), FollowsCamera ? CameraMargin : Vector2.Zero, CameraDistance);

    public void Clear()
    {
        shown?.Destroy();
        (shown, fitted) = (null, null);
    }
}
