using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

/// <summary>Advice after a battle that was not won.</summary>
public sealed class ZVCUIResultSubUITip : ResultScorePage
{
    public void SetData(BATTLE_RESULT_TYPE resultType) => ProcessRequired = resultType != BATTLE_RESULT_TYPE.BRT_WIN;

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        yield return ZVCRepeatOperaion.TellEnd(byDefeat: true);
        yield return base.InnerProcess(bAutoSkip);
    }
}
