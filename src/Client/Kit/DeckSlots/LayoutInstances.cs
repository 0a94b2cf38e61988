/*
 * Opens a layout, finds the wanted component on it and hands it over hidden, with the record that
 * CloseInstance takes to give it back.
 */
using System.Numerics;

namespace Veltrane.Client;

static class LayoutInstances
{
    /// <summary>A hidden widget from its own layout, and the record by which it is given back.</summary>
    public static T? Open<T>(string bundle, string asset, SceneObject? parent, out ZVCAssetInstanceData? record)
        where T : Component
    {
        record = ZVCAssetResourceManager.OpenInstance<Layout>(bundle, asset);
        // Catches both a layout that did not open and one without a T; the record is closed and
        // nulled, so the caller has nothing to give back.
        if (record?.m_Instant?.GetComponent<T>() is not { } widget)
        {
            Log.Error($"{typeof(T).Name} Prefab null!");
            ZVCAssetResourceManager.CloseInstance(record);
            record = null;
            return null;
        }

        if (parent is not null)
        {
            widget.Object.SetParent(parent, keepWorld: false);
        }

        widget.Object.LocalScale = Vector3.One;
        widget.Object.LocalPosition = widget.Object.LocalPosition with { Z = 0 };
        widget.Object.Hide();
        return widget;
    }
}
