using System.Numerics;

namespace Veltrane.Client;

/// <summary>The weather over tiles, which a battle there will have.</summary>
public sealed class ZVCWarfareGameBattleCondition(SceneObject parent)
{
    /// <param name="conditionID">0 for none.</param>
    public void SetBattleCondition(int tileIndex, int conditionID, Vector3 position)
    {
        // TODO(ZVCWarfareGameBattleCondition)
        _ = parent;
    }

    public void RemoveBattleCondition(int tileIndex)
    {
        // TODO(ZVCWarfareGameBattleCondition)
    }

    public void Close()
    {
        // TODO(ZVCWarfareGameBattleCondition)
    }
}
