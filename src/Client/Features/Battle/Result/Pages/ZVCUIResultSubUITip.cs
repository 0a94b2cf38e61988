using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

/// <summary>Advice after a battle that was not won.</summary>
public sealed class ZVCUIResultSubUITip : ResultScorePage
{
    /// <summary>It stays until the player has read it.</summary>
    public void SetData(BATTLE_RESULT_TYPE resultType) => ProcessRequired = m_bIgnoreAutoClose = resultType != BATTLE_RESULT_TYPE.BRT_WIN;

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        yield return ZVCRepeatOperaion.TellEnd(byDefeat: true);
        yield return base.InnerProcess(bAutoSkip);
    }
}
