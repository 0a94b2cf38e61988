using System.Numerics;

namespace Veltrane.Client;

/// <summary>Where things stand on the map, in units of the layout from the left end of what scrolls.</summary>
static class OfficeMapPlaces
{
    const float Middle = 0.5f;

    public static float MiddleIn(SceneObject tile, SceneObject content) =>
        content.ToLocal(tile.ToWorld(new Vector3(tile.Rect.Center, 0))).X - content.Rect.Left;

    /// <summary>The middle of what the popup with the members leaves of the view, as a part of its width.</summary>
    public static float BesidePopup(float view) =>
        ZVCUIPopupOfficeMemberEdit.OpenedInstance is { PopupWidth: > 0 } popup ? Middle * (view - popup.PopupWidth) / view : Middle;
}
