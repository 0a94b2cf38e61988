using System.Numerics;

namespace Veltrane.Client;

/// <summary>The numbers that count down on tiles.</summary>
public sealed class ZVCWarfareGameLabelMgr(SceneObject parent)
{
    public void SetLabel(int tileIndex, WARFARE_LABEL_TYPE type, Vector3 position)
    {
        // TODO(ZVCWarfareGameLabel)
        _ = parent;
    }

    public void SetText(int tileIndex, int count)
    {
        // TODO(ZVCWarfareGameLabel)
    }

    public void HideAll()
    {
        // TODO(ZVCWarfareGameLabel)
    }
}
