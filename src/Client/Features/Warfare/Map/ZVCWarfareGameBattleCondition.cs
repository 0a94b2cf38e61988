/*
 * Keeps at most one weather icon for each tile, loaded as an asset instance and remembered with
 * its condition. SetBattleCondition replaces or clears the icon of a tile, and Close gives all
 * instances back.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The weather over tiles, which a battle there will have.</summary>
public sealed class ZVCWarfareGameBattleCondition(SceneObject parent)
{
    /// <summary>The icons are small, and lie a little above the tile's middle.</summary>
    static readonly Vector3 BC_SCALE = new(2.2f);
    static readonly Vector3 BC_POS_ADD = new(0, 18, 0);

    readonly Dictionary<int, WFBattleCondition> _dicWFBattleConditionByTileIndex = [];

    sealed record WFBattleCondition(int BCID, ZVCAssetInstanceData BCInstance);

    /// <param name="conditionID">0 for none.</param>
    public void SetBattleCondition(int tileIndex, int conditionID, Vector3 position)
    {
        // An unchanged condition keeps its icon, and the position passed is then ignored.
        if (_dicWFBattleConditionByTileIndex.GetValueOrDefault(tileIndex)?.BCID == conditionID)
        {
            return;
        }

        // The old icon goes before the new one is looked up, so a condition of 0, or one without
        // an icon, leaves the tile bare.
        RemoveBattleCondition(tileIndex);
        if (
            ZVMBattleConditionManager.GetTempletByID(conditionID) is { m_BCondWarfareIcon: { Length: > 0 } icon }
            && CreateBattleCondition(icon, position) is { } made
        )
        {
            _dicWFBattleConditionByTileIndex[tileIndex] = new(conditionID, made);
        }
    }

    public void RemoveBattleCondition(int tileIndex)
    {
        if (_dicWFBattleConditionByTileIndex.Remove(tileIndex, out var shown))
        {
            ZVCAssetResourceManager.CloseInstance(shown.BCInstance);
        }
    }

    /// <summary>
    /// Walks a copy of the keys, because each removal changes the dictionary.
    /// </summary>
    public void Close() => _dicWFBattleConditionByTileIndex.Keys.ToList().ForEach(RemoveBattleCondition);

    ZVCAssetInstanceData? CreateBattleCondition(string asset, Vector3 position)
    {
        var made = ZVCAssetResourceManager.OpenInstance<Layout>("AB_UI_ZVM_UI_WARFARE", asset);
        if (made?.m_Instant is not { } weather)
        {
            Log.Error($"전역 전투 환경 오브젝트를 찾을 수 없음 - {asset}");
            return null;
        }

        // Attached first, since the scale and position that follow are relative to the parent.
        weather.SetParent(parent, keepWorld: false);
        (weather.LocalScale, weather.LocalPosition) = (BC_SCALE, position + BC_POS_ADD);
        // Added only where the asset does not bring its own, so the icon never carries two.
        if (weather.GetComponent<ZVCUICamFaceBillboard>() is null)
        {
            weather.AddComponent<ZVCUICamFaceBillboard>();
        }

        weather.Show();
        return made;
    }
}
