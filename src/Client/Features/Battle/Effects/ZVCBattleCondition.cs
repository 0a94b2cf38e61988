/*
 * Opens one layout for each battle condition that names one and keeps the instances in a list
 * until they are closed. Load only fills the list, since opening is asynchronous; LoadComplete
 * comes later, puts what has arrived under the battle effect layer and shows it. Close gives the
 * instances back and empties the list.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>What the conditions of a battle lay over its whole field: fog, rain.</summary>
public sealed class ZVCBattleCondition
{
    readonly List<ZVCAssetInstanceData> m_lstBCObj = [];

    public void Init() => Close();

    public bool IsBC() => m_lstBCObj.Count > 0;

    /// <summary>Loads over the next frames. Conditions without a look are passed over.</summary>
    public void Load(IEnumerable<int> lstBC)
    {
        // A second Load replaces the first, so earlier instances are given back before new ones
        // are added.
        Close();
        foreach (var id in lstBC)
        {
            if (
                ZVMBattleConditionManager.GetTempletByID(id) is { m_BCondMapStrID: { Length: > 0 } name }
                && ZVCAssetResourceManager.OpenInstance<Layout>("AB_FX_ENV", name, bAsync: true) is { } opened
            )
            {
                m_lstBCObj.Add(opened);
            }
        }
    }

    public void LoadComplete()
    {
        // OfType also drops an m_Instant that is still null, so such a look is neither placed nor
        // shown.
        foreach (var look in m_lstBCObj.Select(static opened => opened.m_Instant).OfType<SceneObject>())
        {
            BattleStage.MoveUnder(look, BattleStage.EffectLayer(ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT));
            (look.LocalPosition, look.LocalScale) = (Vector3.Zero, Vector3.One);
            look.Show();
        }
    }

    public void Close()
    {
        m_lstBCObj.ForEach(ZVCAssetResourceManager.CloseInstance);
        m_lstBCObj.Clear();
    }
}
