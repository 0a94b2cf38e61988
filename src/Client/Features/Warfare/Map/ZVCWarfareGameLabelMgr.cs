/*
 * Hands out countdown labels by tile index and uses hidden ones again before it opens more.
 * SetLabel must come before SetText, which does nothing for a tile that has no label.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The numbers that count down on tiles.</summary>
public sealed class ZVCWarfareGameLabelMgr(SceneObject parent)
{
    readonly List<ZVCWarfareGameLabel> m_labelList = [];

    public void SetLabel(int tileIndex, WARFARE_LABEL_TYPE type, Vector3 position)
    {
        // The tile's own label is looked for before a free one; otherwise a second call for the
        // same tile could put two labels on it.
        var label = Of(tileIndex) ?? m_labelList.Find(static label => label.Index == -1);
        if (label is null)
        {
            // Destroyed together with its parent.
            label = LayoutInstances.Open<ZVCWarfareGameLabel>("AB_UI_ZVM_UI_WARFARE", "NUM_WARFARE_LABEL", parent, out _);
            if (label is null)
            {
                return;
            }

            m_labelList.Add(label);
        }

        label.SetWFLabelType(tileIndex, type);
        label.Object.LocalPosition = position;
    }

    public void SetText(int tileIndex, int count) => Of(tileIndex)?.SetWFLabelCount(count);

    public void HideAll() => m_labelList.ForEach(static label => label.Hide());

    ZVCWarfareGameLabel? Of(int tileIndex) => m_labelList.Find(label => label.Index == tileIndex);
}
